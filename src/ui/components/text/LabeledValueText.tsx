import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { Color, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';

import { Text } from '../native';

interface Props {
  label?: string;
  /** A text, or what stands in its place. */
  children?: ReactNode;
  labelIcon?: ReactNode;
  labelStyle?: StyleProp<TextStyle>;
  childrenStyle?: StyleProp<TextStyle>;
  labelSize?: number;
  /** Told the label's width, so that the rows below can line up with it. */
  onLabelWidth?: (width: number) => void;
}

const styles = StyleSheet.create({
  row: Style({ flex: 'between' }),
  labelBox: Style({ mr: 12 }),
  label: Style({ t: 'b1-r', tColor: Color.Grayscale_5 }),
  icon: Style({ ml: 4 }),
  value: Style({ t: 'b1-m', tColor: Color.Grayscale_7, shrink: 1, tx: 'right' }),
});

/** Also of several pieces: outside a text, a phone can't show them. */
const isText = (children: ReactNode) => {
  const pieces = Children.toArray(children);
  return pieces.length > 0 && pieces.every((piece) => typeof piece !== 'object');
};

export const LabeledValueText = ({
  label,
  children,
  labelIcon,
  labelStyle,
  childrenStyle,
  labelSize,
  onLabelWidth,
}: Props) => (
  <Row style={styles.row}>
    <View
      style={[styles.labelBox, { width: labelSize }]}
      onLayout={({ nativeEvent }) => onLabelWidth?.(nativeEvent.layout.width)}
    >
      <Row>
        <Text style={[styles.label, labelStyle]}>{label}</Text>
        {labelIcon ? <View style={styles.icon}>{labelIcon}</View> : null}
      </Row>
    </View>
    {isText(children) ? <Text style={[styles.value, childrenStyle]}>{children}</Text> : children}
  </Row>
);
