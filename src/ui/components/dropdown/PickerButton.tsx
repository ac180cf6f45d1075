/*
 * Draws a field that looks like a closed dropdown: one line of text and a chevron. It holds no
 * value and opens nothing itself; the owner passes the text and, if the field should be pressable
 * by itself, a handler.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Color, Radius, Style } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { CustomIcon } from '../icons/CustomIcon';
import { DownIcon } from '../icons/pictures';
import { Text } from '../native';

export interface PickerButtonProps {
  value?: string;
  placeholder?: string;
  textStyle?: StyleProp<TextStyle>;
  iconColor?: string;
  disabled?: boolean;
  /** Without it the field takes no press of its own. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Callers still name an icon; the chevron is always the same. */
  icon?: unknown;
  iconType?: unknown;
  iconSize?: unknown;
}

const styles = StyleSheet.create({
  field: Style({ layout: ['row'], flex: 'between', px: 16, py: 13, b: 1, r: Radius.md }),
  text: Style({ layout: ['fit'], t: 'b1-r', mr: 4 }),
});

export function PickerButton({
  value,
  placeholder,
  textStyle,
  iconColor = Color.Grayscale_8,
  disabled,
  onPress,
  style,
}: PickerButtonProps) {
  // An empty string counts as no value: the text turns light and falls back to the placeholder,
  // then to '선택'. `textStyle` comes later in the style list and can override this colour.
  const color = disabled || !value ? Color.Grayscale_4 : Color.Grayscale_8;
  const backgroundColor = disabled ? Color.Grayscale_1 : Color.White;
  // The caller's `style` is last, so it can also replace the background of the disabled state.
  const look = [styles.field, { backgroundColor }, style];
  const content = (
    <>
      <Text style={[styles.text, { color }, textStyle]} numberOfLines={1}>
        {value || placeholder || '선택'}
      </Text>
      <CustomIcon icon={DownIcon} size={18} color={iconColor} />
    </>
  );
  // A plain view leaves the press to a wrapper such as the Pressable in Picker; a pressable here
  // would take it away.
  if (!onPress) return <View style={look}>{content}</View>;
  // When disabled it stays a pressable marked as disabled, but without a handler. Otherwise the
  // handler is called without the press event.
  return (
    <ThrottledPressable
      aria-disabled={!!disabled}
      style={look}
      onPress={disabled ? undefined : () => onPress()}
    >
      {content}
    </ThrottledPressable>
  );
}
