/*
 * Checks the helpers of categoryChoice that need no rendering: what a filter stands for and how it
 * is labelled, which tabs a category yields, and at which depth it has chips.
 */
import type { LibraryEntry } from '../params';
import { chipsOf, chosenOf, filterLabel, tabsOf } from './categoryChoice';

/**
 * With nothing below it this one counts as a whole, so its own 10 is asked for, while 21 and 22
 * stand in for 20.
 */
const whole = { id: 10, name: '문학', categories: [] };
const parts = {
  id: 20,
  name: '문법',
  categories: [
    { id: 21, name: '음운' },
    { id: 22, name: '어휘' },
  ],
};

test.each([
  [[], [], '필터 설정'],
  [[whole], [10], '문학'],
  [[{ ...parts, categories: [parts.categories[0]] }], [21], '음운'],
  [[whole, parts], [10, 21, 22], '문학 외 2'],
])('the filter %j asks for %j', (selection, ids, label) => {
  expect(chosenOf(selection).map(({ id }) => id)).toEqual(ids);
  expect(filterLabel(selection)).toBe(label);
});

const category = (name: string, ...categories: LibraryEntry[]) =>
  ({ name, categories }) as LibraryEntry;
const subjects = [category('고등국어'), category('고등수학')];
/**
 * With opensSingle the two lowest become the tabs; without it the middle one is the only tab, its
 * name cut from 입시자료 to 자료.
 */
const single = category('입시', category('입시자료', category('학생부'), category('면접')));

test.each([
  ['several below it', category('고등', ...subjects), true, ['국어', '수학']],
  ['one below it', single, true, ['학생부', '면접']],
  ['one below it, for members', single, false, ['자료']],
  ['none below it', category('고등'), true, []],
  ['none below its only one', { categories: [{ name: '입시' }] } as LibraryEntry, true, []],
  ['one without a name', { name: '고등', categories: [{}, {}] } as LibraryEntry, true, ['0', '1']],
])('the tabs of a category with %s', (_, entry, opensSingle, names) => {
  expect(tabsOf(entry, opensSingle).map(({ name }) => name)).toEqual(names);
});

test('only the second level has chips', () => {
  const below = category('고등', ...subjects);
  // The children are the same each time, so the depth alone decides.
  expect([1, 2, 3].map((depth) => chipsOf({ ...below, depth }).length)).toEqual([0, 2, 0]);
});
