/*
 * Pins the order in which `offerStep` reports what still stands before an offer. Each row names
 * the expected step, then changes to a request, a user and what was just agreed to.
 */
import type { LessonRequest } from '@/records/request';
import type { LoginUser } from '@/records/user';

import { type Given, offerStep, type OfferStep } from './offerStep';

const subject = { id: '201', name: '수학' };
const plain: Partial<LessonRequest> = { subjects: [subject] };
const escrow: Partial<LessonRequest> = { ...plain, paymentMethod: 'escrow' };
/**
 * Passes the checks of role, verification and rules, but has no agreement to safe payment. Rows
 * spoil one field at a time to stop at a chosen step.
 */
const ready: Partial<LoginUser> = {
  userRole: 'tutor',
  isAuth: true,
  isAgreeStandardRule: true,
  tutors: [{ id: 1, authAtOnce: true }],
};
const agreeing = { ...ready, tutors: [{ id: 1, authAtOnce: true, isEscrowAgreed: true }] };

// The first row fails on all counts and still expects `noSubject`, which proves that subjects are
// looked at before the user. In the row with `consent: true` the consent stands in for the missing
// session flag, so the next obstacle, safe payment, comes up.
test.each<[OfferStep, Partial<LessonRequest>, Partial<LoginUser>, Given]>([
  ['noSubject', {}, {}, {}],
  ['noSubject', { subjects: [] }, ready, {}],
  ['notTutor', plain, { ...ready, userRole: 'parent' }, {}],
  ['authenticate', plain, { ...ready, isAuth: false }, {}],
  ['authenticate', plain, { ...ready, tutors: [{ id: 1 }] }, {}],
  ['agreeToRules', escrow, { ...ready, isAgreeStandardRule: false }, {}],
  ['agreeToSafePayment', escrow, { ...ready, isAgreeStandardRule: false }, { consent: true }],
  ['agreeToSafePayment', escrow, ready, {}],
  ['propose', escrow, ready, { safePayment: true }],
  ['propose', escrow, agreeing, {}],
  ['propose', plain, ready, {}],
  ['chooseSubjects', { subjects: [subject, subject] }, ready, {}],
])('the offer comes to "%s"', (step, request, user, given) => {
  expect(offerStep({ id: '1', ...request }, { id: 1, ...user }, given)).toBe(step);
});
