/*
 * Sets a text beside a small dot. The dot is centred in a box as high as one line and held at the
 * top, so it stays level with the first line of a longer text.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';

import { Text } from '../native';
import { Dot } from './Dot';

export interface DotTextProps {
  children?: ReactNode;
  /**
   * A style with another line height needs a `dotHeight` to match, or the dot sits off the middle
   * of the line.
   */
  tStyle?: string;
  tColor?: string;
  dotSize?: number;
  dotColor?: string;
  /** Height of the box that centres the dot: the text's line height. */
  dotHeight?: number;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  dotBox: Style({ ml: 4, self: 'start', flex: 'center' }),
  text: Style({ layout: ['fit'], ml: 8 }),
});

export const DotText = ({
  children,
  tStyle = 'b2-r',
  tColor = Color.Grayscale_6,
  dotSize = 3,
  dotColor = Color.Grayscale_5,
  dotHeight = 20,
  style,
}: DotTextProps) => (
  <Row style={style}>
    <View style={[styles.dotBox, { height: dotHeight }]}>
      <Dot size={dotSize} color={dotColor} />
    </View>
    <Text style={[Style({ t: tStyle, tColor }), styles.text]}>{children}</Text>
  </Row>
);
