import { useEffect, useLayoutEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';

import { focusOn } from '@/platform/focus';
import { keyboard } from '@/platform/keyboard';

import { useRestWhileWriting } from './useRestWhileWriting';

/** What makes a view the only one to touch, to type into and to hear of for as long as it is open. */
export function useModalCard() {
  const card = useRef<ViewInstance>(null);
  // Before a field of the card asks for the keyboard.
  useLayoutEffect(() => keyboard.makeWay(), []);
  useEffect(() => focusOn(card.current), []);
  return {
    ref: card,
    role: 'dialog',
    'aria-modal': true,
    // Phones are not told of `aria-modal`.
    accessibilityViewIsModal: true,
    tabIndex: -1,
    pointerEvents: useRestWhileWriting(card),
  } as const;
}
