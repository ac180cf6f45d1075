/*
 * Draws the centred top of a wizard step: a counter, the question as a level 2 heading, then an
 * optional description and whatever else the caller puts below. The counter adds 1 to `step`, so
 * step 1 of 4 reads 2/4.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';

import { Column } from '../layout/Column';
import { Text } from '../native';

interface Props {
  /** From 0. */
  step: number;
  stepSize: number;
  /** Behind the counter. */
  unit?: string;
  title: string;
  /**
   * An empty text leaves the line out, like none at all.
   */
  description?: string;
  /**
   * Stands after the default grey in the style list and so replaces it.
   */
  descriptionColor?: string;
  /** Further texts below. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** What a step asks, and how far along it is. */
export const StepHeader = ({
  step,
  stepSize,
  unit,
  title,
  description,
  descriptionColor,
  children,
  style,
}: Props) => (
  <Column style={[styles.header, style]}>
    <Text style={styles.counter}>
      {step + 1}/{stepSize}
      {unit}
    </Text>
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    {!!description && (
      <Text style={[styles.description, descriptionColor && { color: descriptionColor }]}>
        {description}
      </Text>
    )}
    {children}
  </Column>
);

const styles = {
  header: Style({ mt: 24, mb: 40 }),
  counter: Style({ t: 'c2-r', tx: 'center', tColor: Color.Grayscale_6 }),
  title: Style({ t: 'h2-m', tx: 'center', mt: 8, tColor: Color.Grayscale_8 }),
  description: Style({ t: 'b2-r', tx: 'center', mt: 4, tColor: Color.Grayscale_6 }),
};
