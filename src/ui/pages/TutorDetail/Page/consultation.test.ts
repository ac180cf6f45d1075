/*
 * Pins down the two pure rules behind the consultation button as tables: which bar a tutor and the
 * member's requests lead to, and which step is still owed before a consultation.
 */
import type { LessonOffer } from '@/records/offer';
import type { LessonRequest } from '@/records/request';
import type { LessonTutor } from '@/records/tutor';

import {
  type ConsultationBar,
  consultationBarOf,
  type ConsultationGate,
  consultationGate,
} from './consultation';

const talk = (offer: Partial<LessonOffer>) => ({ offer: { id: 7, ...offer } });

// The mixed rows fix the precedence: a tutor who wants nobody beats everything, an open request
// without an offer beats an earlier talk, and a talk counts even when its request is closed.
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

// Identity is asked before the rules, so having agreed alone still yields 'identity'. What was
// just given counts as much as what the user record says.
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
