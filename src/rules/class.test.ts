/*
 * Checks the class rules on small literal classes: names and sides, requests to end, the period
 * that a payment request concerns, and what the parent has decided about the next one. The last
 * two are tables whose first column is just the name of the case. Their rows vary nextPlan above
 * all, since these rules turn on whether it exists, which kind it has and how far its payment has
 * come.
 */
import type { EscrowClass, EscrowPlan } from '@/records/escrow';

import {
  askedPeriodOf,
  classNameOf,
  decisionOf,
  getEscrowPlanRoundCount,
  getEscrowSubjects,
  isDecidedByParent,
  isEndingRequested,
} from './class';

test('a class that is not there yet', () => {
  expect(getEscrowPlanRoundCount({})).toBe(0);
  expect(getEscrowSubjects(undefined)).toBe('');
});

test('a class is named after the other side', () => {
  // Both sides have nicknames, so a mix-up would show: the tutor sees the request's user, and a
  // title beats either name.
  const offer = {
    id: 1,
    tutor: { id: 2, user: { id: 2, nickname: '민지쌤' } },
    request: { id: 3, user: { id: 3, nickname: '서준맘' } },
  };
  expect(classNameOf({ offer }, { isTutor: true })).toBe('서준맘');
  expect(classNameOf({ offer }, { isTutor: false })).toBe('민지쌤');
  expect(classNameOf({ title: '수학', offer }, { isTutor: false })).toBe('수학');
});

test('who has asked for an end', () => {
  // This date counts for the side that is not the tutor, so the same class gives false for a
  // tutor.
  const canceled = { escrowCanceledAt: '2027-01-01' };
  expect(isEndingRequested(canceled, { isTutor: false })).toBe(true);
  expect(isEndingRequested(canceled, { isTutor: true })).toBe(false);
  expect(isEndingRequested({ ...canceled, finishedAt: '2027-01-02' }, { isTutor: false })).toBe(
    false,
  );
});

/**
 * Holds its own kind, while the plan in the first row has none and must take it from the class.
 */
const trial: EscrowPlan = { id: 1, lessonType: 'demo_class' };
test.each<[string, EscrowClass, EscrowPlan | undefined]>([
  ['a trial', { lessonType: 'demo_class', plan: { id: 1 } }, trial],
  [
    'the month after a trial',
    { lessonType: 'demo_class', plan: trial, nextPlan: { id: 2 } },
    { id: 2, lessonType: 'normal' },
  ],
  [
    'short lessons after a trial',
    { lessonType: 'demo_class', plan: trial, nextPlan: { id: 2, lessonType: 'short_term' } },
    { id: 2, lessonType: 'short_term' },
  ],
  [
    'the next month',
    { lessonType: 'normal', plan: { id: 1 }, nextPlan: { id: 2 } },
    { id: 2, lessonType: 'normal' },
  ],
  ['nothing yet', { lessonType: 'normal' }, undefined],
])('what a request is for: %s', (_name, class_, asked) => {
  expect(askedPeriodOf(class_)).toEqual(asked);
});

const told = { firstLessonDate: '2027-01-11', lessonFee: 360_000 };
/**
 * Date and fee differ from those of `told`, so the expected result shows which of the two sources
 * was read.
 */
const asked: EscrowPlan = { firstLessonDate: '2027-01-12', lessonFee: 370_000, matching: {} };
test.each<[string, EscrowPlan | undefined, boolean, object]>([
  ['nothing follows', undefined, false, {}],
  ['the parent has decided', told, true, told],
  [
    'the tutor has asked, and the parent has not heard of it',
    { ...asked, paymentState: 'scheduled', matching: told },
    true,
    told,
  ],
  ['only the tutor has thought of it', { ...asked, paymentState: 'scheduled' }, false, {}],
  ['the request is sent', { ...asked, paymentState: 'requested' }, false, asked],
])('what a parent has decided: %s', (_name, nextPlan, isDecided, decision) => {
  expect(isDecidedByParent({ nextPlan })).toBe(isDecided);
  // Keys missing from the expected object become undefined here, just as decisionOf returns both
  // keys when nothing is known.
  const { firstLessonDate, lessonFee } = decision as EscrowPlan;
  expect(decisionOf({ nextPlan })).toEqual({ firstLessonDate, lessonFee });
});
