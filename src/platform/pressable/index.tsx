import { type KeyboardEvent, type Ref, useCallback } from 'react';
// eslint-disable-next-line @typescript-eslint/no-restricted-imports -- the app's own text is made of it
import { Pressable as WebPressable, Text, type ViewInstance } from 'react-native';

import './doubleTap';
import { showsPress } from './showsPress';
import type { PressableTextView, PressableView } from './types';

const hand = <T,>(ref: Ref<T> | undefined, value: T | null) => {
  if (typeof ref === 'function') return ref(value);
  if (ref) ref.current = value;
};

const keepFocus = { onMouseDown: (event: Event) => event.preventDefault() };

const pressBy = (key: string): object => ({
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    if (event.key !== key || event.target !== event.currentTarget) return;
    event.preventDefault();
    event.stopPropagation();
    if (!event.repeat) event.currentTarget.click();
  },
});

/** A quick tap shows, too; phones see to that by themselves. */
const SHORTEST_PRESS = 100;

/** The toolkit lets the space bar press buttons alone, and the page would scroll instead. */
const takesSpace = ['checkbox', 'radio', 'switch', 'tab', 'menuitem'];
const pressBySpace = pressBy(' ');

const pressByEnter = { tabIndex: 0, ...pressBy('Enter') } as const;

/** The toolkit leaves texts that can be pressed to the pointer. The page's own styles dim them. */
export const PressableText = ((props) => (
  <Text {...pressByEnter} {...props} />
)) satisfies PressableTextView as PressableTextView;

/**
 * Given as a prop, the role "button" would make an HTML button: that may hold no other button, as
 * cards do, and takes no press once it is marked as disabled. So the role is set by hand.
 */
export const Pressable = (({
  role,
  accessibilityRole,
  'aria-disabled': disabled,
  'aria-selected': selected,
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
  const unlisted = {
    accessibilityDisabled: disabled,
    // Browsers know no button that is selected.
    [name === 'button' ? 'accessibilityPressed' : 'accessibilitySelected']: selected,
    delayPressOut: SHORTEST_PRESS,
  };
  return (
    <WebPressable
      {...props}
      {...unlisted}
      style={showsPress({ ...props, 'aria-disabled': disabled })}
      {...(keepsFocus && keepFocus)}
      {...(name && takesSpace.includes(name) && pressBySpace)}
      ref={setElement}
    />
  );
}) satisfies PressableView as PressableView;
