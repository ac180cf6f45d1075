/*
 * Checks the opening selection against a table of codes, then plays a chain of presses in which
 * each step starts from the selection the one before left.
 */
import type { SelectorItem } from '@/records/selection';

import { openSelection, selectionAfter } from './checkBoxSelection';

/**
 * The selected flag on A must have no effect: opening without codes expects an empty selection.
 */
const items: SelectorItem[] = [
  { code: -1, name: '전체선택' },
  { code: 1, name: 'A', selected: true },
  { code: 2, name: 'B' },
  { code: 3, name: 'C' },
];
const namesOf = (selection: SelectorItem[]) => selection.map(({ name }) => name).join(' ');

// The second row shows that the answer follows the order of the items (3, 1 gives "A C"), that the
// unknown code 9 is dropped and that the string '2' does not match the number 2.
test.each([
  [undefined, false, ''],
  [[3, 1, 9, '2'], false, 'A C'],
  [[1, 2, 3], false, 'A B C'],
  [[1, 2, 3], true, '전체선택 A B C'],
  [[-1, 1, 2, 3], true, '전체선택 A B C'],
  [[1, 2], true, 'A B'],
])('opens with the codes %j, all selectable: %s, as "%s"', (codes, isAllSelectable, expected) => {
  expect(namesOf(openSelection(items, codes, isAllSelectable))).toBe(expected);
});

test('lets "전체선택" follow the others, and the others it', () => {
  let selection = openSelection(items, [], true);
  // Builds the report as the list would: a newly chosen item goes first, followed by those still
  // chosen in item order. That is why B, pressed last, comes before A and C in the expected text.
  const press = (name: string) => {
    const item = items.find((one) => one.name === name)!;
    const rest = items.filter((one) => one !== item && selection.some((s) => s.code === one.code));
    const wasChosen = selection.some(({ code }) => code === item.code);
    selection = selectionAfter(items, selection, wasChosen ? rest : [item, ...rest]);
    return namesOf(selection);
  };
  expect(['전체선택', 'B', 'B', '전체선택', 'C', 'A', 'B'].map(press)).toEqual([
    '전체선택 A B C',
    'A C',
    '전체선택 B A C',
    '',
    'C',
    'A C',
    '전체선택 B A C',
  ]);
});
