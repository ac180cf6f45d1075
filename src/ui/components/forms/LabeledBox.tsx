import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';

import { Text } from '../native';

export interface LabeledBoxProps {
  /** The label stands above the box; without it, beside it. */
  isCol?: boolean;
  labelText: string;
  /** Beside a box, labels of one width line the boxes up. */
  labelStyle?: StyleProp<TextStyle>;
  /** Places the whole row. */
  outlineStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
}

interface Props extends Omit<LabeledBoxProps, 'disabled'> {
  /** What is inside does not tell the label by itself. */
  isGroup?: boolean;
  children: ReactNode;
}

export const LabeledBox = ({
  isCol,
  labelText,
  labelStyle,
  outlineStyle,
  isGroup,
  children,
}: Props) => (
  <View
    role={isGroup ? 'group' : undefined}
    aria-label={isGroup ? labelText : undefined}
    style={[isCol ? styles.column : styles.row, outlineStyle]}
  >
    <Text style={[styles.label, labelStyle]}>{labelText}</Text>
    <View style={!isCol && styles.fit}>{children}</View>
  </View>
);

const styles = {
  column: Style({ g: 8 }),
  row: Style({ layout: ['row'], g: 12 }),
  label: Style({ t: 'b1-r', tColor: Color.Grayscale_6 }),
  // A long text must not push the box out of the row.
  fit: { flex: 1, minWidth: 0 },
};
