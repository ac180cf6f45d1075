import { act, renderHook } from '@testing-library/react-native';
import * as StoreReview from 'expo-store-review';
import { AppState, type AppStateStatus, Platform } from 'react-native';

import { TimerService } from '@/storage/TimerService';
import { isSystemAtLeast } from '@/platform/device/systemVersion';
import { useDelayTransition } from '@/ui/components/search/useDelayTransition';

import { useDatePicker } from './useDatePicker';
import { useInAppReview } from './useInAppReview';
import { useTimer } from './useTimer';

jest.mock('expo-store-review');

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2024-05-15T12:00:00+09:00') });
  jest.spyOn(console, 'log').mockImplementation(() => {});
});
afterEach(() => jest.useRealTimers());

describe('useDatePicker', () => {
  const careers = { by: 'years', fromDate: { y: 2009, m: 3, d: 10 }, to: 0 } as const;

  test('offers what lies between the first day and today', async () => {
    const { result } = await renderHook(() => useDatePicker(careers));
    const { years } = result.current;
    expect([years[0], years.at(-1)]).toEqual([2024, 2009]);
    expect(result.current.months).toEqual([]);

    await act(async () => result.current.setYear(2009));
    expect(result.current.months[0]).toBe(3);
    await act(async () => result.current.setMonth(3));
    expect([result.current.days[0], result.current.days.at(-1)]).toEqual([10, 31]);
    await act(async () => result.current.setYear(2024));
    expect(result.current.months).toEqual([1, 2, 3, 4, 5]);
    await act(async () => result.current.setMonth(5));
    expect(result.current.days.at(-1)).toBe(15);
  });

  test('clears what a new year does not offer, and takes nothing that is not offered', async () => {
    const { result } = await renderHook(() => useDatePicker(careers));
    await act(async () => result.current.setDate({ y: 2020, m: 12, d: 31 }));
    await act(async () => result.current.setMonth(13));
    await act(async () => result.current.setDay(0));
    expect(result.current).toMatchObject({ year: 2020, month: 12, day: 31 });
    expect(result.current.date).toEqual(new Date(2020, 11, 31));

    await act(async () => result.current.setYear(2024));
    expect(result.current).toMatchObject({ year: 2024, month: undefined, day: undefined });
    expect(result.current.date).toEqual(new Date(2024, 0, 1));
  });

  test('reaches a year back and a year ahead by itself', async () => {
    const { result } = await renderHook(() => useDatePicker());
    expect(result.current.years).toEqual([2025, 2024, 2023]);
  });
});

describe('useTimer', () => {
  let changeState: (state: AppStateStatus) => void;
  beforeEach(() => {
    jest.spyOn(AppState, 'currentState', 'get').mockReturnValue('active');
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
      changeState = listener as typeof changeState;
      return { remove() {} } as never;
    });
  });

  test.each([
    [200, '3:00'],
    [65, '1:05'],
    [9, '0:09'],
    [-5, '0:00'],
  ])('shows %i seconds as %s', async (seconds, shown) => {
    const { result } = await renderHook(() => useTimer(180));
    await act(async () => result.current.setExpireTime(seconds));
    expect(result.current.getExpireTimeString()).toBe(shown);
  });

  test('counts down to zero', async () => {
    const { result } = await renderHook(() => useTimer(180));
    await act(async () => result.current.setExpireTime(2));
    for (const expected of [1, 0, 0]) {
      await act(async () => jest.advanceTimersByTime(1000));
      expect(result.current.expireTime).toBe(expected);
    }
  });

  test.each([
    [30, 70],
    [200, 0],
  ])('goes on in the background: after %i of 100 seconds %i are left', async (away, left) => {
    let saved: Parameters<typeof TimerService.saveTimerValue>[0] | undefined;
    jest.spyOn(TimerService, 'saveTimerValue').mockImplementation(async (timer) => {
      saved = timer;
    });
    jest.spyOn(TimerService, 'getTimerValue').mockImplementation(async () => saved);
    const { result } = await renderHook(() => useTimer(180));
    await act(async () => result.current.setExpireTime(100));
    await act(async () => changeState('inactive'));
    jest.setSystemTime(Date.now() + away * 1000);
    await act(async () => changeState('background'));
    await act(async () => changeState('active'));
    expect(result.current.expireTime).toBe(left);
  });
});

test('useDelayTransition runs the last of two quick tasks alone', async () => {
  const { result } = await renderHook(() => useDelayTransition());
  const tasks = [jest.fn(), jest.fn()];
  const run = result.current[1];
  run(tasks[0]!);
  jest.advanceTimersByTime(299);
  run(tasks[1]!);
  await act(async () => jest.advanceTimersByTime(300));
  expect(tasks.map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});

test.each([
  ['ios', '16.4', 'ios', 16, true],
  ['ios', '15.9', 'ios', 16, false],
  ['android', 32, 'android', 33, false],
  ['android', 33, 'android', 33, true],
  ['android', 33, 'ios', 16, false],
] as const)('%s %s is at least %s %i: %s', (os, current, platform, version, expected) => {
  jest.replaceProperty(Platform, 'OS', os as never);
  Object.defineProperty(Platform, 'Version', { value: current, configurable: true });
  expect(isSystemAtLeast(platform, version)).toBe(expected);
  jest.restoreAllMocks();
});

test.each([
  ['is not offered', false, undefined, false],
  ['is given', true, undefined, true],
  ['fails', true, new Error('store'), false],
])('screens go on when the store review %s', async (_, isAvailable, error, wasAsked) => {
  jest.mocked(StoreReview.isAvailableAsync).mockResolvedValue(isAvailable);
  jest
    .mocked(StoreReview.requestReview)
    .mockImplementation(() => (error ? Promise.reject(error) : Promise.resolve()));
  const onDone = jest.fn();
  const { result } = await renderHook(() => useInAppReview());
  await result.current.requestInAppReview(onDone);
  expect(onDone.mock.calls).toEqual([[wasAsked]]);
});
