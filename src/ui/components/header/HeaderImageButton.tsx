/*
 * Frames whatever picture it is given as a throttled button for the header; `HeaderButton` builds
 * its glyph buttons on it.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Space, Style } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';

interface Props {
  icon: ReactNode;
  /** What the button does, for those who can't see the picture. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

const frame = Style({ layout: ['center'], ml: Space.lg });

/**
 * `style` comes after the frame and so overrides it. Without `onPress` a press does nothing.
 */
export function HeaderImageButton({ icon, label, style, onPress }: Props) {
  return (
    <ThrottledPressable
      aria-label={label}
      hitSlop={10}
      style={[frame, style]}
      onPress={() => onPress?.()}
    >
      {icon}
    </ThrottledPressable>
  );
}
