/*
 * Draws one lesson as a card: its title with a label, a line of facts split by dividers, and a
 * radio button at the side. It holds no state of its own, so the look follows the props alone, and
 * isSelected drives both the box colours and the button.
 */
import { Color, Layout, Radius, Style } from '@/theme';
import { Divider } from '@/ui/components/labels/Divider';
import { Label } from '@/ui/components/labels/Label';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { RadioButton } from '@/ui/components/selectors/RadioButton';

interface Props {
  isSelected: boolean;
  /**
   * Without a title the first line shows just the label, since the text then has nothing to draw.
   */
  request: { title?: string };
}

const Fact = ({ children }: { children: string }) => <Text style={styles.fact}>{children}</Text>;

/** A lesson as a sample shows it. */
export const LessonLogCheckboxItem = ({ isSelected, request }: Props) => (
  <Row style={[styles.box, isSelected && styles.selected]}>
    <Column style={[Layout.fit, styles.lines]}>
      <Row style={styles.line}>
        <Text style={styles.title}>{request.title}</Text>
        <Label title="정규" color={Color.ZuzodiRizuz_L2} fontColor={Color.ZuzodiRizuz_D2} />
      </Row>
      <Row style={styles.line}>
        <Fact>과목 외 N</Fact>
        <Divider height={8} />
        <Fact>1/8 회차</Fact>
        <Divider height={8} />
        <Fact>600,000원</Fact>
      </Row>
    </Column>
    <RadioButton selected={isSelected} />
  </Row>
);

/**
 * The selected style stands after box in the style array, so its border colour wins over the grey
 * one while padding and radius stay.
 */
const styles = {
  box: Style({ mx: 16, p: 16, g: 12, b: 1, r: Radius.md, bColor: Color.Grayscale_1 }),
  selected: Style({ bgColor: Color.ZuzodiRizuz_L3, bColor: Color.ZuzodiRizuz }),
  lines: Style({ g: 4 }),
  line: Style({ g: 8 }),
  title: Style({ t: 'b1-m', shrink: 1, tColor: Color.Grayscale_8 }),
  fact: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
};
