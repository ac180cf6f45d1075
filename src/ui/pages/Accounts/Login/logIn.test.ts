/*
 * Runs logIn with the storage services working on an in-memory IndexedDB, while the push token and
 * the main check are stubbed. The tests follow where a login ends, what the device remembers, and
 * that failures along the way do not stop it. Storage and the session store are shared between
 * tests, so some of them clear up first.
 */
import 'fake-indexeddb/auto';

import { waitFor } from '@testing-library/react-native';

import type { AppNavigation } from '@/platform/navigation';
import { FirebaseHelper } from '@/platform/push';
import type { LoginAccount } from '@/records/account';
import { CTAApiService } from '@/services/CTAApiService';
import { LoginUserIDState } from '@/state/atoms/session';
import { store } from '@/state/store';
import { DateService } from '@/storage/DateService';
import { UserService } from '@/storage/UserService';

import { logIn } from './logIn';

const resetTo = jest.fn();
/**
 * Only resetTo exists here, so a login that navigated in another way would fail the test.
 */
const navigation = { resetTo } as unknown as AppNavigation;

const getToken = jest.spyOn(FirebaseHelper, 'getToken');
const mainCheck = jest.spyOn(CTAApiService, 'mainCheck');

const askedDaysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();

/**
 * The two image addresses differ, so that the stored one shows which field the origin selected.
 */
const account = (fields: Partial<LoginAccount> = {}): LoginAccount => ({
  id: '7',
  nickname: '고래밥',
  userRole: 'tutee',
  userProfileImage: { fileUrl: 'own' },
  primaryProfileImageUrl: 'primary',
  ...fields,
});

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // clearAllMocks forgets calls but keeps implementations, so the defaults are set anew for each
  // test.
  getToken.mockResolvedValue('token');
  mainCheck.mockResolvedValue({ isSuccess: true });
});
// The last test leaves an ID in the store, which would otherwise outlive it.
afterEach(() => store.set(LoginUserIDState, undefined));

const HOME = 'home';
const QUESTION = 'question';

// The columns are the changed account fields, whether the main check succeeds, the days since the
// last question, and where the login ends.
test.each<[string, Partial<LoginAccount>, boolean, number, string]>([
  ['a student asked five days ago is asked again', {}, true, 5, QUESTION],
  ['a parent asked four days ago goes home', { userRole: 'parent' }, true, 4, HOME],
  ['a student goes home when the check fails', {}, false, 9, HOME],
  ['a tutor goes home', { userRole: 'tutor' }, true, 9, HOME],
])('%s', async (_name, fields, isSuccess, days, end) => {
  mainCheck.mockResolvedValue({ isSuccess });
  // The key ends in the account's ID, so it has to match the 7 in the sample account.
  await DateService.saveDate({ id: 'SelectLessonRequirementState7', date: askedDaysAgo(days) });
  for (const origin of ['loginByPhone', 'login'] as const) {
    // Clearing between the two origins leaves exactly one resetTo call to compare.
    jest.clearAllMocks();
    await logIn(navigation, account(fields), origin);
    const params = end === QUESTION ? { questionAfter: origin } : {};
    expect(resetTo.mock.calls).toEqual([['MainPage', params]]);
  }
});

test('a login ends at home when the day of the last question cannot be read', async () => {
  // isQuestionDue catches this rejection and answers no, so the main page opens without a
  // question.
  jest.spyOn(DateService, 'getSavedDate').mockRejectedValueOnce(new Error('disk'));
  await logIn(navigation, account(), 'loginByPhone');
  expect(resetTo).toHaveBeenCalledWith('MainPage', {});
});

test('the device keeps who signed in, and no screen is told before the main page', async () => {
  await logIn(navigation, account({ nickname: undefined }), 'loginByPhone');
  expect(await UserService.getLoginUser()).toMatchObject({
    id: '7',
    nickname: '',
    userRole: 'tutee',
    primaryProfileImageUrl: 'own',
  });
  // The record was written, so logIn leaves the store alone.
  expect(store.get(LoginUserIDState)).toBeUndefined();

  await logIn(navigation, account(), 'login');
  const chosen = await UserService.getLoginUser();
  expect(chosen).toMatchObject({ nickname: '고래밥', primaryProfileImageUrl: 'primary' });
});

test('a login needs neither a push token nor a device that can write', async () => {
  getToken.mockResolvedValue(undefined);
  // Earlier tests stored the same ID. Without this the final expectation could pass on an old
  // record.
  await UserService.deleteUser();
  // Only the first write fails: the login falls back on the store, and the record is expected to
  // turn up later.
  jest.spyOn(UserService, 'saveUser').mockRejectedValueOnce(new Error('disk'));
  await logIn(navigation, account({ userRole: 'tutor' }), 'loginByPhone');
  expect(store.get(LoginUserIDState)).toBe('7');
  expect(resetTo).toHaveBeenCalledWith('MainPage', {});
  // A device that was only busy holds the session after all.
  await waitFor(async () => expect(await UserService.getLoginUser()).toMatchObject({ id: '7' }));
});
