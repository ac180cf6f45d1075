/*
 * Writes dates as the texts shown on screen. One group of functions reads the value with
 * `parseDate` and writes it in local time, the other only rearranges the pieces of a text and
 * knows no time zone. What comes back for a missing or unreadable date differs between them: an
 * empty text, undefined or the input itself.
 */
import { calendarDaysBetween, type DateValue, formatWith, parseDate } from '../date';

/**
 * Missing and unreadable values both give an empty text.
 */
const write = (value: DateValue, pattern: string) => {
  const date = parseDate(value);
  return date ? formatWith(date, pattern) : '';
};

export const convertDateStringToMonth = (date: DateValue) => write(date, 'YYYY년 M월');

/** Without a date the current moment is written. */
export const convertDateTimeToDateFormat = (dateTime?: DateValue, pattern = 'YYYY.MM.DD') =>
  write(dateTime || new Date(), pattern);

/**
 * Null, an empty text and 0 count as no date and give today, but an unreadable text gives an empty
 * one.
 */
export const convertDateTimeToDateFormatShort = (dateTime?: DateValue, pattern = 'YY.MM.DD') =>
  convertDateTimeToDateFormat(dateTime, pattern);

export function convertDateTimeToChatDate(dateTime: DateValue): string {
  const date = parseDate(dateTime);
  if (!date) return '';
  const now = new Date();
  // Goes before the count of days: on 1 January a message from the evening before shows its full
  // date and not 어제.
  if (now.getFullYear() > date.getFullYear()) return formatWith(date, 'YYYY.MM.DD');
  // Midnights are counted, not hours, so a message from 23:59 is already 어제 at 00:01.
  const days = calendarDaysBetween(date, now);
  if (days > 1) return formatWith(date, 'M월 D일');
  if (days === 1) return '어제';
  // Moments later than today end here as well and show their time alone. Half past midnight is 오전
  // 12:30.
  return `${date.getHours() < 12 ? '오전' : '오후'} ${formatWith(date, 'h:mm')}`;
}

export const getTodayDate = () => formatWith(new Date(), 'YY.MM.DD');

/**
 * No birthday gives undefined, an unreadable one an empty text.
 */
export function convertBirthdayToAge(birthday: DateValue): string | undefined {
  if (!birthday) return undefined;
  const born = parseDate(birthday);
  if (!born) return '';
  const now = new Date();
  // Whoever was born on 2000-05-10 is 23 on 2024-05-09 and 24 a day later.
  const reached =
    now.getMonth() > born.getMonth() ||
    (now.getMonth() === born.getMonth() && now.getDate() >= born.getDate());
  return `만 ${now.getFullYear() - born.getFullYear() - (reached ? 0 : 1)}세`;
}

export function getQuarterFromDate(date: string): string {
  // For any other form `month` is undefined, both comparisons fail and the text is returned as it
  // came. `2024-05-01` gives 5 / 3, rounded up to quarter 2.
  const [, year, month] = /^(\d{4})-(\d\d)-\d\d$/.exec(date)?.map(Number) ?? [];
  return month >= 1 && month <= 12 ? `${year}년 ${Math.ceil(month / 3)}분기` : date;
}

/** 5/1/2024 3:05:09 PM */
export const isDateFormat1 = (text: string) =>
  /^\d{1,2}\/\d{1,2}\/\d{4} \d{1,2}:\d{1,2}:\d{1,2} [APM]{2}$/i.test(text);

/** An ISO date-time without a zone. */
export const isDateFormat2 = (text: string) =>
  /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d+)?$/.test(text);

/** Works on the pieces of the text, so the day is the written one in every time zone. */
export function formatDate(date: string | null | undefined): string {
  // `parseInt` drops leading zeros and whatever follows the day, so `2024-03-05T10:00` ends in 5일.
  // A missing piece fails `day > 0`.
  const [year, month, day] = (date ?? '').split('-').map((piece) => Number.parseInt(piece, 10));
  return day > 0 ? `${year}년 ${month}월 ${day}일` : '';
}

/**
 * Expects the form of `isDateFormat1`, month first. 5/1/2024 becomes 2024.5.1, without added
 * zeros.
 */
export function formatDate1(text: string): string {
  const [month, day, year] = text.split(/[/ :]/);
  return [year, month, day].join('.');
}

/**
 * The word `undefined` as a text counts as no date.
 */
export const formatDate2 = (date: string | null | undefined) =>
  date && date !== 'undefined' ? date.replaceAll('-', '.') : undefined;

/** 2024.03.05: the day as the text has it, without its time. */
export const dottedDate = (date: string | undefined) => formatDate2(date?.slice(0, 10)) ?? '';

export const formatDate3 = (date: DateValue) => write(date, 'YY년 M월 D일');
