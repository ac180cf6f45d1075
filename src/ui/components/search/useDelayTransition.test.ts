/*
 * Runs the hook on fake timers to show that a task queued within the delay replaces the one before
 * it.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useDelayTransition } from './useDelayTransition';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('useDelayTransition runs the last of two quick tasks alone', async () => {
  const { result } = await renderHook(() => useDelayTransition());
  const tasks = [jest.fn(), jest.fn()];
  const run = result.current[1];
  run(tasks[0]!);
  // 299 is one short of the default delay of 300, so the first task is still waiting when the
  // second cancels it.
  jest.advanceTimersByTime(299);
  run(tasks[1]!);
  await act(async () => jest.advanceTimersByTime(300));
  expect(tasks.map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});
