import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';

import { SizedImage } from '../images/SizedImage';
import { Column } from '../layout/Column';
import { Text } from '../native';

/** Stands in a list whose search found nothing. */
export const EmptyReslutView = ({ fromRequestList }: { fromRequestList: boolean }) => (
  <Column style={styles.box}>
    <SizedImage
      source={
        fromRequestList
          ? AppAssets.images.illustration._80.no_request
          : AppAssets.images.illustration._80.no_request_teacher
      }
      size={80}
    />
    <Text style={styles.title}>
      {fromRequestList ? '검색된 과외 모집공고가 없어요!' : '검색된 선생님 소개서가 없어요!'}
    </Text>
    <Text style={styles.text}>필터를 다시 설정해보세요.</Text>
  </Column>
);

const styles = {
  box: Style({ item: 'center', pt: 80 }),
  title: Style({ t: 'h3-m', tx: 'center', mt: 16, tColor: Color.Grayscale_8 }),
  text: Style({ t: 'b2-r', tx: 'center', mt: 8, tColor: Color.Grayscale_6 }),
};
