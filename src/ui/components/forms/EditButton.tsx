/*
 * A small pencil button that tells screen readers what it edits, through the label.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Style } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { VectorIcon } from '../icons/VectorIcon';

interface Props {
  /** What it edits. */
  label: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const inset = Style({ p: 2 });

/**
 * Icon and padding make about 24, so `hitSlop` adds 25 on each side for the finger. Neighbours
 * that close may lose presses to it.
 */
export const EditButton = ({ label, onPress, style }: Props) => (
  <ThrottledPressable
    role="button"
    aria-label={`${label} 수정`}
    hitSlop={25}
    style={[inset, style]}
    onPress={() => onPress?.()}
  >
    <VectorIcon name="pencil" size={20} />
  </ThrottledPressable>
);
