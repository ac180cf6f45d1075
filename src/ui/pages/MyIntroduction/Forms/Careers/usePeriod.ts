/*
 * Turns two date pickers and an ongoing flag into the four numbers of a period, and gives the
 * pickers back in the shape MonthField takes. A changed period is also kept through useWritten,
 * whose value the pickers start from.
 */
import { useEffect, useMemo, useState } from 'react';

import { useWritten } from '@/platform/navigation';
import type { LessonCareer } from '@/records/tutor';
import { useDatePicker } from '@/ui/hooks/useDatePicker';

const range = { by: 'years', fromDate: { y: 2009, m: 1, d: 1 }, to: 0 } as const;

/** From when to when a career lasted. The end may be open, which is the year 0. */
export function usePeriod(career: LessonCareer) {
  const [written, keep] = useWritten('period', () => career);
  const { startYear, startMonth, endYear, endMonth } = written;
  const start = useDatePicker({ ...range, initial: { y: startYear, m: startMonth } });
  // The year 0 is not handed to the picker, which starts without a year; isOngoing carries the
  // open end instead.
  const end = useDatePicker({ ...range, initial: { y: endYear || undefined, m: endMonth } });
  const [isOngoing, setOngoing] = useState(endYear === 0);
  // Memoised so that the effect below keeps the period when a part of it changes, and not after
  // each drawing.
  const period = useMemo(
    () => ({
      startYear: start.year,
      startMonth: start.month,
      endYear: isOngoing ? 0 : end.year,
      endMonth: end.month,
    }),
    [start.year, start.month, isOngoing, end.year, end.month],
  );
  useEffect(() => keep(period), [period, keep]);
  return {
    period,
    start,
    end: {
      ...end,
      years: [0, ...end.years],
      year: isOngoing ? 0 : end.year,
      months: isOngoing ? [] : end.months,
      // Choosing 0 sets just the flag and leaves the picker's year alone; choosing 2021 afterwards
      // clears the flag and sets the year.
      setYear(year: number) {
        setOngoing(year === 0);
        if (year) end.setYear(year);
      },
    },
  };
}
