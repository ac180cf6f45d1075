import { Color, Radius, Style } from '@/theme';
import { type Point, Points } from '@/ui/components/guides/parts';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

/** What to keep in mind. */
export const NoteBox = ({ title, children }: { title?: string; children: readonly Point[] }) => (
  <Column style={styles.box}>
    {!!title && (
      <Row style={styles.head}>
        <VectorIcon name="alert-circle" size={18} color={Color.Grayscale_6} />
        <Text style={styles.title}>{title}</Text>
      </Row>
    )}
    <Points>{children}</Points>
  </Column>
);

const styles = {
  box: Style({ p: 16, g: 8, r: Radius.md, bgColor: Color.Grayscale_1 }),
  head: Style({ g: 6 }),
  title: Style({ t: 'b1-m', tColor: Color.Grayscale_8 }),
};
