/*
 * Drives the hook through whole passes of the gate, with the store answer, the script check and
 * the restart replaced by spies. Each test sets the answers first, then opens the hook, and reads
 * the outcome from the hook's result and from the done flag in the shared store. A change of app
 * state is played by setting `mockAppState` and rendering again, since the hook reads it while it
 * renders.
 */
import { act, renderHook } from '@testing-library/react-native';

import { type DownloadProgress, updates } from '@/platform/updates';
import { StartApiService } from '@/services/StartApiService';
import { CodePushDoneState } from '@/state/atoms/session';
import { store } from '@/state/store';

import { useUpdateGate } from './useUpdateGate';

/**
 * Jest lifts the `jest.mock` call above the imports and lets its factory use only outer variables
 * whose names begin with `mock`.
 */
let mockAppState = 'active';
jest.mock('@/platform/appState', () => ({ useAppState: () => mockAppState }));

const minimum = jest.spyOn(StartApiService, 'checkForcedUpdate');
const check = jest.spyOn(updates, 'check');
const restart = jest.spyOn(updates, 'restart').mockResolvedValue();

const answer = (forceUpdate: object | undefined) =>
  minimum.mockResolvedValue({ isSuccess: false, systemMessage: undefined, forceUpdate });

/** An update whose download goes on when the test says so. */
function offerUpdate() {
  // These three are filled only once the hook calls `download`, so a test must await `open()`
  // before it reports, ends or fails.
  let report!: (progress: DownloadProgress) => void;
  let end!: () => void;
  let fail!: (reason: Error) => void;
  const install = jest.fn(async () => {});
  check.mockResolvedValue({
    download: (onProgress) => {
      report = onProgress;
      return new Promise((resolve, reject) => {
        end = () => resolve({ install });
        fail = reject;
      });
    },
  });
  return {
    install,
    report: (receivedBytes: number) => act(async () => report({ totalBytes: 200, receivedBytes })),
    end: () => act(async () => end()),
    fail: () => act(async () => fail(new Error('cut'))),
  };
}

// `clearAllMocks` forgets the calls but keeps the mocked answers, so the answers and the done flag
// have to be set back here or they would leak into the next test.
beforeEach(() => {
  jest.clearAllMocks();
  mockAppState = 'active';
  store.set(CodePushDoneState, undefined);
  answer({ androidVer: 0, iosVer: 0 });
  check.mockResolvedValue(undefined);
});

const open = () => renderHook(() => useUpdateGate());
const isDone = () => store.get(CodePushDoneState);

test('without an update the app goes on', async () => {
  const { result } = await open();
  expect(check).toHaveBeenCalledTimes(1);
  expect([result.current.percent, isDone()]).toEqual([undefined, true]);
});

test('an outdated build is sent to the store and checks nothing else, until it is allowed again', async () => {
  answer({ androidVer: '2', iosVer: 0 });
  const { result, rerender } = await open();
  expect(result.current.needsStore).toBe(true);
  expect(check).not.toHaveBeenCalled();
  expect(isDone()).toBeUndefined();

  answer({ androidVer: 0, iosVer: 0 });
  // The hook asks again only when the app state changes, so the new answer is not seen before a
  // trip to the background and back.
  mockAppState = 'background';
  await rerender({});
  mockAppState = 'active';
  await rerender({});
  expect(result.current.needsStore).toBe(false);
});

test('an answer without versions ends the gate without a script check', async () => {
  answer(undefined);
  await open();
  expect(check).not.toHaveBeenCalled();
  expect(isDone()).toBe(true);
});

test('an update is downloaded, installed and started', async () => {
  const update = offerUpdate();
  const { result } = await open();
  await update.report(75);
  // 75 of 200 bytes are 37.5 percent, rounded down.
  expect(result.current.percent).toBe(37);
  await update.end();
  expect(update.install).toHaveBeenCalled();
  expect(restart).toHaveBeenCalled();
  // After the restart call the gate stays closed, so the old scripts do not show their screens.
  expect(isDone()).toBeUndefined();
});

test('a download that breaks off gives the screens back', async () => {
  const update = offerUpdate();
  const { result } = await open();
  await update.report(75);
  await update.fail();
  expect([result.current.percent, isDone()]).toEqual([undefined, true]);
  expect(restart).not.toHaveBeenCalled();
});

test('each return asks for the store build, but not yet for scripts; the background asks nothing', async () => {
  const { rerender } = await open();
  mockAppState = 'background';
  await rerender({});
  expect(minimum).toHaveBeenCalledTimes(1);
  mockAppState = 'active';
  await rerender({});
  expect(minimum).toHaveBeenCalledTimes(2);
  // The second return falls into the same 50 second window, so `checkScripts` hands back the
  // finished run instead of starting one.
  expect(check).toHaveBeenCalledTimes(1);
});
