/*
 * Replays sequences of presses against the list functions and compares the chosen codes after
 * every press. `pressAll` feeds each result into the next press, so an expected row reads as a
 * history, and the order of codes within a string counts too.
 */
import type { SelectorItem } from '@/records/selection';

import { chosenOf, pressExclusive, pressItem, pressItemOrAll } from './selection';

type Press = (items: SelectorItem[], pressed: SelectorItem) => SelectorItem[];

const listOf = (codes: string[], chosen: string[]): SelectorItem[] =>
  codes.map((code) => ({ code, name: code, selected: chosen.includes(code) }));

/** What each of the presses reports, one after the other. */
function pressAll(press: Press, codes: string[], chosen: string[], pressed: string[]): string[] {
  let items = listOf(codes, chosen);
  return pressed.map((pressedCode) => {
    // Looked up in the current list, so the toggle below starts from the latest state. The code
    // must be in the list.
    const item = items.find(({ code }) => code === pressedCode)!;
    items = press(items, { ...item, selected: !item.selected });
    // A press may reorder or re-mark items, but must not lose or double one.
    expect(items).toHaveLength(codes.length);
    return chosenOf(items)
      .map(({ code }) => code)
      .join(' ');
  });
}

const letters = ['A', 'B', 'C', 'D'];
const salaries = ['ALL', ...['01', '02', '03', '05', '06'].map((end) => `SALARY_TYPE_${end}`)];
const [all, s1, s2, s3, s5, s6] = salaries;

// In the second row, C is chosen; pressing A gives "A C", D then goes in front, and pressing A
// again moves it first but unticked, leaving "D C".
test.each([
  ['the last ticked first', pressItem, letters, ['C'], ['A', 'C'], ['A C', 'A']],
  [
    'the same without "ALL"',
    pressItemOrAll,
    letters,
    ['C'],
    ['A', 'D', 'A'],
    ['A C', 'D A C', 'D C'],
  ],
  [
    'by rank, "ALL" as long as nothing is missing',
    pressItemOrAll,
    salaries,
    salaries,
    [s2, s2],
    [`${s1} ${s3} ${s5} ${s6}`, salaries.join(' ')],
  ],
  ['everything or nothing', pressItemOrAll, salaries, [s3], [all, all], [salaries.join(' '), '']],
])('reports %s', (_, press, codes, chosen, pressed, reports) => {
  expect(pressAll(press, codes, chosen, pressed)).toEqual(reports);
});

test('lets one item exclude the others', () => {
  const press: Press = (items, pressed) => pressExclusive(items, pressed, 'D');
  expect(pressAll(press, letters, ['A', 'B', 'C'], ['D', 'B', 'A', 'D', 'D'])).toEqual([
    'D',
    'B',
    'A B',
    'D',
    '',
  ]);
});
