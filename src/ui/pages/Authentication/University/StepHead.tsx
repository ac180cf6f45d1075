/*
 * The head of a step: its number and title on one side, and on the other a row of numbered circles
 * with the current one colored.
 */
import { Color, Style } from '@/theme';
import { NumberCircle } from '@/ui/components/labels/NumberBadge';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  /** From 0. */
  step: number;
  stepSize: number;
  title: string;
}

/**
 * Steps count from 0 but are shown from 1: step 0 of 2 reads as 1단계 and colors the first of two
 * circles. The circles are hidden from screen readers, as the text already tells the number.
 */
export const StepHead = ({ step, stepSize, title }: Props) => (
  <Row style={styles.head}>
    <Column>
      <Text style={styles.step}>{step + 1}단계</Text>
      <Text role="heading" aria-level={1} style={styles.title}>
        {title}
      </Text>
    </Column>
    <Row aria-hidden style={styles.circles}>
      {Array.from({ length: stepSize }, (_, index) => (
        <NumberCircle
          key={index}
          number={index + 1}
          color={index === step ? Color.ZuzodiRizuz : Color.Grayscale_3}
        />
      ))}
    </Row>
  </Row>
);

const styles = {
  head: Style({ flex: 'between' }),
  step: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1 }),
  title: Style({ t: 'h1-b', tColor: Color.Grayscale_9 }),
  circles: Style({ g: 6 }),
};
