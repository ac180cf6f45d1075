import type { SelectorItem } from '@/records/selection';

import type { AgeRange } from '../params';

/** Codes of an age that is no number of years. */
const NO_LIMIT = -1;
const ALL = 0;
const OLDER = 51;
const [YOUNGEST, OLDEST] = [18, 50];

export const isAnyAge = (age: AgeRange | undefined) => age?.min === ALL && age.max === NO_LIMIT;

const years = (from: number): SelectorItem<number>[] =>
  Array.from({ length: OLDEST - from + 1 }, (_, i) => ({
    code: from + i,
    name: `만 ${from + i}세`,
  }));

export const leastAges: SelectorItem<number>[] = [
  { code: ALL, name: '전체' },
  ...years(YOUNGEST),
  { code: OLDER, name: `만 ${OLDEST}세 이상` },
];

export const greatestAges = ({ min }: AgeRange): SelectorItem<number>[] => [
  { code: NO_LIMIT, name: '최대 나이 무관' },
  ...years(min || YOUNGEST),
];

/** These say it all: there is no greatest age to choose beside them. */
export const isWholeRange = ({ min }: AgeRange) => min === ALL || min === OLDER;

/** Beside a least age, no limit is the same as no greatest age, and one below it is none. */
export function rangeOf({ min, max }: AgeRange): AgeRange {
  if (isWholeRange({ min })) return { min, max: NO_LIMIT };
  const isBelow = max !== undefined && min !== undefined && max < min;
  return { min, max: isBelow ? undefined : max };
}
