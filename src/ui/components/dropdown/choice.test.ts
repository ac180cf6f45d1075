/*
 * Checks which entry choiceIn keeps or picks, by name in the table and by identity in the last
 * test.
 */
import { choiceIn } from './choice';

const days = (...codes: number[]) => codes.map((code) => ({ code, name: `${code}일` }));
const [chosen] = days(31);

// Columns: list, choice so far, initial code, whether a mark is needed, expected name. In the
// fourth row code 30 is in the list, yet nothing is chosen: a dropped choice does not fall back to
// the initial code.
test.each([
  ['the first choice comes from its code', days(30, 31), undefined, 31, false, '31일'],
  ['a code that no entry has chooses nothing', days(30), undefined, 31, false, undefined],
  ['codes are compared strictly', days(31), undefined, '31', false, undefined],
  ['a choice that the list drops is cleared', days(30), chosen, 30, false, undefined],
  ['an entry that is not marked chooses nothing', days(31), undefined, 31, true, undefined],
  ['a choice that is no longer marked is cleared', days(31), chosen, 31, true, undefined],
])('%s', (_, items, before, initialCode, needsSelected, name) => {
  expect(choiceIn(items, before, initialCode, needsSelected)?.name).toBe(name);
});

// The new entry has the same code but another name; returning it would make Picker report a choice
// nobody made.
test('a choice that stays is the same record', () => {
  expect(choiceIn([{ code: 31, name: '다른 이름' }], chosen, undefined, false)).toBe(chosen);
});
