/*
 * Answers questions about the phone's keyboard through React Native's Keyboard events and metrics.
 * Both kinds of listeners hand back a function that removes them.
 */
import { useSyncExternalStore } from 'react';
import { Keyboard, Platform } from 'react-native';

import type { KeyboardAbility } from './types';

function subscribe(tell: () => void) {
  const listeners = (['keyboardDidShow', 'keyboardDidHide'] as const).map((event) =>
    Keyboard.addListener(event, tell),
  );
  return () => listeners.forEach((listener) => listener.remove());
}

export const keyboard = {
  makeWay: () => Keyboard.dismiss(),
  closeOnTouch({ target }) {
    // A target without a tag name counts as no text field, so the keyboard closes.
    const name = typeof target === 'object' ? target?.tagName : undefined;
    if (!name?.includes('TextInput')) Keyboard.dismiss();
  },
  onClosed(run) {
    // Android doesn't reliably send the "will" events.
    const event = Platform.OS === 'ios' ? 'keyboardWillHide' : 'keyboardDidHide';
    const listener = Keyboard.addListener(event, run);
    return () => listener.remove();
  },
  // The snapshot is a plain number, so a component renders again only when the edge has moved.
  useTop: () => useSyncExternalStore(subscribe, () => Keyboard.metrics()?.screenY),
  // Android windows reach from edge to edge, and such a window no longer shrinks.
  coversPage: Platform.OS === 'android',
} satisfies KeyboardAbility as KeyboardAbility;
