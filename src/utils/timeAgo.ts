import { calendarDaysBetween, type DateValue, formatWith, parseDate } from './date';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

function withinDay(elapsed: number): string {
  if (elapsed >= HOUR) return `${Math.floor(elapsed / HOUR)}시간 전`;
  const minutes = Math.floor(elapsed / MINUTE);
  return minutes <= 5 ? '방금' : `${minutes}분 전`;
}

/** Counts calendar days within a month, and across months whole days by the hour of the day. */
export function timeAgo(dateTime: DateValue): string {
  const date = parseDate(dateTime);
  if (!date) return '';
  const now = new Date();
  const elapsed = now.getTime() - date.getTime();
  if (elapsed < 0) return '방금';
  if (now.getFullYear() !== date.getFullYear()) return formatWith(date, 'YY년 M월 D일');

  const sameMonth = now.getMonth() === date.getMonth();
  const days = sameMonth
    ? calendarDaysBetween(date, now)
    : Math.floor(elapsed / DAY) + (now.getHours() < date.getHours() ? 1 : 0);
  if (days > 7) return formatWith(date, 'M월 D일');
  if (sameMonth && days === 0) return withinDay(elapsed);
  if (days === (sameMonth ? 1 : 0)) return '어제';
  return `${days}일 전`;
}

export function timeMonthYearAgo(dateTime: DateValue): string {
  const date = parseDate(dateTime);
  if (!date) return '';
  const now = new Date();
  const elapsed = now.getTime() - date.getTime();
  if (elapsed < 0) return '방금';

  const days = calendarDaysBetween(date, now);
  if (days === 0) return withinDay(elapsed);
  if (days === 1) return '어제';
  const years = now.getFullYear() - date.getFullYear();
  const months = years * 12 + now.getMonth() - date.getMonth();
  // The last days are no month old, also on the first of the next one.
  if (days <= 7 || months === 0) return `${days}일 전`;
  return months < 12 ? `${months}개월 전` : `${years}년 전`;
}

/** 24.05.01; the formatter of the same name in `Parser` writes 2024년 5월 1일. */
export function formatDate(dateTime: DateValue): string {
  const date = parseDate(dateTime);
  return date ? formatWith(date, 'YY.MM.DD') : '';
}
