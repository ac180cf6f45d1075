/*
 * The building blocks of the authentication list: a bordered card with a heading and a pill, an
 * explanation under a picture, and the button for the next step. They hold no state; the list
 * works out colors, texts and handlers and passes them in.
 */
import type { ReactNode } from 'react';

import { Color, Radius, Style } from '@/theme';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage, type SizedImageProps } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  title: string;
  /**
   * Drawn at the other end of the heading's row, outside the heading itself.
   */
  pill: ReactNode;
  /**
   * Color of the border alone; the pill brings its own colors.
   */
  color: string;
  /**
   * Left out, it sets no background color.
   */
  fill?: string;
  /** What is left to do; without it the card tells the state alone. */
  children?: ReactNode;
}

/** One thing that a member proves. */
export const CheckCard = ({ title, pill, color, fill, children }: Props) => (
  <Column style={[styles.card, { borderColor: color, backgroundColor: fill }]}>
    <Row style={styles.head}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      {pill}
    </Row>
    {children}
  </Column>
);

interface ExplanationProps {
  icon: SizedImageProps['source'];
  /**
   * Plain text, as it is put straight into one Text.
   */
  children: string;
}

export const Explanation = ({ icon, children }: ExplanationProps) => (
  <Column style={styles.explanation}>
    <SizedImage source={icon} size={100} />
    <Text style={styles.text}>{children}</Text>
  </Column>
);

/**
 * The given props are spread after the look, so they win where both name the same one.
 */
export const NextStep = (props: { title: string; disabled?: boolean; onPress: () => void }) => (
  <TextButton {...lightGreen} {...props} />
);

const styles = {
  card: Style({ p: 16, g: 16, b: 1, r: Radius.md }),
  head: Style({ flex: 'between' }),
  title: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
  explanation: Style({ item: 'center', g: 12 }),
  text: Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_7 }),
};
