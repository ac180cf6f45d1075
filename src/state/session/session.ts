import { replaceEqualDeep } from '@tanstack/react-query';
import { atom } from 'jotai';

import { navigationRef, rootNavigation, type RouteName } from '@/platform/navigation';
import { pause } from '@/platform/pause';
import type { LoginUser } from '@/records/user';
import { StartApiService } from '@/services/StartApiService';
import { type DeviceUser, UserService } from '@/storage/UserService';
import { type Id, sameId } from '@/utils/ids';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';
import { NormalToast } from '@/utils/toasts';

import { LoginUserIDState, LoginUserState } from '../atoms/session';
import { store } from '../store';
import { isLoggingOut, logout } from './logout';
import { dropPushToken, tellPushToken } from './pushToken';
import { signupPages } from './signupPages';

/** True while the session user is loading. */
export const IsLoadingUserState = atom(false);

interface UserFailure {
  isOffline?: boolean;
  /** In the words of the server. */
  refusal?: string;
}

/** Why the session has no user, while that is so because the last load failed. */
export const UserFailureState = atom<UserFailure | undefined>(undefined);
store.sub(LoginUserIDState, () => store.set(UserFailureState, undefined));

const JUST_NOW = 3000;
let loadedAt = -Infinity;
/** As after a reload of the page that asks for the user each time it shows. */
export const hasJustLoadedUser = () =>
  !!store.get(LoginUserState) && Date.now() - loadedAt < JUST_NOW;

let running: { id: Id; end: Promise<boolean> } | undefined;

const isSessionOf = (id: Id) => sameId(store.get(LoginUserIDState), id);

async function load(id: Id): Promise<boolean> {
  const abort = new AbortController();
  const stopWatching = store.sub(LoginUserIDState, () => {
    if (!isSessionOf(id)) abort.abort();
  });
  const answer = await StartApiService.Init(id, abort.signal);
  const { isSuccess, user, isRefused, isOffline, systemMessage } = answer;
  stopWatching();
  if (!isSessionOf(id)) return false;
  if (isRefused && isRefusedAgain(id)) await endSession(systemMessage);
  else if (!isSuccess || !user?.id)
    tellFailure({ isOffline, refusal: isRefused ? systemMessage : undefined });
  else if (user.isBlack) void logout('black', user.blackReason);
  else return takeUser(id, user);
  return false;
}

const TIME_TO_ASK_AGAIN = 5000;
let refusal: { id: Id; isOld?: boolean } | undefined;

/** Servers under repair refuse in the same way: only a second refusal, some time later, counts. */
function isRefusedAgain(id: Id) {
  if (refusal && sameId(refusal.id, id)) return !!refusal.isOld;
  const first: typeof refusal = { id };
  refusal = first;
  setTimeout(() => {
    if (refusal !== first) return;
    first.isOld = true;
    void loadUser();
  }, TIME_TO_ASK_AGAIN);
  return false;
}

function takeUser(id: Id, user: LoginUser) {
  refusal = undefined;
  // Who asked again and heard the same has nothing to draw or to load anew.
  store.set(LoginUserState, (held) => replaceEqualDeep(held, { ...user, id }));
  loadedAt = Date.now();
  store.set(UserFailureState, undefined);
  void UserService.updateUser(user);
  void tellPushToken();
  return true;
}

/** The server serves this member no longer, as after a withdrawal on another phone. */
async function endSession(reason = '다시 로그인해 주세요.') {
  refusal = undefined;
  await logout();
  NormalToast(reason, 0);
}

/** Without a user there is nothing to show, and a page says so for as long as that lasts. */
function tellFailure(failure: UserFailure) {
  if (store.get(LoginUserState)) NormalToast(API_CALL_NOT_SUCCESS_MESSAGE);
  else store.set(UserFailureState, failure);
}

/** Loads the session user, and tells whether one has come. All who ask while a load runs share it. */
export function loadUser(): Promise<boolean> {
  const id = store.get(LoginUserIDState);
  if (id === undefined) return Promise.resolve(false);
  if (running && sameId(running.id, id)) return running.end;

  const started = { id, end: Promise.resolve(false) };
  started.end = load(id).finally(() => {
    if (running !== started) return;
    running = undefined;
    store.set(IsLoadingUserState, false);
  });
  running = started;
  store.set(IsLoadingUserState, true);
  return started.end;
}

const currentPage = () =>
  navigationRef.isReady() ? (navigationRef.getCurrentRoute()?.name as RouteName) : undefined;
const isAtLogin = () => currentPage() === 'LoginByPhonePage';
const isSigningUp = () => signupPages.includes(currentPage()!);

/** An overloaded device answers late. One that has told nothing at all in the end gives no answer. */
async function readDevice(tries = 3): Promise<{ user?: DeviceUser } | undefined> {
  try {
    return { user: await UserService.getLoginUser() };
  } catch (error) {
    console.log('session', error);
    return tries > 1 ? readDevice(tries - 1) : undefined;
  }
}

let isAskingLater = false;

/** Nobody waits at the login for a silent device, but it may still tell of a member there. */
async function askDeviceLater() {
  if (isAskingLater) return;
  isAskingLater = true;
  await pause(TIME_TO_ASK_AGAIN);
  isAskingLater = false;
  if (store.get(LoginUserIDState) !== undefined) return;
  // Who makes a new account meanwhile is to get that one.
  if (isSigningUp() && !isAtLogin()) void askDeviceLater();
  else await restoreSession();
}

let isTokenChecked = false;

/** Takes up the session that the device holds, or sends a visitor to the login page. */
export async function restoreSession(required?: boolean): Promise<void> {
  const answer = await readDevice();
  if (store.get(LoginUserIDState) !== undefined || isLoggingOut()) return;
  if (answer?.user?.id) {
    store.set(LoginUserIDState, answer.user.id);
    // Shown by a reload, or by a device that has told so late.
    if (isAtLogin()) rootNavigation.resetTo('MainPage');
    return;
  }
  if (!answer) void askDeviceLater();
  else if (!isTokenChecked) {
    isTokenChecked = true;
    dropPushToken();
  }
  if (required && !isSigningUp()) rootNavigation.resetTo('LoginByPhonePage');
}

type SavedUser = Partial<LoginUser> & { primaryProfileImageUrl?: string; fcmToken?: string };

/** Puts a changed record in the place of the session user, in the app and on the device. */
export async function saveUser(record: SavedUser): Promise<void> {
  const id = store.get(LoginUserIDState);
  if (id === undefined) return;
  // The server has the change already, so it counts even where the device cannot keep it.
  await UserService.keepUser(id, record);
  if (isSessionOf(id)) store.set(LoginUserState, { ...record, id });
}
