import { act } from 'react';
import { createRoot } from 'react-dom/client';

import { Pressable } from '.';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test.each(['button', 'checkbox', 'radio', 'switch', 'tab', 'menuitem'] as const)(
  'the space bar presses a %s once and does not scroll the page',
  async (role) => {
    const onPress = jest.fn();
    const page = document.body.appendChild(document.createElement('div'));
    const root = createRoot(page);
    await act(async () => root.render(<Pressable role={role} onPress={onPress} />));
    const key = { key: ' ', bubbles: true, cancelable: true };
    const element = page.firstElementChild!;
    const isFree = await act(async () => element.dispatchEvent(new KeyboardEvent('keydown', key)));
    await act(async () => element.dispatchEvent(new KeyboardEvent('keyup', key)));
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(isFree).toBe(false);
    await act(async () => root.unmount());
    page.remove();
  },
);

test.each([
  [{ onPress: () => {} }, true],
  [{}, false],
  [{ onPress: () => {}, 'aria-disabled': true }, false],
])('%j under a finger is dimmed: %s', async (props, isDimmed) => {
  jest.useFakeTimers();
  const page = document.body.appendChild(document.createElement('div'));
  const root = createRoot(page);
  await act(async () => root.render(<Pressable {...props} style={{ opacity: 0.9 }} />));
  const element = page.firstElementChild!;
  const opacity = () => Number(getComputedStyle(element).opacity);
  const mouse = (type: string) =>
    act(async () => {
      element.dispatchEvent(new MouseEvent(type, { bubbles: true, buttons: 1 }));
      jest.advanceTimersByTime(100);
    });
  await mouse('mousedown');
  expect(opacity() < 0.9).toBe(isDimmed);
  await mouse('mouseup');
  expect(opacity()).toBe(0.9);
  await act(async () => root.unmount());
  page.remove();
  jest.useRealTimers();
});
