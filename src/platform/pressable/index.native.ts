/*
 * Phones use the toolkit's own Pressable as it is, and their texts need no further props.
 */
import { Pressable as NativePressable } from 'react-native';

import type { PressableText, PressableView } from './types';

export const Pressable = NativePressable satisfies PressableView as PressableView;

export const pressableText = {} satisfies PressableText;
