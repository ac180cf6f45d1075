import type { LoginUser } from '@/records/user';
import type { AuthenticationItem } from '@/records/verification';

import { areChecksAccepted, canSeeTutors, isFullyVerified } from './member';

const verified: LoginUser = {
  id: 1,
  userRole: 'tutor',
  isAuth: true,
  tutors: [{ id: 1, authAtOnce: true }],
};

test('a tutor is fully verified with identity and university', () => {
  expect(isFullyVerified(verified)).toBe(true);
  expect(isFullyVerified({ ...verified, isAuth: false })).toBe(false);
  expect(isFullyVerified({ ...verified, tutors: [{ id: 1 }] })).toBe(false);
  expect(isFullyVerified(undefined)).toBe(false);

  const self: AuthenticationItem = { type: 'auth_self', state: 'accept' };
  expect(areChecksAccepted([self, { type: 'auth_academic', state: 'accept' }])).toBe(true);
  expect(areChecksAccepted([self, { type: 'auth_academic', state: 'waiting' }])).toBe(false);
  expect(areChecksAccepted([self])).toBe(false);
});

test('an open request shows tutors to a parent, and only verification to a tutor', () => {
  const open = { requirementState: 'needed' } as const;
  const closed = { requirementState: 'not_needed' } as const;
  const parent: LoginUser = { id: 2, userRole: 'parent' };
  expect(canSeeTutors(parent, [closed, open])).toBe(true);
  expect(canSeeTutors(parent, [closed])).toBe(false);
  expect(canSeeTutors(parent, undefined)).toBe(false);
  expect(canSeeTutors(verified, [])).toBe(true);
  expect(canSeeTutors({ ...verified, tutors: [] }, [open])).toBe(false);
});
