/*
 * Tests who gets to see a tutor's introduction and what the others are shown instead. The login
 * and the lesson requests are mocked through variables that `goTo` sets before it renders the
 * hook. `goTo` then returns the toast texts followed by the names of the opened pages, so one
 * array tells the whole outcome and an empty one means that nothing happened.
 */
import { renderHook } from '@testing-library/react-native';

import { rootNavigation } from '@/platform/navigation';
import type { Member } from '@/records/member';
import type { LoginUser } from '@/records/user';

import { useNvigateTutorProfileDetail } from './useNvigateTutorProfileDetail';

/**
 * Jest lifts `jest.mock` above the imports and lets its factories use outside variables only if
 * their names start with `mock`. These are read when the hook runs, so a test can still change
 * them.
 */
let mockUser: Partial<LoginUser>;
let mockRequests: object[] | undefined;
const mockLoad = jest.fn();
jest.mock('@/state/session/useLoginUser', () => ({
  useLoginUser: () => ({ user: mockUser, isTutor: mockUser.userRole === 'tutor' }),
}));
jest.mock('@/state/hooks/useMyLessonRequests', () => ({
  useMyLessonRequests: () => ({ lessonRequests: mockRequests, refetch: mockLoad }),
}));

const navigate = jest.spyOn(rootNavigation, 'navigate').mockImplementation(() => {});
const showToast = jest.fn();

async function goTo(user: object, member: Partial<LoginUser>, requests?: object[]) {
  // Clears the recorded calls but keeps the implementations, so a `mockLoad` result set before
  // `goTo` survives.
  jest.clearAllMocks();
  mockUser = member;
  mockRequests = requests;
  const { result } = await renderHook(() => useNvigateTutorProfileDetail({ showToast }));
  await result.current.goTutorDetailPage({ id: 1, user: user as Member });
  return [...showToast.mock.calls.flat(), ...navigate.mock.calls.map(([name]) => name)];
}

const verified: Partial<LoginUser> = {
  userRole: 'tutor',
  tutors: [{ id: 1, authAtOnce: true }],
};
const open = { requirementState: 'needed' };
const closed = { requirementState: 'not_needed' };

// The first two cases carry two reasons at once to fix the order: a block is named before a
// departure, and a departure is told although a suspension alone stays silent.
test.each([
  [
    'a blocked tutor',
    { isBlock: true, deletedAt: '2024' },
    ['차단한 선생님의 소개서는 볼 수 없어요.'],
  ],
  [
    'a tutor who has left',
    { deletedAt: '2024', isBlack: true },
    ['탈퇴한 선생님의 소개서는 볼 수 없어요.'],
  ],
  ['a suspended tutor', { isBlack: true }, []],
  ['any other tutor', {}, ['LessonTutorDetailPage']],
])('%s answers a verified tutor with %j', async (_, user, expected) => {
  expect(await goTo(user, verified)).toEqual(expected);
});

test.each([
  ['a tutor without an introduction', { userRole: 'tutor' }, [open], '완전인증이 필요해요'],
  ['a parent without an open request', { userRole: 'parent' }, [closed], /^모집중인 공고/],
] as const)('%s is told what is missing', async (_, member, requests, title) => {
  expect(await goTo({}, member, [...requests])).toEqual(['ConfirmBottomSheetModal']);
  // The title is matched by its beginning for the parent, since the full text goes on after a line
  // break.
  expect(navigate.mock.calls[0]![1]).toMatchObject({ title: expect.stringMatching(title) });
});

test('one open request shows a parent every tutor', async () => {
  expect(await goTo({}, { userRole: 'parent' }, [closed, open])).toEqual(['LessonTutorDetailPage']);
});

test.each([
  ['has come', [open], ['LessonTutorDetailPage']],
  ['has come empty', [], ['ConfirmBottomSheetModal']],
  ['could not be loaded', undefined, []],
])('a student is judged once the list of requests %s', async (_, data, expected) => {
  jest.spyOn(rootNavigation, 'isFocused').mockReturnValue(true);
  mockLoad.mockResolvedValue({ data });
  // Without a third argument the requests are unknown, so the hook has to wait for `mockLoad`. An
  // empty list is an answer and brings up the sheet, while missing data opens nothing.
  expect(await goTo({}, { userRole: 'tutee' })).toEqual(expected);
});
