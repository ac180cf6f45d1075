export type DateValue = string | number | Date | null | undefined;

const DAY = 86_400_000;

const ISO =
  /^(\d{4})-(\d\d)-(\d\d)(?:[T ](\d\d):(\d\d)(?::(\d\d)(?:\.(\d+))?)?(Z|[+-]\d\d:?\d\d)?)?$/i;

const offsetInMinutes = (zone: string) => {
  if (/z/i.test(zone)) return 0;
  const [hours, minutes] = [zone.slice(1, 3), zone.slice(-2)].map(Number);
  return (zone.startsWith('-') ? -1 : 1) * (hours * 60 + minutes);
};

/**
 * Reads the servers' texts: without a zone the time is local, and a date alone is local midnight,
 * which the platform's own reader would take as UTC. Nothing for what is not a date.
 */
export function parseDate(value: DateValue): Date | undefined {
  if (value == null || value === '') return undefined;
  const parts = typeof value === 'string' ? ISO.exec(value.trim()) : null;
  if (!parts) {
    const date = new Date(value);
    return Number.isNaN(date.getTime()) ? undefined : date;
  }
  const [year, month, day, hour, minute, second] = parts
    .slice(1, 7)
    .map((part) => Number(part ?? 0));
  const milliseconds = Number((parts[7] ?? '').padEnd(3, '0').slice(0, 3));
  const calendar = new Date(Date.UTC(year, month - 1, day));
  if (calendar.getUTCMonth() !== month - 1 || hour > 24 || minute > 59 || second > 59) {
    return undefined;
  }
  const zone = parts[8];
  return zone
    ? new Date(
        Date.UTC(year, month - 1, day, hour, minute, second, milliseconds) -
          offsetInMinutes(zone) * 60_000,
      )
    : new Date(year, month - 1, day, hour, minute, second, milliseconds);
}

export const twoDigits = (value: number) => String(value).padStart(2, '0');

const tokens: Record<string, (date: Date) => string | number> = {
  YYYY: (date) => String(date.getFullYear()).padStart(4, '0'),
  YY: (date) => twoDigits(date.getFullYear() % 100),
  MM: (date) => twoDigits(date.getMonth() + 1),
  M: (date) => date.getMonth() + 1,
  DD: (date) => twoDigits(date.getDate()),
  D: (date) => date.getDate(),
  HH: (date) => twoDigits(date.getHours()),
  h: (date) => date.getHours() % 12 || 12,
  mm: (date) => twoDigits(date.getMinutes()),
  ss: (date) => twoDigits(date.getSeconds()),
  a: (date) => (date.getHours() < 12 ? 'am' : 'pm'),
};

export const formatWith = (date: Date, pattern: string) =>
  pattern.replace(/YYYY|YY|MM|M|DD|D|HH|h|mm|ss|a/g, (token) => String(tokens[token](date)));

/** Moves the calendar date and keeps the time of day. */
export function addDays(date: Date, days: number): Date {
  const moved = new Date(date);
  moved.setDate(moved.getDate() + days);
  return moved;
}

/** How many midnights lie between the two moments. */
export const calendarDaysBetween = (from: Date, to: Date) =>
  (Date.UTC(to.getFullYear(), to.getMonth(), to.getDate()) -
    Date.UTC(from.getFullYear(), from.getMonth(), from.getDate())) /
  DAY;
