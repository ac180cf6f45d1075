import { Pressable as NativePressable } from 'react-native';

import type { PressableView } from './types';

export const Pressable = NativePressable satisfies PressableView as PressableView;
