import { type Ref, useCallback } from 'react';
import { Pressable as WebPressable, type ViewInstance } from 'react-native';

import type { PressableView } from './types';

const hand = <T,>(ref: Ref<T> | undefined, value: T | null) => {
  if (typeof ref === 'function') return ref(value);
  if (ref) ref.current = value;
};

const keepFocus = { onMouseDown: (event: Event) => event.preventDefault() };

/**
 * Given as a prop, the role "button" would make an HTML button: that may hold no other button, as
 * cards do, and takes no press once it is marked as disabled. So the role is set by hand.
 */
export const Pressable = (({
  role,
  accessibilityRole,
  'aria-disabled': disabled,
  keepsFocus,
  ref,
  ...props
}) => {
  const name = role ?? accessibilityRole;
  const setElement = useCallback(
    (view: ViewInstance | null) => {
      if (view && name) (view as unknown as Element).setAttribute('role', name);
      const release = hand(ref, view);
      return typeof release === 'function' ? release : () => void hand(ref, null);
    },
    [name, ref],
  );
  const state = { accessibilityDisabled: disabled };
  return <WebPressable {...props} {...state} {...(keepsFocus && keepFocus)} ref={setElement} />;
}) satisfies PressableView as PressableView;
