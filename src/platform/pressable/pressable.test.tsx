/*
 * Sends key and mouse events to a drawn Pressable and checks what a user would notice: one press
 * for each stroke of the space bar, no scrolling, and dimming only where a press does something.
 */
import { act } from 'react';

import { draw, page } from '@/testing/page';

import { Pressable } from '.';

test.each(['button', 'checkbox', 'radio', 'switch', 'tab', 'menuitem'] as const)(
  'the space bar presses a %s once and does not scroll the page',
  async (role) => {
    const onPress = jest.fn();
    await draw(<Pressable role={role} onPress={onPress} />);
    const key = { key: ' ', bubbles: true, cancelable: true };
    const element = page.firstElementChild!;
    // It is false once a handler has prevented the default, which for the space bar is to scroll.
    const isFree = await act(async () => element.dispatchEvent(new KeyboardEvent('keydown', key)));
    // The release follows so that a second press on it would show in the count.
    await act(async () => element.dispatchEvent(new KeyboardEvent('keyup', key)));
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(isFree).toBe(false);
  },
);

test.each([
  [{ onPress: () => {} }, true],
  [{}, false],
  [{ onPress: () => {}, 'aria-disabled': true }, false],
])('%j under a finger is dimmed: %s', async (props, isDimmed) => {
  // The toolkit times the start and end of a press, so the test moves the clock itself.
  jest.useFakeTimers();
  await draw(<Pressable {...props} style={{ opacity: 0.9 }} />);
  const element = page.firstElementChild!;
  const opacity = () => Number(getComputedStyle(element).opacity);
  const mouse = (type: string) =>
    act(async () => {
      element.dispatchEvent(new MouseEvent(type, { bubbles: true, buttons: 1 }));
      // As long as SHORTEST_PRESS: after the mouse is up, the dimming lasts that long before the
      // style returns.
      jest.advanceTimersByTime(100);
    });
  await mouse('mousedown');
  // Dimmed means 0.7 in place of the given 0.9. Without onPress, or when disabled, the given style
  // stays.
  expect(opacity() < 0.9).toBe(isDimmed);
  await mouse('mouseup');
  expect(opacity()).toBe(0.9);
  jest.useRealTimers();
});
