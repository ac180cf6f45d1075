import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';

import { VectorIcon } from '../icons/VectorIcon';
import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { Text } from '../native';

/** Leads from a search to what the member has written for the others to find. */
export function LessonListHeaderView({ fromRequestList }: { fromRequestList: boolean }) {
  const navigation = useAppNavigation();
  const open = () =>
    fromRequestList
      ? navigation.navigate('MyLessonTutorDetailPage', { division: 1 })
      : navigation.navigate('MyLessonRequestListPage');
  return (
    <Column style={styles.band}>
      <Row style={styles.row} needThrottle onPress={open}>
        <VectorIcon
          name={fromRequestList ? 'person' : 'clipboard'}
          size={20}
          color={Color.Grayscale_8}
        />
        <Text style={styles.text}>
          {fromRequestList ? '과외설정 및 내 선생님 소개서 관리' : '과외 모집공고 관리'}
        </Text>
        <VectorIcon name="chevron-forward" size={18} color={Color.Grayscale_6} />
      </Row>
    </Column>
  );
}

const styles = {
  band: Style({ p: 12, bgColor: Color.Grayscale_1 }),
  row: Style({ px: 16, py: 13, g: 8, r: 12, bgColor: Color.White }),
  text: [Layout.fit, Style({ t: 'b1-m' })],
};
