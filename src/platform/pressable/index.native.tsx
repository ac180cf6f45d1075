/*
 * Dims what is pressed on phones. For a Pressable, showsPress gives a style that depends on the
 * press; a Text takes no such function, so PressableText keeps the press in state.
 */
import { useState } from 'react';
// eslint-disable-next-line @typescript-eslint/no-restricted-imports -- the app's own text is made of it
import { Pressable as NativePressable, Text } from 'react-native';

import { dimmed, showsPress } from './showsPress';
import type { PressableTextView, PressableView } from './types';

export const Pressable = ((props) => (
  <NativePressable {...props} style={showsPress(props)} />
)) satisfies PressableView as PressableView;

export const PressableText = ((props) => {
  const [isPressed, setPressed] = useState(false);
  // The dimmed style comes last and so wins over an opacity of the caller's. The system's own
  // highlight is off, or iOS would show both.
  return (
    <Text
      {...props}
      suppressHighlighting
      style={[props.style, isPressed && dimmed]}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
    />
  );
}) satisfies PressableTextView as PressableTextView;
