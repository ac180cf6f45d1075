import { Keyboard, Platform } from 'react-native';

import type { KeyboardAbility } from './types';

export const keyboard = {
  closeOnTouch({ target }) {
    const name = typeof target === 'object' ? target?.tagName : undefined;
    if (!name?.includes('TextInput')) Keyboard.dismiss();
  },
  // Android windows reach from edge to edge, and such a window no longer shrinks.
  coversPage: Platform.OS === 'android',
} satisfies KeyboardAbility as KeyboardAbility;
