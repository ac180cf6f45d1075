import { Pressable as NativePressable } from 'react-native';

import { showsPress } from './showsPress';
import type { PressableText, PressableView } from './types';

export const Pressable = ((props) => (
  <NativePressable {...props} style={showsPress(props)} />
)) satisfies PressableView as PressableView;

export const pressableText = {} satisfies PressableText;
