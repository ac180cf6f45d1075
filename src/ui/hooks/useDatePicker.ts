import { useMemo, useState } from 'react';

import {
  type DateParts,
  type DateUnit,
  daysOf,
  fit,
  monthsOf,
  moveToday,
  yearsOf,
} from './dateRange';

interface DatePickerOptions {
  by?: DateUnit;
  /** How far the range reaches from today, 0 for today itself. */
  from?: number;
  to?: number;
  fromDate?: DateParts & { y: number };
  toDate?: DateParts & { y: number };
  /** What is chosen at first. */
  initial?: DateParts;
}

/** A year, a month and a day, each chosen from what the range offers for the one before it. */
export function useDatePicker({
  by = 'years',
  from = -1,
  to = 1,
  fromDate,
  toDate,
  initial = {},
}: DatePickerOptions = {}) {
  const range = useMemo(
    () => ({
      start: fromDate ? { m: 1, d: 1, ...fromDate } : moveToday(from, by),
      end: toDate ? { m: 1, d: 1, ...toDate } : moveToday(to, by),
    }),
    // Callers write the two fixed dates anew with every draw.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [by, from, to],
  );
  const [chosen, setChosen] = useState(initial);
  const { y, m, d } = fit(range, chosen);

  const years = yearsOf(range);
  const months = monthsOf(range, { y });
  const days = daysOf(range, { y, m });

  return {
    years,
    year: y,
    setYear: (year: number) => years.includes(year) && setChosen(fit(range, { y: year, m, d })),
    months,
    month: m,
    setMonth: (month: number) =>
      months.includes(month) && setChosen(fit(range, { y, m: month, d })),
    days,
    day: d,
    setDay: (day: number) => days.includes(day) && setChosen({ y, m, d: day }),
    date: new Date(y ?? new Date().getFullYear(), (m ?? 1) - 1, d ?? 1),
    setDate: setChosen,
  };
}
