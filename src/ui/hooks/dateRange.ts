/** Months count from 1. */
export interface DateParts {
  y?: number;
  m?: number;
  d?: number;
}

export type DateRange = Record<'start' | 'end', Required<DateParts>>;
export type DateUnit = 'years' | 'months' | 'days';

const daysIn = (year: number, month: number) => new Date(year, month, 0).getDate();

const partsOf = (date: Date) => ({
  y: date.getFullYear(),
  m: date.getMonth() + 1,
  d: date.getDate(),
});

/** A month that is too short for the day ends the move on its last day. */
export function moveToday(amount: number, by: DateUnit): Required<DateParts> {
  const { y, m, d } = partsOf(new Date());
  if (by === 'days') return partsOf(new Date(y, m - 1, d + amount));
  const month = partsOf(new Date(y, m - 1 + amount * (by === 'years' ? 12 : 1), 1));
  return { ...month, d: Math.min(d, daysIn(month.y, month.m)) };
}

const count = (from: number, to: number) =>
  Array.from({ length: Math.max(to - from + 1, 0) }, (_, index) => from + index);

/** The latest year comes first. */
export const yearsOf = ({ start, end }: DateRange) => count(start.y, end.y).reverse();

export const monthsOf = ({ start, end }: DateRange, { y }: DateParts) =>
  y ? count(y === start.y ? start.m : 1, y === end.y ? end.m : 12) : [];

export function daysOf({ start, end }: DateRange, { y, m }: DateParts) {
  if (!y || !m) return [];
  const isMonthOf = (limit: Required<DateParts>) => y === limit.y && m === limit.m;
  return count(isMonthOf(start) ? start.d : 1, isMonthOf(end) ? end.d : daysIn(y, m));
}

/** Clears a month and a day that the range does not offer. */
export function fit(range: DateRange, { y, m, d }: DateParts): DateParts {
  const month = m && monthsOf(range, { y }).includes(m) ? m : undefined;
  const day = d && daysOf(range, { y, m: month }).includes(d) ? d : undefined;
  return { y, m: month, d: day };
}
