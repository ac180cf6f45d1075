/*
 * Tests how the push token of a member reaches the server and how a logout stops that. Variables
 * stand in for the push service and the device record, and the calls of UpdateFcmToken show what
 * was sent. Fake timers run through the pauses between tries. The module under test keeps its
 * memory from one test to the next, so signIn first drops what is still going on.
 */
import { messaging } from '@/platform/push';
import { StartApiService } from '@/services/StartApiService';
import { type DeviceUser, UserService } from '@/storage/UserService';

import { LoginUserIDState } from '../atoms/session';
import { store } from '../store';
import { dropPushToken, tellPushToken } from './pushToken';

const HOUR = 3_600_000;
const send = jest.spyOn(StartApiService, 'UpdateFcmToken');
const getToken = jest.spyOn(messaging, 'getToken');
const deleteToken = jest.spyOn(messaging, 'deleteToken');

/** What the push service of the phone holds, and what the phone keeps. */
let token = '';
/**
 * Not set back between tests, so a newly made token differs from those that pushToken may still
 * remember.
 */
let made = 0;
let kept: Partial<DeviceUser> = {};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(UserService, 'getLoginUser').mockImplementation(async () => kept as DeviceUser);
  jest.spyOn(UserService, 'updateUser').mockImplementation(async (fields) => {
    kept = { ...kept, ...fields };
  });
  // Hands out the same token until it is deleted, then makes the next one.
  getToken.mockImplementation(async () => (token ||= `token ${++made}`));
  deleteToken.mockImplementation(async () => void (token = ''));
  send.mockResolvedValue({ isSuccess: true });
  signIn(7);
});
afterEach(() => jest.useRealTimers());

function signIn(id: number) {
  dropPushToken();
  kept = {};
  store.set(LoginUserIDState, id);
}

const letPass = (time: number) => jest.advanceTimersByTimeAsync(time);

test('a token goes out until the server has taken it, and again once it was renewed', async () => {
  // An iPhone has none before its system has answered.
  getToken.mockRejectedValueOnce(new Error('unregistered'));
  // The tries come after 0, 5, 15 and 35 seconds: the first gets no token, two are refused, and
  // the last is taken. That makes three sends.
  send.mockResolvedValueOnce({ isSuccess: false }).mockResolvedValueOnce({ isSuccess: false });
  void tellPushToken();
  void tellPushToken();
  await letPass(HOUR);
  expect(send.mock.calls).toEqual(Array(3).fill([7, token, undefined]));

  await tellPushToken();
  expect(send).toHaveBeenCalledTimes(3);
  const old = token;
  token = 'renewed';
  await tellPushToken();
  expect(send.mock.calls.slice(3)).toEqual([[7, 'renewed', old]]);
  expect(kept.fcmToken).toBe('renewed');
});

test('a token that the phone has kept goes out once more with each start', async () => {
  // A token in the device record doesn't prove that the server has it, so the first call sends it
  // and the second doesn't.
  token = 'of an earlier start';
  kept = { fcmToken: token };
  await tellPushToken();
  await tellPushToken();
  expect(send.mock.calls).toEqual([[7, token, undefined]]);
});

test('a server that takes none is asked ever more seldom', async () => {
  send.mockResolvedValue({ isSuccess: false });
  void tellPushToken();
  await letPass(HOUR);
  // The pauses double from 5 seconds up to 300, which makes 17 tries in the hour.
  expect(send.mock.calls.length).toBeLessThan(20);
});

test('after a logout nothing goes out, and the next member gets a token of her own', async () => {
  send.mockResolvedValueOnce({ isSuccess: false });
  void tellPushToken();
  await letPass(0);
  const first = token;
  // The old token outlives this logout, so member 8 would share it unless a new one were fetched.
  deleteToken.mockRejectedValueOnce(new Error('offline'));
  store.set(LoginUserIDState, undefined);
  dropPushToken();
  await letPass(HOUR);
  expect(send).toHaveBeenCalledTimes(1);

  store.set(LoginUserIDState, 8);
  await tellPushToken();
  expect(token).not.toBe(first);
  expect(send.mock.calls.slice(1)).toEqual([[8, token, undefined]]);
});
