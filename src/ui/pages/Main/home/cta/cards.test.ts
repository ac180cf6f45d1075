/*
 * Checks which calls to action are shown, in what order and with what titles. The name lists serve
 * as the source of known names, so a name added there without a card makes a test fail.
 */
import { CTATuteeParentNames, CTATutorNames } from '@/utils/ctaNames';

import { inOrder, tuteeParentCardOf, tutorCardOf } from './cards';

test('the order is the app’s own, each name shows once, unknown ones never', () => {
  // The input is out of order on purpose, with one unknown name and one name twice; `landing`
  // tells the two apart.
  const ctas = [
    { name: 'escrow_payment_completed' },
    { name: 'unheard_of' },
    { name: 'user_auth_not_completed', landing: 'first' },
    { name: 'user_auth_not_completed', landing: 'second' },
  ];
  // Of the two with the same name the earlier one stays, and it moves ahead of the payment that
  // came first in the input.
  expect(inOrder(ctas, CTATutorNames)).toEqual([ctas[2], ctas[0]]);
});

test('every known call to action has a card, but for the one without a text', () => {
  // Collects the names that get no card, so a failure shows which ones they are.
  const withoutCard = (names: readonly string[], cardOf: typeof tutorCardOf) =>
    names.filter((name) => !cardOf({ name }));
  expect(withoutCard(CTATutorNames, tutorCardOf)).toEqual(['chat_not_answer_in_a_day']);
  expect(withoutCard(CTATuteeParentNames, tuteeParentCardOf)).toEqual([]);
});

// The last case has no `seq`, so the title drops the month instead of showing a gap.
test.each([
  [{ lessonType: 'demo_class' }, '고래밥님이 시범수업 수업료를 결제해주셨어요!'],
  [{ lessonType: 'make_up_session' }, '고래밥님이 보충수업 수업료를 결제해주셨어요!'],
  [{ lessonType: 'regular', seq: 3 }, '고래밥님이 3개월 차 수업료를 결제해주셨어요!'],
  [{ lessonType: 'regular' }, '고래밥님이 수업료를 결제해주셨어요!'],
])('a paid lesson %j reads %s', (data, title) => {
  const cta = { name: 'escrow_payment_completed', data: { nickname: '고래밥', ...data } };
  expect(tutorCardOf(cta)?.title).toBe(title);
});

test('no card ever shows a missing value', () => {
  const empty = { nickname: undefined, seq: undefined };
  // Three ways for a value to be missing: no data at all, data without the keys, and keys that
  // hold undefined.
  for (const data of [undefined, {}, empty]) {
    const titles = [
      ...CTATutorNames.map((name) => tutorCardOf({ name, data })?.title),
      ...CTATuteeParentNames.map((name) => tuteeParentCardOf({ name, data })?.title),
    ];
    // A name without a card has no title and is tested as an empty text, which passes.
    expect(titles.filter((title) => /undefined|null/.test(title ?? ''))).toEqual([]);
  }
  // Without a nickname, a placeholder word takes its place at the start of the title.
  expect(tuteeParentCardOf({ name: 'lesson_matching_tutor_first' })?.title).toMatch(/^닉네임님이/);
});
