import type { TabName } from './types';

/** The tabs of a page, each at the place of its name; without those that the page has not. */
export const tabsInOrder = <Name extends string, Tab extends TabName>(
  places: Readonly<Record<Name, number>>,
  tabs: Record<Name, Tab | undefined>,
): Tab[] =>
  (Object.keys(places) as Name[])
    .sort((one, other) => places[one] - places[other])
    .flatMap((name) => tabs[name] ?? []);
