/*
 * Builds the hour lists for the opening and closing pickers, each bounded by the other's choice.
 */
import type { SelectorItem } from '@/records/selection';
import { twoDigits } from '@/utils/date';

export interface HourRange {
  start?: number;
  end?: number;
  isOpen24Hours?: boolean;
}

/**
 * Both ends are included; if to is below from, the list is empty, as for end 1.
 */
const hours = (from: number, to: number): SelectorItem<number>[] =>
  Array.from({ length: to - from + 1 }, (_, index) => {
    const hour = from + index;
    return { code: hour, name: `${twoDigits(hour)}:00` };
  });

/** A place opens before it closes. */
export const openingHours = ({ end = 24, isOpen24Hours }: HourRange) =>
  isOpen24Hours ? [] : hours(1, end - 1);
/**
 * No start counts as 0, so the list begins at 1.
 */
export const closingHours = ({ start = 0, isOpen24Hours }: HourRange) =>
  isOpen24Hours ? [] : hours(start + 1, 24);
