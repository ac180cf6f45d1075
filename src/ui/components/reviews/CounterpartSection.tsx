/*
 * Draws a sentence with a row of buttons below it. The section knows nothing of its buttons:
 * callers pass them as children, and give each one its icon, title, colours and action.
 */
import type { ReactNode } from 'react';

import { Color, Layout, Radius, Style } from '@/theme';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';

interface ButtonProps {
  icon: GlyphName;
  title: string;
  color: string;
  fill: string;
  onPress: () => void;
}

/**
 * `color` paints both the icon and the title, and `fill` lies behind them. Both are set after the
 * shared styles, so they win over a colour given there.
 */
export const CounterpartButton = ({ icon, title, color, fill, onPress }: ButtonProps) => (
  <Row style={[styles.button, { backgroundColor: fill }]} onPress={onPress}>
    <VectorIcon name={icon} size={16} color={color} />
    <Text style={[styles.buttonText, { color }]}>{title}</Text>
  </Row>
);

interface Props {
  text: string;
  /** Its buttons. */
  children: ReactNode;
}

/** Tells viewers what they have to do with the member of the page, and asks for their opinion. */
export const CounterpartSection = ({ text, children }: Props) => (
  <Section>
    <Text style={styles.text}>{text}</Text>
    <Row style={styles.buttons}>{children}</Row>
  </Section>
);

/**
 * `button` is merged from two styles, and where both set the same key, the later one counts.
 */
const styles = {
  text: Style({ t: 'b1-m', tx: 'center', tColor: Color.Grayscale_9 }),
  buttons: Style({ g: 8 }),
  button: { ...Layout.fit, ...Style({ flex: 'center', g: 6, py: 12, r: Radius.md }) },
  buttonText: Style({ t: 'b1-m' }),
};
