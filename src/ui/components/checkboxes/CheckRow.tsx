/*
 * Makes a whole row act as a single checkbox: the pressable carries the role and state for screen
 * readers, and the item inside only draws them.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Color } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { DefaultCheckBoxItem } from './CheckBoxItem';

interface Props {
  name: string;
  isChecked?: boolean;
  /**
   * Drops the handler and pales the unticked box; a ticked one keeps its colour.
   */
  disabled?: boolean;
  /**
   * Called without the press event.
   */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One box to tick, whose state the caller keeps. */
export const CheckRow = ({ name, isChecked = false, disabled, onPress, style }: Props) => (
  <ThrottledPressable
    role="checkbox"
    aria-label={name}
    aria-checked={isChecked}
    aria-disabled={disabled}
    style={style}
    onPress={disabled ? undefined : () => onPress()}
  >
    <DefaultCheckBoxItem
      name={name}
      selected={isChecked}
      unselectColor={disabled ? Color.Grayscale_3 : undefined}
    />
  </ThrottledPressable>
);
