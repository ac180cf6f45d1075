/*
 * Checks how edits of a tutor's record are shown, queued, merged and taken back, against a server
 * played by two mocks. ModifyTutor leaves each request open until the test answers it, and
 * GetMyTutor returns whatever `stored` holds at that moment. A test therefore starts a save
 * without awaiting it, lets a tick pass so that the request goes out, and then settles the oldest
 * one. The screen is read from MyLessonTutorDetailState and the requests from the calls of the
 * mock.
 */
import 'fake-indexeddb/auto';

import { waitFor } from '@testing-library/react-native';

import type { LessonTutor } from '@/records/tutor';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import type { ServiceResult } from '@/services/serverApi';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';
import * as toasts from '@/utils/toasts';

import { MyLessonTutorDetailState } from '../atoms/lessons';
import { CTAState, LoginUserIDState, LoginUserState } from '../atoms/session';
import { ResetSessionAtoms } from '../sharedAtom';
import { store } from '../store';
import { ownTutor } from './saveTutor';
import { modifyTutor, saveClassInfo, UnsavedTutorState } from './tutors';

const toast = jest.spyOn(toasts, 'NormalToast').mockImplementation(() => {});
const modify = jest.spyOn(LessonTutorApiService, 'ModifyTutor');
const load = jest.spyOn(LessonTutorApiService, 'GetMyTutor');

/**
 * A timer runs only after the promise callbacks queued by then, so a save gets as far as it can
 * without an answer.
 */
const tick = () => new Promise((resolve) => setTimeout(resolve));
/** What the server has. */
let stored: LessonTutor['classInfo'];
/** The answers that the server still owes, in the order of the requests. */
let owed: ((answer: ServiceResult) => void)[];
/**
 * Settles the oldest open request and lets the save behind it go out. It needs a tick before it:
 * while nothing is owed, `shift` gives undefined and the call throws.
 */
const answer = async (result: ServiceResult) => {
  owed.shift()!(result);
  await tick();
};
const shown = () => store.get(MyLessonTutorDetailState)?.classInfo;
const sent = () => modify.mock.calls.map(([, , changes]) => (changes as LessonTutor).classInfo);

beforeEach(async () => {
  jest.clearAllMocks();
  // The store outlives a single test, so the reset comes first and the session is filled after it.
  store.set(ResetSessionAtoms);
  store.set(LoginUserIDState, '7');
  store.set(LoginUserState, { id: '7', tutors: [{ id: '7', authAtOnce: true }] });
  store.set(MyLessonTutorDetailState, {
    id: '7',
    univAuthStatus: 'accept',
    classInfo: { appeal: '이전', minPayPrice: 30 },
  });
  owed = [];
  // The promise stays open until a test takes its function from `owed`, which makes the time
  // between request and answer visible.
  modify.mockImplementation(
    (_, __, patch: Partial<LessonTutor>) =>
      new Promise((resolve) => {
        owed.push((result) => {
          // The class information is replaced and not merged, as the real request carries it
          // whole: a member left out of a request would be gone from `stored` too.
          if (result.isSuccess) stored = patch.classInfo;
          resolve(result);
        });
      }),
  );
  stored = { appeal: '이전', minPayPrice: 30 };
  // `stored` is read at each call, so a test can change what the server has halfway by assigning
  // it.
  load.mockImplementation(async () => ({
    isSuccess: true,
    tutor: { id: '7', univAuthStatus: 'accept', classInfo: stored },
  }));
});

test('changes show at once and go out one by one, each with what was accepted before', async () => {
  void saveClassInfo({ appeal: '새 어필' });
  void saveClassInfo({ minPayPrice: 50 });
  expect(shown()).toEqual({ appeal: '새 어필', minPayPrice: 50 });
  await tick();
  // Only the first edit is out, and it carries the accepted price of 30, not the 50 that the
  // screen shows already.
  expect(sent()).toEqual([{ appeal: '새 어필', minPayPrice: 30 }]);
  await answer({ isSuccess: true });
  expect(sent()[1]).toEqual({ appeal: '새 어필', minPayPrice: 50 });
  await answer({ isSuccess: true });
  expect(shown()).toEqual({ appeal: '새 어필', minPayPrice: 50 });
  expect(toast).not.toHaveBeenCalled();
});

test('a refused change is told and leaves the screen, the one after it goes out without it', async () => {
  void saveClassInfo({ appeal: '연락처는 010…' });
  void saveClassInfo({ minPayPrice: 50 });
  await tick();
  await answer({ isSuccess: false, systemMessage: '연락처는 쓸 수 없어요.' });
  expect(toast).toHaveBeenLastCalledWith('연락처는 쓸 수 없어요.');
  // Only the refused appeal falls back; the price of 50 still waits for its own answer.
  expect(shown()).toEqual({ appeal: '이전', minPayPrice: 50 });
  expect(sent()[1]).toEqual({ appeal: '이전', minPayPrice: 50 });
  // Without a message from the server the general one is shown, and the price returns to 30.
  await answer({ isSuccess: false });
  expect(toast).toHaveBeenLastCalledWith(API_CALL_NOT_SUCCESS_MESSAGE);
  expect(shown()).toEqual({ appeal: '이전', minPayPrice: 30 });
});

test('a change that waits is not written down by another, nor undone by a load', async () => {
  void saveClassInfo({ appeal: '새 어필' });
  // Both updates spread a record that already shows the waiting appeal. If that were stored as
  // accepted, the refusal below could not bring the old appeal back.
  store.set(MyLessonTutorDetailState, (held) => ({ ...held!, isReview: true }));
  store.set(MyLessonTutorDetailState, (held) => ({ ...held!, ranking: 3 }));
  expect(shown()?.appeal).toBe('새 어필');
  await tick();
  await answer({ isSuccess: false });
  expect(store.get(MyLessonTutorDetailState)).toMatchObject({
    classInfo: { appeal: '이전' },
    isReview: true,
    ranking: 3,
  });
});

test('what waits for an earlier save at a logout is not sent any more', async () => {
  void saveClassInfo({ appeal: '새 어필' });
  void saveClassInfo({ minPayPrice: 50 });
  await tick();
  // The first request is already out and is still answered; the second, queued behind it, must not
  // follow into the ended session.
  store.set(ResetSessionAtoms);
  await answer({ isSuccess: true });
  expect(sent()).toHaveLength(1);
});

test('what another device has written meanwhile stays, and nothing is sent blindly', async () => {
  const opened = shown()!;
  stored = { appeal: '브라우저에서', minPayPrice: 30, payDescription: '주 2회' };
  // Three versions meet here. The price went from 30 to 50 in the form, so 50 wins; the appeal was
  // not written, so the server's stays; an empty payDescription where the opened form had none is
  // no change, so '주 2회' survives.
  void saveClassInfo({ minPayPrice: 50, payDescription: '' }, opened);
  await tick();
  await answer({ isSuccess: true });
  const merged = { appeal: '브라우저에서', minPayPrice: 50, payDescription: '주 2회' };
  expect(sent()).toEqual([merged]);
  expect(shown()).toEqual(merged);

  const [maths, physics, english] = ['1', '2', '3'].map((id) => ({ id, name: id }));
  stored = { subjects: [maths, physics] };
  // English was added here and physics elsewhere, both since the form opened with maths alone.
  // Both stay, the form's own entries first.
  void saveClassInfo({ subjects: [maths, english] }, { subjects: [maths] });
  await tick();
  await answer({ isSuccess: true });
  expect(sent()[1]).toEqual({ subjects: [maths, english, physics] });

  // When the load fails there is nothing to merge with, so no third request goes out and the typed
  // words are kept in UnsavedTutorState.
  load.mockResolvedValueOnce({ isSuccess: false });
  const { isSuccess } = await saveClassInfo({ appeal: '휴대폰에서' });
  expect(isSuccess).toBe(false);
  expect(sent()).toHaveLength(2);
  expect(toast).toHaveBeenCalledTimes(1);
  expect(store.get(UnsavedTutorState)).toMatchObject({ appeal: '휴대폰에서' });
});

test('what was refused while the next form was open goes out with that', async () => {
  void saveClassInfo({ appeal: '새 어필', minPayPrice: 30 }, shown());
  await tick();
  // It shows the change that is on its way.
  const opened = shown()!;
  await answer({ isSuccess: false });
  // The appeal equals the one in `opened`, so a comparison alone would leave it out. It goes out
  // because UnsavedTutorState still holds it from the refusal.
  void saveClassInfo({ appeal: '새 어필', minPayPrice: 50 }, opened);
  await tick();
  await answer({ isSuccess: true });
  expect(sent()[1]).toEqual({ appeal: '새 어필', minPayPrice: 50 });
});

test('after a cut line the screen shows what the server has', async () => {
  void saveClassInfo({ appeal: '도착했던 어필' });
  await tick();
  // The change reached the server although its answer did not. The missing minPayPrice shows that
  // the screen takes the loaded record and does not merely keep the edit.
  stored = { appeal: '도착했던 어필' };
  await answer({
    isSuccess: false,
    systemMessage: '서버에 연결할 수 없습니다.',
    isUnanswered: true,
  });
  expect(shown()).toEqual({ appeal: '도착했던 어필' });
  // The client has said it.
  expect(toast).not.toHaveBeenCalled();
});

test('without a stored introduction an edit says that it was not saved, until there is one', async () => {
  store.set(MyLessonTutorDetailState, { user: { id: '7' } } as LessonTutor);
  load.mockResolvedValueOnce({ isSuccess: false });
  const { isSuccess } = await saveClassInfo({ appeal: '새 어필' });
  expect(isSuccess).toBe(false);
  expect(toast).toHaveBeenCalledTimes(1);
  expect(modify).not.toHaveBeenCalled();

  // Now a load succeeds, and the price that the edit never mentions goes out with it.
  stored = { minPayPrice: 30 };
  void saveClassInfo({ appeal: '새 어필' });
  await tick();
  expect(shown()).toEqual({ appeal: '새 어필', minPayPrice: 30 });
  await answer({ isSuccess: true });
  expect(sent()).toEqual([{ appeal: '새 어필', minPayPrice: 30 }]);
});

test('another university ends the authentication, in the session and on the home tab', async () => {
  store.set(CTAState, [{ name: 'user_auth_completed' }, { name: 'other' }]);
  const univInfo = { id: 1, name: '벨모대학교' };
  const saved = modifyTutor(ownTutor(), { univInfo });
  // The record loses its status at once, while the session waits for the server to accept the
  // change.
  expect(store.get(MyLessonTutorDetailState)?.univAuthStatus).toBeUndefined();
  expect(store.get(LoginUserState)?.tutors?.[0]?.authAtOnce).toBe(true);
  await tick();
  await answer({ isSuccess: true });
  await saved;
  // modifyTutor does not await the change of the session, so that may come after `saved` has
  // settled.
  await waitFor(() =>
    expect(store.get(LoginUserState)?.tutors?.[0]).toMatchObject({ univInfo, authAtOnce: false }),
  );
  expect(store.get(CTAState)?.map(({ name }) => name)).toEqual([
    'user_auth_not_completed',
    'other',
  ]);
});
