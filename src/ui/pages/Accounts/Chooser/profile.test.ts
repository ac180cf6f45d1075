/*
 * Runs one table of accounts through the three profile helpers, so that label, verification and
 * the opened screen are checked together for the same account. Navigation is a bare mock, of which
 * just the first argument, the screen's name, is compared.
 */
import type { AppNavigation } from '@/platform/navigation';
import type { LoginAccount } from '@/records/account';

import { isVerified, openProfile, roleText } from './profile';

const introduction = { id: '5', univAuthStatus: 'accept' };
const request = { id: '8', title: '수학' };

// The columns are the case's name, the account's fields, its role text, whether it is verified and
// the screen expected to open. The student with both an introduction and a request shows that the
// introduction wins over role and request.
test.each<[string, Partial<LoginAccount>, string, boolean, string | undefined]>([
  [
    'a tutor',
    { userRole: 'tutor', isAuth: true, tutors: [introduction] },
    '선생님',
    true,
    'LessonTutorDetailModal',
  ],
  [
    'a tutor whose studies are not proven',
    { userRole: 'tutor', isAuth: true, tutors: [{ id: '5', univAuthStatus: 'waiting' }] },
    '선생님',
    false,
    'LessonTutorDetailModal',
  ],
  [
    'a tutor without an introduction',
    { userRole: 'tutor', isAuth: true, tutors: [] },
    '유형',
    false,
    undefined,
  ],
  [
    'a student with an introduction',
    { userRole: 'tutee', isAuth: true, tutors: [introduction], requests: [request] },
    '선생님',
    true,
    'LessonTutorDetailModal',
  ],
  [
    'a parent with a request',
    { userRole: 'parent', isAuth: false, requests: [request] },
    '학부모',
    false,
    'LessonRequestDetailModal',
  ],
  ['a parent without one', { userRole: 'parent', requests: [] }, '학부모', false, undefined],
])('%s', (_name, fields, role, verified, screen) => {
  const account: LoginAccount = { id: '1', nickname: '서준맘', ...fields };
  const navigate = jest.fn();
  expect(roleText(account)).toBe(role);
  expect(isVerified(account)).toBe(verified);
  // An undefined screen stands for two things: openProfile returns false, and the next line finds
  // no call to navigate.
  expect(openProfile({ navigate } as unknown as AppNavigation, account)).toBe(Boolean(screen));
  expect(navigate.mock.calls[0]?.[0]).toBe(screen);
});
