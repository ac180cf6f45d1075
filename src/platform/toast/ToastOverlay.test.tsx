/*
 * Takes two toasts through the overlay on fake timers: `takeTurn` pushes the first out early, and
 * the second stays for its full duration.
 */
import { act } from 'react';

import { draw, page } from '@/testing/page';

import { takeTurn, toast, ToastOverlay } from '.';

test('a toast shows over the app until its time is over, or another takes its place', async () => {
  jest.useFakeTimers();
  const onHidden = jest.fn();
  await draw(<ToastOverlay />);
  await act(async () => void toast.show({ text: '먼저.', onHidden }));
  expect(page.textContent).toBe('먼저.');
  const hide = jest.fn();
  await act(async () => takeTurn(hide));
  expect(page.textContent).toBe('');
  expect(onHidden).toHaveBeenCalledTimes(1);
  await act(async () => void toast.show({ text: '나중.', duration: 3000, onHidden }));
  expect(hide).toHaveBeenCalledTimes(1);
  // This also passes the first toast's 2000 ms timer, whose handle is no longer the shown one, so
  // it must not hide the second.
  await act(async () => jest.advanceTimersByTime(2999));
  expect(page.textContent).toBe('나중.');
  await act(async () => jest.advanceTimersByTime(1));
  expect(page.textContent).toBe('');
  expect(onHidden).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
