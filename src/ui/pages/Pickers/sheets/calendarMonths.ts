import { formatWith, parseDate } from '@/utils/date';

/** How far the calendar goes to either side of today's month. */
const REACH = 3;

/** A month of a year as one number, so that months can be compared and counted. */
const monthOf = (date: Date) => date.getFullYear() * 12 + date.getMonth();

const yearOf = (month: number) => Math.floor(month / 12);
export const monthTitle = (month: number) => `${yearOf(month)}년 ${(month % 12) + 1}월`;

/** The month that the calendar opens on. */
export const firstShownMonth = (today: Date, selected?: string) =>
  monthOf(parseDate(selected) ?? today);

interface Options {
  today: Date;
  disableFutureSelect?: boolean;
}

/** Where the arrows lead from a month: one outside the reach can be left towards it alone. */
export function arrowsOf(month: number, { today, disableFutureSelect }: Options) {
  const current = monthOf(today);
  const latest = disableFutureSelect ? current : current + REACH;
  const canGoBack = month > current - REACH;
  return {
    canGoBack,
    canGoForward: !canGoBack || month < latest,
    hasForward: !disableFutureSelect || month < current,
  };
}

export interface Day {
  number: number;
  /** YYYY-MM-DD */
  date: string;
}

/** The weeks of a month from Sunday on; days of other months are left out. */
export function weeksOf(month: number): (Day | undefined)[][] {
  const first = new Date(yearOf(month), month % 12, 1);
  const length = new Date(yearOf(month), (month % 12) + 1, 0).getDate();
  const weeks = Math.ceil((first.getDay() + length) / 7);
  return Array.from({ length: weeks }, (_, week) =>
    Array.from({ length: 7 }, (__, weekday) => {
      const number = week * 7 + weekday - first.getDay() + 1;
      if (number < 1 || number > length) return undefined;
      const date = formatWith(new Date(yearOf(month), month % 12, number), 'YYYY-MM-DD');
      return { number, date };
    }),
  );
}
