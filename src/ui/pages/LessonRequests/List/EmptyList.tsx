import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';

export const EmptyList = ({ title, text }: { title: string; text?: string }) => (
  <Column style={styles.box}>
    <SizedImage source={AppAssets.images.illustration._80.no_request} size={80} />
    <Text style={styles.title}>{title}</Text>
    {!!text && <Text style={styles.text}>{text}</Text>}
  </Column>
);

const styles = {
  box: Style({ item: 'center', py: 96 }),
  title: Style({ t: 'h3-m', tx: 'center', mt: 16 }),
  text: Style({ t: 'b2-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
};
