import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';

import { useStartIntroduction } from './useStartIntroduction';

export function NoIntroduction({ reload }: { reload: () => Promise<unknown> }) {
  const start = useStartIntroduction(reload);
  return (
    <Column style={styles.page}>
      <SizedImage source={AppAssets.images.illustration._80.no_write} size={80} />
      <Text role="heading" style={styles.title}>
        작성된 선생님 소개서가 없습니다.
      </Text>
      <Text style={styles.text}>선생님 소개서를 작성하고 과외요청을 받아보세요.</Text>
      <TextButton title="선생님 소개서 작성" style={styles.button} onPress={start} />
    </Column>
  );
}

const styles = {
  page: Style({ layout: ['fit', 'center'], px: 24, pb: 40 }),
  title: Style({ t: 'h2-m', tx: 'center', mt: 16, tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
  button: Style({ mt: 24 }),
};
