/*
 * Checks what a member's standing opens or hides: full verification, the view of tutors, and the
 * name and text shown for blocked or departed members. One fully verified tutor serves as the
 * base, and the cases copy it with a single field changed, so that a failure points at that field.
 */
import type { LoginUser } from '@/records/user';
import type { AuthenticationItem } from '@/records/verification';

import {
  areChecksAccepted,
  canSeeTutors,
  closedPageText,
  isFullyVerified,
  shownName,
} from './member';

/**
 * Two marks are needed together: isAuth on the user and authAtOnce on the tutor record.
 */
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
  // A check that is not in the list counts against the tutor, just like one that is waiting.
  expect(areChecksAccepted([self])).toBe(false);
});

// One open request among closed ones is enough for a parent. For the tutor requests change
// nothing: none at all still gives true, and an open one does not make up for the missing tutor
// record.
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

// Having left outranks being blocked when both hold, and an undefined text means that the page is
// not closed.
test.each([
  [{}, '민지쌤', undefined],
  [{ isBlock: true }, '차단한 회원', '차단한 선생님의 소개서는 볼 수 없어요.'],
  [
    { isBlock: true, deletedAt: '2026-12-01' },
    '탈퇴한 회원',
    '탈퇴한 선생님의 소개서는 볼 수 없어요.',
  ],
])('%j is called %s, and the page says %s', (standing, name, text) => {
  const member = { nickname: '민지쌤', ...standing };
  expect(shownName(member)).toBe(name);
  expect(closedPageText(member, 'tutor')).toBe(text);
});
