import { View } from 'react-native';

import type { LessonTutor } from '@/records/tutor';
import { Color, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

const UNIT = 10_000;

const Figure = ({ label, children }: { label: string; children: string }) => (
  <Row style={styles.figure}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{children}</Text>
  </Row>
);

interface Props {
  tutor: Partial<LessonTutor>;
  payLabel: string;
}

/** What the tutor earns and has done through the service; nothing before the first deal. */
export function TutorFigures({ tutor: { user, ranking }, payLabel }: Props) {
  const { averagePay = 0, matchingCount = 0 } = user ?? {};
  if (averagePay <= 0) return null;
  return (
    <View pointerEvents="none" style={styles.figures}>
      <Figure label={payLabel}>{`${Math.round(averagePay / UNIT)}만원`}</Figure>
      <Figure label="벨모과외에서 구한 과외 건수">{`${matchingCount}건`}</Figure>
      {!!ranking && <Figure label="벨모과외 과외성사 랭킹">{`${ranking}위`}</Figure>}
    </View>
  );
}

const styles = {
  figures: Style({ p: 16, g: 8, r: 8, bgColor: Color.Grayscale_1 }),
  figure: Style({ flex: 'between', g: 12 }),
  label: Style({ t: 'b2-r', shrink: 1, tColor: Color.Grayscale_6 }),
  value: Style({ t: 'b2-m', tColor: Color.Grayscale_8 }),
};
