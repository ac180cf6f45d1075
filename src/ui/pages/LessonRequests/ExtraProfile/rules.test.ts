/*
 * Checks the rules for places, personalities and school details without drawing any page. The
 * cases take their rows from the default code tables, so they depend on the order of those tables
 * as well as on the rules.
 */
import type { LessonRequestExtraProfile } from '@/records/request';
import { DefaultCommonCode } from '@/utils/codes/DefaultCommonCode';

import { ValidateExtraProfile } from './rules';
import * as rules from './rules';

const { lessonRequestPlaces: rows, personalities } = DefaultCommonCode;
/**
 * Picked by position: any place is row 0, home 1, cafe 3 and the other place 5. Reordering the
 * default table would give these names to the wrong rows.
 */
const [any, home, , cafe, , other] = rows;
const library = { ...other, etcPlace: '도서관' };

// Each entry holds a title, a result and what it should equal. The rules already run while this
// table is built, so one that throws stops the file before any case is reported.
test.each<[string, rules.PlaceEntry[], rules.PlaceEntry[]]>([
  ['the row just ticked comes first', rules.tickPlaces([home], [cafe, home]), [cafe, home]],
  ['a tick keeps the other place', rules.tickPlaces([library], [cafe]), [cafe, library]],
  ['any place leaves nothing else', rules.tickPlaces([home, library], [any, home]), [any]],
  ['any place goes with the next tick', rules.tickPlaces([any], [cafe, any]), [cafe]],
  ['any place can be taken back', rules.tickPlaces([any], []), []],
  [
    'writing drops any place',
    rules.withOtherPlace([any], other, '도'),
    [{ ...other, etcPlace: '도' }],
  ],
  [
    'writing goes on in the same entry',
    rules.withOtherPlace([cafe, library], other, '도서관 옆'),
    [cafe, { ...other, etcPlace: '도서관 옆' }],
  ],
  [
    'the form keeps what was written',
    rules.choosePlaces([library], [cafe, other]),
    [cafe, library],
  ],
  [
    'the form names the other place alone',
    rules.nameOtherPlace([cafe, other], '도서관'),
    [cafe, library],
  ],
])('places: %s', (_, places, expected) => expect(places).toEqual(expected));

// The second call goes from two to three choices and must return the earlier pair in its earlier
// order, not the first two of the new choice.
test('a third personality leaves the two before it', () => {
  const [a, b, c] = personalities;
  expect(rules.choosePersonalities([a], [b, a])).toEqual({ list: [b, a], isRefused: false });
  expect(rules.choosePersonalities([a, b], [c, a, b])).toEqual({ list: [a, b], isRefused: true });
});

const message = '학생 학교정보를 모두 입력해주세요.';
// With only a name, `!schoolStateId` is true and `!schoolName` is false; they differ, so the
// message is due. With neither, both are true and the record passes. Grades 1, 15 and 17 skip the
// check, and '17' shows that an id given as a string counts as well.
test.each<[number | string, LessonRequestExtraProfile, string | undefined]>([
  [5, { schoolStateId: 'a', schoolName: '' }, message],
  [5, { schoolName: '대치고' }, message],
  [5, { schoolStateId: 'a', schoolName: '대치고' }, undefined],
  [5, {}, undefined],
  // What the form does not show cannot be mended there.
  [1, { schoolName: '대치고' }, undefined],
  [15, { schoolName: '대치고' }, undefined],
  ['17', { schoolName: '대치고' }, undefined],
])('grade %s with %j: %s', (grade, profile, expected) => {
  expect(rules.checkExtraProfile(profile, grade).systemMessage).toBe(expected);
});

// Calls the validator directly, without a grade, so the pair rule is tested apart from the
// exemption for learners without a school.
test('a school has a name and a region, or neither', () => {
  expect(ValidateExtraProfile({}).isSuccess).toBe(true);
  expect(ValidateExtraProfile({ schoolStateId: 's', schoolName: '한국고' }).isSuccess).toBe(true);
  expect(ValidateExtraProfile({ schoolName: '한국고' }).systemMessage).toBe(
    '학생 학교정보를 모두 입력해주세요.',
  );
});
