/*
 * Draws one notice as a row with its title, text and age, on a tinted ground while it is new. The
 * row has no press handler of its own; NoticePage gives the list onRowPress for that.
 */
import type { UserNotice } from '@/records/notification';
import { Color, Layout, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { useUpToDate } from '@/ui/hooks/useUpToDate';
import { timeAgo } from '@/utils/timeAgo';

/**
 * The age goes in as a function and not as a finished text, so that it can be worked out again
 * later. useUpToDate is a hook and has to run at every render, so it can't stand behind a
 * condition.
 */
export const NoticeRow = ({ title, ment, createdAt, isNew }: UserNotice) => (
  <Row style={[styles.row, isNew && styles.new]}>
    <Column style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.ment}>{ment}</Text>
      <Text style={styles.time}>{useUpToDate(() => timeAgo(createdAt))}</Text>
    </Column>
    <VectorIcon name="chevron-forward" size={16} color={Color.Grayscale_5} />
  </Row>
);

const styles = {
  row: Style({ g: 12, px: 16, py: 14, bb: 1, bColor: Color.Grayscale_2 }),
  new: { backgroundColor: Color.ZuzodiRizuz_L3 },
  texts: [Layout.fit, Style({ g: 4 })],
  title: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1 }),
  ment: Style({ t: 'b1-r', tColor: Color.Grayscale_8 }),
  time: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
};
