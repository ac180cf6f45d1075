/*
 * Runs the hook useLoginUser through start, reload, change of account, saving and logout. The
 * device record lives in a fake IndexedDB and the store is the real one, while the answers of the
 * server and the navigation are replaced. Before each test member 7 is put on the device and taken
 * out of memory, so that opening a screen reads the record, asks Init and fills the store. The
 * tests then compare the store, the record and the calls made.
 */
import 'fake-indexeddb/auto';

import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { AppLoading } from '@/platform/busy';
import { deviceDatabase } from '@/platform/database';
import { navigationRef, rootNavigation } from '@/platform/navigation';
import { FirebaseHelper, messaging } from '@/platform/push';
import type { LoginUser } from '@/records/user';
import { StartApiService } from '@/services/StartApiService';
import { UserService } from '@/storage/UserService';

import {
  CTAState,
  LoginUserIDState,
  LoginUserState,
  SignupAccountState,
  TutorCount,
} from '../atoms/session';
import { queryClient } from '../queryClient';
import { filterFiles } from '../searchFilters/filterFiles';
import { SearchFilterService } from '../searchFilters/SearchFilterService';
import { store } from '../store';
import { UserFailureState } from './session';
import { useLoginUser } from './useLoginUser';

type InitResult = Awaited<ReturnType<typeof StartApiService.Init>>;

const init = jest.spyOn(StartApiService, 'Init');
// An accepted token keeps the push code from trying again and again during these tests.
jest.spyOn(StartApiService, 'UpdateFcmToken').mockResolvedValue({ isSuccess: true });
/**
 * Taken before the spy replaces it, so that a test can let a single deletion really happen.
 */
const { delete: reallyDelete } = deviceDatabase;
/**
 * A spy without an implementation still calls the real method, so files are deleted unless a test
 * says otherwise.
 */
const deleteFile = jest.spyOn(deviceDatabase, 'delete');
const resetTo = jest.spyOn(rootNavigation, 'resetTo');
const deleteToken = jest.spyOn(FirebaseHelper, 'deleteToken');
const setBadge = jest.spyOn(messaging, 'setBadge');
const raise = jest.spyOn(AppLoading, 'hold');

/**
 * The answer repeats the id it was asked for, unless `user` brings one of its own, which then
 * wins.
 */
const answerWith = (user: Partial<LoginUser>) =>
  init.mockImplementation(async (id) => ({ isSuccess: true, user: { id, ...user } }));

/** An answer that comes when the test says so. */
function answerLater() {
  // Set only once Init has been called, so a test must wait for that call before it answers.
  let answer!: (result: InitResult) => void;
  // Holds back one call; later ones get the standing answer again.
  init.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));
  return (result: InitResult) => act(async () => answer(result));
}

/** Brings the app to the front, as the system tells it. */
let bringToFront: () => void;

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // A new set for each test, so listeners left over from an earlier one are no longer reached.
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener as (state: AppStateStatus) => void);
    return { remove: () => listeners.delete(listener as never) } as never;
  });
  // Copies the set first, because a listener may take itself off while it runs.
  bringToFront = () => [...listeners].forEach((listener) => listener('active'));
  resetTo.mockImplementation(() => {});
  answerWith({ nickname: '벨모', userRole: 'tutee' });
  // The device knows the member and the memory doesn't, as after a fresh start of the app.
  await UserService.saveUser('7', { nickname: '벨모', userRole: 'tutee' });
  store.set(LoginUserState, undefined);
  store.set(LoginUserIDState, undefined);
});

/**
 * Passes the arguments on as a list, so that open() calls the hook with no options at all, which
 * differs from an empty object.
 */
const open = (...options: Parameters<typeof useLoginUser>) =>
  renderHook(() => useLoginUser(...options));

const openSignedIn = async () => {
  const screen = await open();
  await waitFor(() => expect(screen.result.current.user).toBeDefined());
  return screen;
};

describe('the start', () => {
  test('screens that show together share one load of the user', async () => {
    const screens = [await open(), await open({ required: false })];
    for (const { result } of screens) {
      await waitFor(() => expect(result.current).toMatchObject({ isTutee: true, isTutor: false }));
    }
    expect(init).toHaveBeenCalledTimes(1);
    expect(resetTo).not.toHaveBeenCalled();
    // The shared load must also have let go of the loading sign.
    expect(AppLoading.isBusy).toBe(false);
  });

  // Options that don't mention `required` count as not required, whereas no options at all count
  // as required.
  test.each([
    [undefined, 1],
    [{ required: true }, 1],
    [{ required: false }, 0],
    [{ needFetch: true }, 0],
  ])('without a session, a screen with %j goes to the login %i times', async (options, times) => {
    await UserService.deleteUser();
    await open(...(options ? [options] : []));
    // Waits for a device read of its own, so that the hook has had its answer by the time the
    // calls are counted. Otherwise a count of 0 would prove little.
    await act(() => UserService.getLoginUser());
    expect(resetTo).toHaveBeenCalledTimes(times);
    expect(init).not.toHaveBeenCalled();
  });

  test('a device that answers late still holds the session', async () => {
    // Fails once; the next read reaches the real record.
    jest.spyOn(UserService, 'getLoginUser').mockRejectedValueOnce(new Error('no answer'));
    const { result } = await open();
    await waitFor(() => expect(result.current.user).toMatchObject({ id: '7' }));
    expect(resetTo).not.toHaveBeenCalled();
  });

  test('a device that tells of a member only at the login leads on from there', async () => {
    jest.useFakeTimers();
    // Keeps failing until the test replaces the answer below, so the start gives up and shows the
    // login.
    const read = jest.spyOn(UserService, 'getLoginUser').mockRejectedValue(new Error('no answer'));
    await open();
    await act(() => jest.advanceTimersByTimeAsync(0));
    expect(resetTo).toHaveBeenLastCalledWith('LoginByPhonePage');
    // Going to the login for want of an answer is no logout, so the push token stays.
    expect(deleteToken).not.toHaveBeenCalled();

    // Reports the login page as the open one, since a member who is found late is led on from
    // there.
    const atLogin = [
      jest.spyOn(navigationRef, 'isReady').mockReturnValue(true),
      jest
        .spyOn(navigationRef, 'getCurrentRoute')
        .mockReturnValue({ key: '', name: 'LoginByPhonePage' }),
    ];
    read.mockResolvedValue({ id: '7', nickname: '벨모', userRole: 'tutee' } as never);
    await act(() => jest.advanceTimersByTimeAsync(5000));
    expect(store.get(LoginUserIDState)).toBe('7');
    expect(resetTo).toHaveBeenLastCalledWith('MainPage');
    jest.useRealTimers();
    // clearAllMocks forgets calls but keeps implementations, so these would reach into the next
    // tests.
    [read, ...atLogin].forEach((spy) => spy.mockRestore());
  });

  test('the session keeps its own id, whatever the server calls the user', async () => {
    answerWith({ id: 'other', nickname: '새 이름' });
    const { result } = await openSignedIn();
    expect(result.current.user?.id).toBe('7');
    // The user shows on the screen before the device record is written, hence the wait.
    await waitFor(async () =>
      expect(await UserService.getLoginUser()).toMatchObject({ id: '7', nickname: '새 이름' }),
    );
  });
});

describe('loading again', () => {
  test('only screens that ask for it load a user who is there', async () => {
    await openSignedIn();
    await open();
    expect(init).toHaveBeenCalledTimes(1);
    await open({ needFetch: true });
    // The user was loaded a moment ago, so even a screen that asks for a fetch doesn't load again.
    expect(init).toHaveBeenCalledTimes(1);
    raise.mockClear();
    // Moves the clock on by a minute, after which the loaded user counts as old.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
    await open({ needFetch: true });
    clock.mockRestore();
    expect(init).toHaveBeenCalledTimes(2);
    // A reload behind a user who is already shown must not bring up the loading sign.
    expect(raise).not.toHaveBeenCalled();
  });

  test.each<[string, InitResult]>([
    ['fails', { isSuccess: false }],
    // Some servers write an empty record as a list.
    ['brings an empty user', { isSuccess: true, user: [] as never }],
  ])('a start that %s says so until a later load succeeds', async (_, answer) => {
    // Holds for the first load alone; the refetch below gets the good answer from beforeEach.
    init.mockResolvedValueOnce(answer);
    const { result } = await open();
    await waitFor(() => expect(store.get(UserFailureState)).toBeDefined());
    // Screens that open meanwhile leave it to the page that tells of the failure.
    await open();
    expect(init).toHaveBeenCalledTimes(1);
    await act(() => result.current.refetch());
    expect(result.current.user?.nickname).toBe('벨모');
    expect(store.get(UserFailureState)).toBeUndefined();
  });

  test('a failure leaves a user who is there', async () => {
    const { result } = await openSignedIn();
    init.mockResolvedValueOnce({ isSuccess: false });
    await act(() => result.current.refetch());
    expect(result.current.user?.nickname).toBe('벨모');
    expect(store.get(UserFailureState)).toBeUndefined();
  });
});

describe('a load that ends late', () => {
  test('is dropped after a logout', async () => {
    // Must be in place before the screen opens, because opening it starts the load.
    const answer = answerLater();
    const { result } = await open();
    await waitFor(() => expect(init).toHaveBeenCalledTimes(1));
    await act(() => result.current.logout());
    // The second argument of Init is the abort signal of the load.
    expect(init.mock.calls[0]![1]?.aborted).toBe(true);
    // The fake server ignores the signal and answers all the same, so the session itself has to
    // turn the answer away.
    await answer({ isSuccess: true, user: { id: '7' } });
    expect(store.get(LoginUserState)).toBeUndefined();
    expect(await UserService.getLoginUser()).toBeUndefined();
  });

  test('is dropped after a change of account', async () => {
    const answer = answerLater();
    const { result } = await open();
    await waitFor(() => expect(init).toHaveBeenCalledTimes(1));
    // Set before the id changes, because the change starts the load of account 8.
    answerWith({ nickname: '새 계정' });
    await act(async () => store.set(LoginUserIDState, '8'));
    await answer({ isSuccess: true, user: { id: '7', nickname: '옛 계정' } });
    // Compares the whole user, so a field left from account 7 would fail here.
    expect(result.current.user).toEqual({ id: '8', nickname: '새 계정' });
    expect(result.current.isFetching).toBe(false);
  });

  test('a device record that was read before a logout signs nobody in', async () => {
    // Read before the spy is set, to have a real record to hand over late.
    const record = await UserService.getLoginUser();
    let answer!: (user: typeof record) => void;
    jest
      .spyOn(UserService, 'getLoginUser')
      .mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));
    const { result } = await open();
    // Gives the logout a session to end while the device read is still open.
    await act(async () => store.set(LoginUserIDState, '7'));
    await act(async () => {
      // The logout begins first and the record arrives during it; the order matters, as the record
      // still names member 7.
      const end = result.current.logout();
      answer(record);
      await end;
    });
    expect(store.get(LoginUserIDState)).toBeUndefined();
  });
});

describe('another account', () => {
  const call = { name: 'review' };
  test('finds nothing of the one before it but the signup', async () => {
    await openSignedIn();
    store.set(CTAState, [call]);
    // This is the account to come, so it has to outlive the change that empties the rest.
    store.set(SignupAccountState, { id: '8' });
    queryClient.setQueryData(['my_learning_content_cash'], 500);
    await act(async () => store.set(LoginUserIDState, '8'));
    expect(store.get(CTAState)).toBeUndefined();
    expect(queryClient.getQueryData(['my_learning_content_cash'])).toBeUndefined();
    expect(store.get(SignupAccountState)).toEqual({ id: '8' });
  });

  test('the same account keeps its lists', async () => {
    await openSignedIn();
    store.set(CTAState, [call]);
    // The id is a number here and text on the device. Both mean the same member, so nothing is
    // emptied.
    await act(async () => store.set(LoginUserIDState, 7));
    expect(store.get(CTAState)).toEqual([call]);
  });
});

describe('saving', () => {
  test('changes the user here and on the device', async () => {
    await UserService.saveUser('7', { nickname: '벨모', userRole: 'tutee', fcmToken: 'token' });
    const { result } = await openSignedIn();
    const { user, save } = result.current;
    // The foreign id must be ignored, as must one that the server sends.
    await act(() => save({ ...user, id: 'other', isAuth: true }));
    expect(result.current.user).toMatchObject({ id: '7', isAuth: true });
    // isAuth lives in memory alone: toEqual would fail on it here. An undefined field equals a
    // missing one, so the token saved above must be gone.
    expect(await UserService.getLoginUser()).toEqual({
      id: '7',
      nickname: '벨모',
      userRole: 'tutee',
      primaryProfileImageUrl: undefined,
      fcmToken: undefined,
    });
  });

  test('after a logout signs nobody in', async () => {
    const { result } = await openSignedIn();
    // The functions are taken before the logout, like those a screen still holds when its save
    // comes late.
    const { user, save, logout } = result.current;
    await act(() => logout());
    await act(() => save({ ...user, isAuth: true }));
    expect(store.get(LoginUserState)).toBeUndefined();
    expect(await UserService.getLoginUser()).toBeUndefined();
  });
});

describe('a logout', () => {
  test('leaves nothing of the member, and keeps what belongs to the app', async () => {
    const { result } = await openSignedIn();
    // This atom belongs to the member and must be emptied, unlike TutorCount, which belongs to the
    // app.
    store.set(CTAState, []);
    store.set(TutorCount, '3만');
    queryClient.setQueryData(['any'], 1);
    await SearchFilterService.saveLessonSearchFilter(7, { gender: 'F' });
    await SearchFilterService.saveRequestSearchFilter(7, { gender: 'F' });
    // Listed in the order in which each must first be called: the device is cleared before the
    // login page opens.
    const steps = [jest.spyOn(UserService, 'deleteUser'), deleteFile, resetTo];
    await act(() => result.current.logout());

    expect(result.current.user).toBeUndefined();
    expect(store.get(CTAState)).toBeUndefined();
    expect(store.get(TutorCount)).toBe('3만');
    expect(queryClient.getQueryCache().getAll()).toEqual([]);
    expect(await filterFiles.tutors.find(7)).toBeUndefined();
    expect(await filterFiles.requests.find(7)).toBeUndefined();
    expect(deleteToken).toHaveBeenCalled();
    expect(setBadge).toHaveBeenLastCalledWith(0);
    // Jest numbers calls across its mocks, so the first calls of different spies can be compared.
    // The list must already be in rising order.
    const order = steps.map((step) => step.mock.invocationCallOrder[0]!);
    expect(order).toEqual([...order].sort((a, b) => a - b));
    expect(resetTo).toHaveBeenCalledWith('LoginByPhonePage', undefined);
  });

  test.each([
    ['black', '욕설', { blackReason: '욕설' }],
    ['under_14', undefined, { showUnderAgePopup: true }],
  ])('for the reason %s tells the login page', async (reason, blackReason, params) => {
    const { result } = await openSignedIn();
    await act(() => result.current.logout(reason, blackReason));
    expect(resetTo).toHaveBeenCalledWith('LoginByPhonePage', params);
  });

  test('runs all its steps, whatever fails', async () => {
    const { result } = await openSignedIn();
    // With deleteUser failing, the logout falls back on deleting the user's whole file.
    jest.spyOn(UserService, 'deleteUser').mockRejectedValueOnce(new Error('disk'));
    // The file of the user goes, that of a filter stays.
    deleteFile.mockImplementationOnce(reallyDelete).mockRejectedValueOnce(new Error());
    deleteToken.mockRejectedValueOnce(new Error('offline'));
    await act(() => result.current.logout());
    expect(await UserService.getLoginUser()).toBeUndefined();
    expect(resetTo).toHaveBeenCalledTimes(1);

    // The failed deletion of the token waits for the app to come to the front, and is then tried a
    // second time.
    bringToFront();
    expect(deleteToken).toHaveBeenCalledTimes(2);
  });

  test('follows when the server still knows no such member after a while', async () => {
    // Refuses each call from now on, not just the first.
    init.mockResolvedValue({ isSuccess: false, isRefused: true });
    const { result } = await open();
    await waitFor(() => expect(store.get(UserFailureState)).toBeDefined());
    await act(() => result.current.refetch());
    // Two refusals in quick succession are not enough to sign the member out; the record is still
    // there.
    expect(await UserService.getLoginUser()).toBeDefined();
    // Real time has to pass before the refusal is believed, longer than waitFor waits by default.
    await waitFor(() => expect(resetTo).toHaveBeenCalledWith('LoginByPhonePage', undefined), {
      timeout: 10_000,
    });
    expect(await UserService.getLoginUser()).toBeUndefined();
  });

  test('does not follow when only one answer was a refusal', async () => {
    // A single refusal; the refetch gets the good answer, which clears the suspicion.
    init.mockResolvedValueOnce({ isSuccess: false, isRefused: true });
    const { result } = await open();
    await waitFor(() => expect(store.get(UserFailureState)).toBeDefined());
    await act(() => result.current.refetch());
    expect(result.current.user?.nickname).toBe('벨모');
    expect(resetTo).not.toHaveBeenCalled();
  });

  test('follows when the server calls the account suspended', async () => {
    // The load itself succeeds here; it is the content of the answer that ends the session.
    answerWith({ isBlack: true, blackReason: '욕설' });
    await open();
    await waitFor(() =>
      expect(resetTo).toHaveBeenCalledWith('LoginByPhonePage', { blackReason: '욕설' }),
    );
    expect(store.get(LoginUserState)).toBeUndefined();
    expect(await UserService.getLoginUser()).toBeUndefined();
  });
});
