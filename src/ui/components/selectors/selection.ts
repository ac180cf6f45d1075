import type { SelectorItem } from '@/records/selection';

/** The list with that entry alone chosen. Entries without a code count as the same one. */
export const chooseOne = <Item extends SelectorItem>(
  items: readonly Item[],
  code: Item['code'],
): Item[] => items.map((item) => ({ ...item, selected: item.code === code }));
