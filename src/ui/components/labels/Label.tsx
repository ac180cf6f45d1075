/*
 * Draws a small rounded tag around one text or around content of the caller's own. A string child
 * wins over `title`, and `title` wins over any other child, so a caller with content of its own
 * must leave `title` out.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { Color, Radius, Style } from '@/theme';

import { Row } from '../layout/Row';
import { Text } from '../native';

export interface LabelProps {
  title?: string;
  /** A text comes before `title`; anything else shows only without one. */
  children?: ReactNode;
  color?: string;
  fontColor?: string;
  fontStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  tag: Style({ layout: ['center'], maxW: '100%', px: 6, py: 1, r: Radius.sm }),
  text: Style({ t: 'c2-m' }),
});

export function Label({
  title,
  children,
  color = Color.Grayscale_2,
  fontColor = Color.Grayscale_7,
  fontStyle,
  numberOfLines = 1,
  style,
}: LabelProps) {
  const text = typeof children === 'string' ? children : title;
  // The order of styles decides who wins: `style` can override the background, while `fontColor`
  // overrides a colour in `fontStyle`.
  return (
    <Row style={[styles.tag, { backgroundColor: color }, style]}>
      {text ? (
        <Text
          style={[styles.text, fontStyle, { color: fontColor }]}
          numberOfLines={numberOfLines}
          ellipsizeMode="tail"
        >
          {text}
        </Text>
      ) : (
        children
      )}
    </Row>
  );
}
