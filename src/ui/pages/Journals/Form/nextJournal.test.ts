/*
 * Checks the rules for where a journal stands in its period, which day it starts with and what
 * comes after it is sent. Small builders make classes and journals with just the fields that the
 * rules read, and the tables run through the cases. Two counts matter throughout: the lesson
 * number comes from the lowest free place, while last and second to last come from how many
 * journals are still left.
 */
import type { EscrowClass, EscrowPlan, SessionReport } from '@/records/escrow';

import {
  defaultLessonDate,
  makeUpLessonDate,
  nextJournalPlace,
  refusalOfPlace,
  stepAfterJournal,
} from './nextJournal';

/**
 * Carries no session.seq, so its number falls back to its position in the counted list. Fields in
 * more are spread last and can replace the state or the whole session.
 */
const journal = (seq: number, lessonType = 'normal', more: object = {}): SessionReport => ({
  state: 'confirmed',
  session: { type: 'normal_session', plan: { seq, lessonType } as EscrowPlan },
  ...more,
});
/**
 * Has the same plan as a regular journal of that month and differs by its session type, which must
 * be enough to keep it out of the count.
 */
const ofMakeUp = (seq: number): SessionReport => ({
  session: { type: 'make_up_session', plan: { seq, lessonType: 'normal' } },
});
/**
 * Carries its own number, always within month 2, for cases where the numbers have gaps or come out
 * of order.
 */
const numbered = (number: number): SessionReport => ({
  session: { seq: number, type: 'normal_session', plan: { seq: 2, lessonType: 'normal' } },
});
/**
 * The cast allows a class with no more than the lesson type, the month and its number of lessons.
 */
const classOf = (lessonType: string, seq: number, totalSessionCount: number) =>
  ({ lessonType, plan: { seq, totalSessionCount } }) as EscrowClass;

/**
 * Samples of a place, used where the flags matter and the journals behind them don't.
 */
const last = { number: 4, isLast: true, isSecondToLast: false };
const secondToLast = { number: 3, isLast: false, isSecondToLast: true };
const early = { number: 1, isLast: false, isSecondToLast: false };

// In the deleted case 4, 2 and 1 are taken, so the number is 3, and three journals out of 4 leave
// one, so it is also the last. After a trial, both journals count towards the total of 4 and leave
// two, but the trial has no part in the numbering, so the next short lesson is 2.
test.each`
  what                                    | class_                         | journals                                                | number | last     | secondToLast
  ${'the first of a month'}               | ${classOf('normal', 2, 4)}     | ${[journal(1), journal(1)]}                             | ${1}   | ${false} | ${false}
  ${'make-up lessons beside the month'}   | ${classOf('normal', 2, 4)}     | ${[journal(2), ofMakeUp(2)]}                            | ${2}   | ${false} | ${false}
  ${'two lessons before the end'}         | ${classOf('normal', 2, 4)}     | ${[journal(2), journal(2)]}                             | ${3}   | ${false} | ${true}
  ${'a lesson whose journal was deleted'} | ${classOf('normal', 2, 4)}     | ${[numbered(4), numbered(2), numbered(1)]}              | ${3}   | ${true}  | ${false}
  ${'a canceled journal keeps its place'} | ${classOf('normal', 1, 2)}     | ${[journal(1, 'normal', { state: 'canceled' })]}        | ${2}   | ${true}  | ${false}
  ${'the only lesson of a trial'}         | ${classOf('demo_class', 0, 1)} | ${[]}                                                   | ${1}   | ${true}  | ${false}
  ${'short lessons after a trial'}        | ${classOf('short_term', 1, 4)} | ${[journal(1, 'demo_class'), journal(1, 'short_term')]} | ${2}   | ${false} | ${true}
`('$what: lesson $number', ({ class_, journals, number, last, secondToLast }) => {
  expect(nextJournalPlace(class_, journals)).toEqual({
    number,
    isLast: last,
    isSecondToLast: secondToLast,
  });
});

// The place is worked out again from the journals there are now. Lessons 1 and 2 give 3, which
// still fits; 1, 2 and 3 give 4, so lesson 3 is taken; 2 alone gives 1, which has to come first.
test.each`
  what                           | written      | refusal
  ${'none'}                      | ${[1, 2]}    | ${undefined}
  ${'its own'}                   | ${[1, 2, 3]} | ${'이미 작성한 수업일지예요.'}
  ${'that of an earlier lesson'} | ${[2]}       | ${'1회차의 수업일지를 먼저 작성해주세요.'}
`('a journal begun for lesson 3, and $what changed since', ({ written, refusal }) => {
  // The number after the spread replaces that of early, and the refusal depends on the number, not
  // on the flags.
  const begun = { ...early, number: 3, class_: classOf('normal', 2, 4) };
  expect(refusalOfPlace(begun, written.map(numbered))).toBe(refusal);
});

// The agreed first day counts only for lesson 1 of a month up to 1, where a missing month is taken
// as 0. The day of the class goes before that of its plan, and today stands in when neither is
// there.
test.each`
  seq          | number | ofClass         | ofPlan          | date
  ${1}         | ${1}   | ${'2026-12-01'} | ${'2026-12-02'} | ${'2026-12-01'}
  ${undefined} | ${1}   | ${undefined}    | ${'2026-12-02'} | ${'2026-12-02'}
  ${0}         | ${1}   | ${undefined}    | ${undefined}    | ${'2027-01-01'}
  ${1}         | ${2}   | ${'2026-12-01'} | ${'2026-12-02'} | ${'2027-01-01'}
  ${2}         | ${1}   | ${'2026-12-01'} | ${'2026-12-02'} | ${'2027-01-01'}
`('lesson $number of month $seq begins with $date', ({ seq, number, ofClass, ofPlan, date }) => {
  const class_ = { firstLessonDate: ofClass, plan: { seq, firstLessonDate: ofPlan } };
  expect(defaultLessonDate(class_, number, '2027-01-01')).toBe(date);
});

// A time after the day is cut off before the days are compared as text. An agreed day still ahead
// gives way to today.
test.each`
  agreed                   | date
  ${'2026-12-29'}          | ${'2026-12-29'}
  ${'2026-12-29T09:00:00'} | ${'2026-12-29'}
  ${'2027-01-02'}          | ${'2027-01-01'}
  ${undefined}             | ${'2027-01-01'}
`('a make-up lesson on $agreed begins with $date', ({ agreed, date }) => {
  expect(makeUpLessonDate({ makeUpSessionLessonDate: agreed }, '2027-01-01')).toBe(date);
});

// A make-up lesson is decided first, whatever the class or place. A next plan or a cancellation by
// the tutor ends in close for trial and regular classes, and short lessons lead on only from the
// last one, not from the second to last.
test.each`
  class_                                                            | place           | makeUp   | step
  ${{ lessonType: 'demo_class' }}                                   | ${last}         | ${true}  | ${'makeUpDone'}
  ${{ lessonType: 'demo_class' }}                                   | ${last}         | ${false} | ${'trialDecision'}
  ${{ lessonType: 'demo_class', nextPlan: {} }}                     | ${last}         | ${false} | ${'close'}
  ${{ lessonType: 'demo_class', escrowCanceledAtByTutor: 'today' }} | ${last}         | ${false} | ${'close'}
  ${{ lessonType: 'short_term' }}                                   | ${last}         | ${false} | ${'shortTermDone'}
  ${{ lessonType: 'short_term' }}                                   | ${secondToLast} | ${false} | ${'close'}
  ${{ lessonType: 'normal' }}                                       | ${last}         | ${false} | ${'month'}
  ${{ lessonType: 'normal' }}                                       | ${secondToLast} | ${false} | ${'month'}
  ${{ lessonType: 'normal', nextPlan: {} }}                         | ${last}         | ${false} | ${'close'}
  ${{ lessonType: 'normal', escrowCanceledAtByTutor: 'today' }}     | ${last}         | ${false} | ${'close'}
  ${{ lessonType: 'normal' }}                                       | ${early}        | ${false} | ${'close'}
`(
  'after lesson $place.number of $class_ comes $step',
  ({ class_, place, makeUp: isMakeUp, step }) => {
    expect(stepAfterJournal(class_, place, isMakeUp)).toBe(step);
  },
);
