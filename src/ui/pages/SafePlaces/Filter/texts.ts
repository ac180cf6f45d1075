import type { SafePlaceSearchFilter } from '@/records/searchFilters';
import type { SelectorItem } from '@/records/selection';
import { sameId } from '@/utils/ids';

type Filter = SafePlaceSearchFilter;
type Items = readonly SelectorItem<string>[] | undefined;

/** Nothing while no region is chosen; "전체" stands for all that lies in it. */
export function regionText({ address }: Filter): string | undefined {
  const { state, city, town } = address ?? {};
  if (!state?.name) return undefined;
  return [state.shortName, city?.name ?? '전체', city && (town?.name ?? '전체')]
    .filter(Boolean)
    .join(' ');
}

const namesIn = (all: readonly SelectorItem<string>[], chosen: Items = []) =>
  all.filter(({ code }) => chosen.some((one) => sameId(one.code, code))).map(({ name }) => name);

/** The device keeps the codes alone, and a code may be gone from the list by now. */
export function chosenText(
  all: readonly SelectorItem<string>[],
  chosen: Items,
  { countsAll = false } = {},
): string | undefined {
  if (!chosen?.length) return undefined;
  const names = namesIn(all, chosen);
  if (chosen.length === 1) return names[0] ?? '';
  const count = countsAll ? chosen.length : names.length;
  return names.length > 0 && count > 1 ? `${names[0]} 외 ${count - 1}` : '';
}

export function hoursText({ businessHour }: Filter): string | undefined {
  if (!businessHour) return undefined;
  const { start, end, isOpen24Hours } = businessHour;
  if (isOpen24Hours) return '24시간 영업';
  if (!start && !end) return '';
  return `${start ? `${start}:00` : '00:00'} ~ ${end ? `${end}:00` : '24:00'}`;
}
