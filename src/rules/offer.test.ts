import type { LessonOffer } from '@/records/offer';
import type { LessonRequest } from '@/records/request';
import type { LessonTutor } from '@/records/tutor';
import type { LoginUser } from '@/records/user';

import {
  type ConsultationBar,
  consultationBarOf,
  type ConsultationGate,
  consultationGate,
  type Given,
  isSafePaymentRefused,
  offerStep,
  type OfferStep,
} from './offer';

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
  [{ paymentMethod: 'escrow', isEscrowAgreed: false }, true],
  [{ paymentMethod: 'escrow' }, false],
  [{ paymentMethod: 'direct', isEscrowAgreed: false }, false],
] as const)('whether the tutor of %j refused safe payment: %s', (offer, isRefused) => {
  expect(isSafePaymentRefused(offer)).toBe(isRefused);
});

const talk = (offer: Partial<LessonOffer>) => ({ offer: { id: 7, ...offer } });

test.each<[string, Partial<LessonTutor>, Partial<LessonRequest>[] | undefined, ConsultationBar]>([
  ['before the requests are known', {}, undefined, 'none'],
  ['without a request', {}, [], 'none'],
  ['with an open request', {}, [{}], 'ask'],
  ['with a closed request', {}, [{ requirementState: 'not_needed' }], 'none'],
  ['with a talk about the only one', {}, [talk({ chatRoomId: '1' })], 'history'],
  ['with a talk that has no room yet', {}, [talk({})], 'none'],
  ['with a talk and another open request', {}, [talk({ chatRoomId: '1' }), {}], 'ask'],
  [
    'with a talk about a closed request',
    {},
    [{ ...talk({ chatRoomId: '1' }), requirementState: 'not_needed' }],
    'history',
  ],
  [
    'of a tutor who wants nobody',
    { lessonRequirementState: 'not_needed' },
    [talk({ chatRoomId: '1' }), {}],
    'notWanted',
  ],
])('the consultation bar %s', (_, tutor, requests, bar) => {
  expect(consultationBarOf(tutor, requests as LessonRequest[])).toBe(bar);
});

test.each<[object, object, ConsultationGate]>([
  [{}, {}, 'identity'],
  [{ isAuth: true }, {}, 'rules'],
  [{ isAgreeStandardRule: true }, {}, 'identity'],
  [{}, { identity: true }, 'rules'],
  [{}, { identity: true, consent: true }, undefined],
  [{ isAuth: true, isAgreeStandardRule: true }, {}, undefined],
])('%j, having just given %j, still owes %s', (user, given, gate) => {
  expect(consultationGate(user, given)).toBe(gate);
});
