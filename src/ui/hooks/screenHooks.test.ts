/*
 * Tests three screen hooks against a clock that stands at noon on 15 May 2024, Korean time. Time
 * moves only when a test advances the timers or sets the system time, which keeps ranges,
 * countdowns and relative dates predictable. `AppState` is replaced as well: the listener a hook
 * registers lands in `changeState`, and the tests call it to send the app away and bring it back.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { TimerService } from '@/storage/TimerService';
import { Parser } from '@/utils/Parser';

import { useDatePicker } from './useDatePicker';
import { useTimer } from './useTimer';
import { useUpToDate } from './useUpToDate';

let changeState: (state: AppStateStatus) => void;
beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2024-05-15T12:00:00+09:00') });
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(AppState, 'currentState', 'get').mockReturnValue('active');
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    // Only the listener registered last is kept, so `changeState` must be called after the hook
    // under test has been rendered.
    changeState = listener as typeof changeState;
    return { remove() {} } as never;
  });
});
afterEach(() => jest.useRealTimers());

describe('useDatePicker', () => {
  // With `to: 0` the range ends today, so it runs from 10 March 2009 to 15 May 2024.
  const careers = { by: 'years', fromDate: { y: 2009, m: 3, d: 10 }, to: 0 } as const;

  test('offers what lies between the first day and today', async () => {
    const { result } = await renderHook(() => useDatePicker(careers));
    const { years } = result.current;
    expect([years[0], years.at(-1)]).toEqual([2024, 2009]);
    expect(result.current.months).toEqual([]);

    await act(async () => result.current.setYear(2009));
    expect(result.current.months[0]).toBe(3);
    await act(async () => result.current.setMonth(3));
    // March 2009 is the first month of the range, so its days start at 10 and run to the month's
    // own end, 31.
    expect([result.current.days[0], result.current.days.at(-1)]).toEqual([10, 31]);
    await act(async () => result.current.setYear(2024));
    expect(result.current.months).toEqual([1, 2, 3, 4, 5]);
    await act(async () => result.current.setMonth(5));
    expect(result.current.days.at(-1)).toBe(15);
  });

  test('clears what a new year does not offer, and takes nothing that is not offered', async () => {
    const { result } = await renderHook(() => useDatePicker(careers));
    // `setDate` stores the date unchecked, unlike the other setters; what is shown is still fitted
    // to the range on each draw.
    await act(async () => result.current.setDate({ y: 2020, m: 12, d: 31 }));
    await act(async () => result.current.setMonth(13));
    await act(async () => result.current.setDay(0));
    expect(result.current).toMatchObject({ year: 2020, month: 12, day: 31 });
    expect(result.current.date).toEqual(new Date(2020, 11, 31));

    await act(async () => result.current.setYear(2024));
    // 2024 ends in May, so month 12 is dropped, and the day goes with it because no days are
    // offered without a month.
    expect(result.current).toMatchObject({ year: 2024, month: undefined, day: undefined });
    // A missing month or day counts as 1 in `date`, hence 1 January.
    expect(result.current.date).toEqual(new Date(2024, 0, 1));
  });

  test('reaches a year back and a year ahead by itself', async () => {
    const { result } = await renderHook(() => useDatePicker());
    // The defaults reach from -1 to 1 in years, which gives 2023 to 2025 with the latest first.
    expect(result.current.years).toEqual([2025, 2024, 2023]);
  });
});

describe('useTimer', () => {
  test.each([
    [200, '3:00'],
    [65, '1:05'],
    [9, '0:09'],
    [-5, '0:00'],
  ])('shows %i seconds as %s', async (seconds, shown) => {
    const { result } = await renderHook(() => useTimer(180));
    // The 180 passed to the hook is also the upper limit: 200 is cut to 180 and shows 3:00, and -5
    // is raised to 0.
    await act(async () => result.current.setExpireTime(seconds));
    expect(result.current.getExpireTimeString()).toBe(shown);
  });

  test('counts down to zero', async () => {
    const { result } = await renderHook(() => useTimer(180));
    await act(async () => result.current.setExpireTime(2));
    // The third second checks that the countdown stays at 0 and does not go negative.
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
    // Setting the system time fires no timers, so the seconds away can only come from comparing
    // clock times. They pass before 'background', so that second change must not start the count
    // anew.
    jest.setSystemTime(Date.now() + away * 1000);
    await act(async () => changeState('background'));
    await act(async () => changeState('active'));
    expect(result.current.expireTime).toBe(left);
  });
});

test('a time is that of yesterday after midnight, and once the app comes back', async () => {
  const read = () => Parser.convertDateTimeToChatDate('2024-05-15T11:00:00+09:00');
  const { result } = await renderHook(() => useUpToDate(read));
  expect(result.current).toBe('오전 11:00');
  // Twelve hours and one minute after noon it is 00:01 on 16 May, so the message from 11:00 counts
  // as yesterday's.
  await act(async () => jest.advanceTimersByTime(12 * 3_600_000 + 60_000));
  expect(result.current).toBe('어제');
  // No timer fires on this jump to 17 May; the new text has to come from the app turning active.
  jest.setSystemTime(new Date('2024-05-17T08:00:00+09:00'));
  await act(async () => changeState('active'));
  expect(result.current).toBe('5월 15일');
});
