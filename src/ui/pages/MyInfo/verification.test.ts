/*
 * Checks which step of verification is named for tutors and for learners, given their accepted
 * checks and papers.
 */
import type { AuthenticationItem } from '@/records/verification';

import { learnerStep, tutorStep } from './verification';

const self: AuthenticationItem = { type: 'auth_self', state: 'accept' };
const child: AuthenticationItem = { type: 'auth_child', state: 'accept' };
const academic: AuthenticationItem = { type: 'auth_academic', state: 'accept' };
/**
 * Every paper is marked as required, yet the first case below passes with one of the two approved.
 */
const paper = (docType: string, state?: string) => ({ docType, state, isRequired: true });

test.each([
  ['one paper of a group', [self, academic], ['approved', undefined], true, 0],
  ['no paper', [self, academic], [undefined, undefined], false, 1],
  ['no proof of studies', [self], ['approved', undefined], false, 0],
])('a tutor with %s', (_, checks, [first, second], isDone, tab) => {
  // In these cases tab 1 means the papers and tab 0 the checks; missing studies lead to 0 although
  // a paper is approved.
  const papers = [paper('IN_SCHOOL_CERTIFICATE', first), paper('TUTORING_LICENSE', second)];
  expect(tutorStep(checks, papers)).toMatchObject({ isDone, tab });
});

test.each([
  ['tutee', [], '본인 인증을 진행해주세요.'],
  ['tutee', [self], '인증 완료'],
  ['parent', [self], '자녀 인증을 진행해주세요.'],
  ['parent', [{ ...self, state: 'waiting' as const }, child], '본인 인증을 진행해주세요.'],
  ['parent', [self, child], '인증 완료'],
] as const)('a %s with %j reads: %s', (role, checks, text) => {
  // The waiting parent shows the order: their own check is asked for first, even with the child's
  // accepted.
  expect(learnerStep(role, checks).text).toBe(text);
});
