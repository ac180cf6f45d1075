import type { LessonOffer } from '@/records/offer';
import type { LessonRequest } from '@/records/request';
import type { LoginUser } from '@/records/user';

import { type BottomBar, bottomBarOf } from './bottomBar';
import { levelOf } from './completeness';
import { type Given, offerStep, type OfferStep } from './offerGate';

const owner = { isOwner: true, isTutor: false };
const tutor = { isOwner: false, isTutor: true };
const other = { isOwner: false, isTutor: false };
const withOffer = (offer: Partial<LessonOffer>) => ({ offer: { id: 1, ...offer } });

test.each<[Partial<LessonRequest>, typeof owner, BottomBar]>([
  [{ requirementState: 'not_needed' }, owner, 'reopen'],
  [{ requirementState: 'thinking' }, owner, 'manage'],
  [withOffer({ tuteeSentAt: '2026-01-01' }), owner, 'manage'],
  [{}, tutor, 'offer'],
  [{}, other, 'none'],
  [withOffer({ tuteeSentAt: '2026-01-01', canResendOffer: true }), tutor, 'conversation'],
  [withOffer({ canResendOffer: true, isConfirmed: true }), tutor, 'offerAgain'],
  [withOffer({ canResendOffer: true }), other, 'offerAgain'],
  [withOffer({ isConfirmed: true }), tutor, 'read'],
  [withOffer({}), tutor, 'sent'],
])('%j leaves %j with the bar "%s"', (request, viewer, bar) => {
  expect(bottomBarOf({ id: '1', ...request }, viewer)).toBe(bar);
});

const subject = { id: '201', name: '수학' };
const plain: Partial<LessonRequest> = { subjects: [subject] };
const escrow: Partial<LessonRequest> = { ...plain, paymentMethod: 'escrow' };
const ready: Partial<LoginUser> = {
  userRole: 'tutor',
  isAuth: true,
  isAgreeStandardRule: true,
  tutors: [{ id: 1, authAtOnce: true }],
};
const agreeing = { ...ready, tutors: [{ id: 1, authAtOnce: true, isEscrowAgreed: true }] };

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

test.each([
  [0, 0],
  [1, 1],
  [20, 1],
  [21, 2],
  [40, 2],
  [41, 3],
  [60, 3],
  [61, 4],
  [80, 4],
  [81, 5],
  [100, 5],
  [101, undefined],
  [-1, undefined],
  [undefined, undefined],
])('%s percent fill %s bars', (degree, bars) => {
  expect(levelOf(degree)?.bars).toBe(bars);
});
