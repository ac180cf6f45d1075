/*
 * Checks how presses on categories and their parts build up a selection, and how chips take it
 * down again. Rows are pressed by id, starting from nothing chosen, and the results are read
 * mainly as the names on the chips.
 */
import type { LearningContentCategory } from '@/records/codes';

import { chipsOf, type Selection, toggleMain, togglePart, withoutChip } from './selection';

const category = (id: number, name: string, ...categories: LearningContentCategory[]) =>
  ({ id, name, categories }) as LearningContentCategory;
const three = category(1, '국어', category(11, '시'), category(12, '소설'), category(13, '문법'));
const one = category(2, '논술', category(21, '인문'));

/** Presses the rows of these ids one after the other. */
const press = (...ids: number[]) =>
  ids.reduce<Selection>((all, id) => {
    // Relies on the ids used here: the id of a part begins with that of its category, so 12 finds
    // category 1 and 21 finds category 2.
    const main = [three, one].find((each) => `${id}`.startsWith(`${each.id}`))!;
    const part = main.categories?.find((each) => each.id === id);
    return part ? togglePart(all, main, part) : toggleMain(all, main);
  }, []);
const names = (selection: Selection) => chipsOf(selection).map(({ name }) => name);

test.each<[string, number[], string[]]>([
  ['some parts, the latest first', [11, 12], ['소설', '시']],
  ['every part', [11, 12, 13], ['국어 전체']],
  ['the only part', [21], ['논술 전체']],
  ['a part of a whole taken back', [1, 12], ['시', '문법']],
  ['the last part taken back', [11, 21, 11], ['논술 전체']],
  ['the whole after a part', [11, 1], ['국어 전체']],
  ['the whole twice', [11, 1, 1], []],
])('chooses %s', (_, ids, expected) => {
  expect(names(press(...ids))).toEqual(expected);
});

test('each chip takes its own choice away, and the last one its category', () => {
  // 논술 is chosen whole, and 국어 with its parts as 12, 11.
  const selection = press(2, 11, 12);
  expect(names(withoutChip(selection, 2))).toEqual(['소설', '시']);
  // An entry kept by withoutChip has categories set to undefined, which toEqual passes over.
  expect(withoutChip(withoutChip(selection, 11), 12)).toEqual([{ id: 2, name: '논술' }]);
});
