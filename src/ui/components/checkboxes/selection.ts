import type { SelectorItem } from '@/records/selection';

/** The item that stands for all the others. */
const ALL = 'ALL';

// Only the salary types of job offers have such an item. A code without a place comes last.
const ranks = [
  ALL,
  'SALARY_TYPE_01',
  'SALARY_TYPE_02',
  'SALARY_TYPE_03',
  'SALARY_TYPE_05',
  'SALARY_TYPE_06',
];
const rankOf = ({ code }: SelectorItem) => {
  const rank = ranks.indexOf(String(code));
  return rank < 0 ? ranks.length : rank;
};

export const chosenOf = <Item extends SelectorItem>(items: readonly Item[]): Item[] =>
  items.filter(({ selected }) => selected);

/** The list after a press: the pressed item, as it is now, stands first. */
export const pressItem = <Item extends SelectorItem>(
  items: readonly Item[],
  pressed: Item,
): Item[] => [pressed, ...items.filter(({ code }) => code !== pressed.code)];

/** As `pressItem`, but in a list with the item "ALL" that item follows the others, and they it. */
export function pressItemOrAll<Item extends SelectorItem>(
  items: readonly Item[],
  pressed: Item,
): Item[] {
  if (!items.some(({ code }) => code === ALL)) return pressItem(items, pressed);
  const selected = pressed.selected;
  const next =
    pressed.code === ALL
      ? items.map((item) => ({ ...item, selected }))
      : pressItem(items, pressed).map((item, _, list) =>
          item.code === ALL
            ? { ...item, selected: list.every((other) => other.code === ALL || other.selected) }
            : item,
        );
  return next.sort((a, b) => rankOf(a) - rankOf(b));
}

/** One item excludes all the others. The order stays. */
export const pressExclusive = <Item extends SelectorItem>(
  items: readonly Item[],
  pressed: Item,
  exclusiveCode: Item['code'],
): Item[] =>
  items.map((item) => {
    if (item.code === pressed.code) return { ...item, selected: pressed.selected };
    const isExcluded = pressed.code === exclusiveCode || item.code === exclusiveCode;
    return isExcluded ? { ...item, selected: false } : item;
  });
