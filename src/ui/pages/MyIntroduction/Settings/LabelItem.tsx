/*
 * Draws one setting as a row with its title and the name of the chosen value in that value's
 * colour. It keeps no choice of its own: the caller opens the selection on a press and passes the
 * new `selectedCode`.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import type { Id } from '@/utils/ids';
import { Color, Layout, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Text } from '@/ui/components/native';

import type { Choice } from './settings';

interface Props {
  labelTitle: string;
  items: readonly Choice[];
  selectedCode?: Id;
  disabled?: boolean;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A setting with its value, which a press changes. */
export function LabelItem({
  labelTitle,
  items,
  selectedCode,
  disabled,
  onPress,
  containerStyle,
}: Props) {
  // The comparison is strict, so 1 and '1' don't match. Without a match the row shows the first
  // item's name, but in grey instead of that item's colour. An empty list leaves the value blank.
  const chosen = items.find(({ code }) => code === selectedCode);
  const color = chosen?.data ?? Color.Grayscale_5;
  return (
    <ThrottledPressable
      aria-disabled={!!disabled}
      style={[styles.box, disabled && styles.off, containerStyle]}
      onPress={disabled ? undefined : onPress}
    >
      <Text style={styles.title}>{labelTitle}</Text>
      <Text style={[styles.value, { color }]}>{(chosen ?? items[0])?.name}</Text>
      <VectorIcon name="chevron-down" size={18} color={Color.Grayscale_6} />
    </ThrottledPressable>
  );
}

const styles = {
  box: Style({ layout: ['row'], g: 6, px: 16, py: 15, b: 1, r: 8, bgColor: Color.White }),
  off: { backgroundColor: Color.Grayscale_1 },
  title: [Layout.fit, Style({ t: 'b1-r', tColor: Color.Grayscale_8 })],
  value: Style({ t: 'b1-m' }),
};
