/*
 * Runs the offer changes against the store and the record homes, then reads back what they left in
 * the history list, the offer, the deals and the pending calls. Each test begins with offer 7
 * holding the completed trial, deal 1, which is also put on its own among the matchings. The
 * history list is not filled beforehand, so a test that needs rows sets them itself.
 */
import type { LessonMatching } from '@/records/matching';
import { LessonMatchingHistoryListState } from '@/state/atoms/lessons';
import { CTAState } from '@/state/atoms/session';
import { matchings, offers } from '@/state/records';
import { ResetSessionAtoms } from '@/state/sharedAtom';
import { store } from '@/state/store';

import { dealDecisionSaved, dealDecisionWithdrawn, registrationChanged } from './offers';

const trial: LessonMatching = { key: 1, lessonType: 'demo_class', completedAt: '2027-01-01' };
/**
 * demoClassKey points at the trial's key, and through it dealChanged finds the record on which to
 * write changedNormalKey 2.
 */
const follower: LessonMatching = { key: 2, demoClassKey: 1, rewardLessonFee: 400_000 };
const keys = () => store.get(LessonMatchingHistoryListState)?.map(({ key }) => key);

beforeEach(() => {
  store.set(ResetSessionAtoms);
  offers.put({ id: 7, matching: trial, matchingState: 'matching_complete' });
  matchings.put(trial);
});

test('what follows a trial comes first in the list, and the trial knows of it', () => {
  store.set(LessonMatchingHistoryListState, [{ key: 9 }, trial]);
  expect(dealDecisionSaved(7, follower)).toBe('matching_tutee');
  expect(keys()).toEqual([2, 9, 1]);
  expect(matchings.get(1)?.changedNormalKey).toBe(2);
  expect(offers.get(7)).toMatchObject({ matching: follower, matchingState: 'matching_tutee' });
});

// The told trial already names deal 2 in changedNormalKey, so dealChanged doesn't count it as the
// latest and leaves the offer alone. The returned state is still that of the trial, and differs
// from the one the offer keeps.
test('what is told of a trial later leaves the offer with the lessons after it', () => {
  dealDecisionSaved(7, follower);
  const claimed = { ...trial, changedNormalKey: 2, rewardLessonFee: 50_000 };
  expect(dealDecisionSaved(7, claimed)).toBe('matching_complete');
  expect(matchings.get(1)).toMatchObject(claimed);
  expect(offers.get(7)).toMatchObject({ matching: follower, matchingState: 'matching_tutee' });
});

test('a deal that is told again stands in the list once', () => {
  // The stored key is a string and the told one a number; sameId has to match them, or deal 2
  // would stand in the list twice.
  store.set(LessonMatchingHistoryListState, [{ key: 9 }, { key: '2' }]);
  dealDecisionSaved(7, follower);
  expect(keys()).toEqual([2, 9]);
});

test('a decision answers the calls of its own offer alone', () => {
  const call = (offerId: number, name = 'lesson_matching_tutor_first') => ({
    name,
    data: { offerId },
  });
  // A call goes only if both its offer and its name fit. The second belongs to offer 8, and the
  // third has a name that dealDecisionSaved doesn't pass on, so both stay.
  store.set(CTAState, [call(7), call(8), call(7, 'lesson_request_not_registered')]);
  dealDecisionSaved(7, follower);
  expect(store.get(CTAState)).toEqual([call(8), call(7, 'lesson_request_not_registered')]);
});

test('a decision that is taken back leaves the list, and the offer with what remains', () => {
  store.set(LessonMatchingHistoryListState, [follower, trial]);
  const left = { ...trial, isChangeToNormal: true };
  expect(dealDecisionWithdrawn(7, 2, left)).toBe('matching_complete');
  expect(keys()).toEqual([1]);
  expect(offers.get(7)?.matching).toMatchObject({ key: 1, lessonType: 'demo_class' });
});

// The empty deal has no key, so no matching is put, and the optional filter leaves the list
// undefined instead of making it an empty one.
test('a list that was never loaded stays so when a decision is taken back', () => {
  expect(dealDecisionWithdrawn(7, 2, {})).toBe('matching_enter');
  expect(keys()).toBeUndefined();
});

// A deal counts as agreed only with both completedAt and rewardLessonFee. The third case lacks the
// fee, so the known row 9 keeps the list as it is. The last has both: the rows of offer 7 go,
// which is row 1, and deal 2 comes on top of row 9, which belongs to offer 8.
test.each<[string, LessonMatching, (number | string)[]]>([
  ['a new deal comes first', { key: 2 }, [2, 9, 1]],
  ['a known deal stays in its place', { key: 9 }, [9, 1]],
  ['a deal that is paid stays, too', { key: 9, completedAt: '2027-01-05' }, [9, 1]],
  [
    'one on which both sides agree stands for their others',
    { key: 2, completedAt: '2027-01-05', rewardLessonFee: 1 },
    [2, 9],
  ],
])('%s', (_name, matching, expected) => {
  store.set(LessonMatchingHistoryListState, [
    { key: 9, offerId: 8 },
    { ...trial, offerId: '7' },
  ]);
  registrationChanged(7, 'savedByTutor', matching);
  expect(keys()).toEqual(expected);
});

test('the tutor has answered once a step is registered', () => {
  offers.change(7, { showProgressPopup: true, chatRoomId: 'r' });
  const call = { name: 'lesson_matching_tutee_first', data: { roomId: 'r' } };
  // The second call has the offer's id as its room id. The offer's chat room is 'r', so that call
  // must stay.
  store.set(CTAState, [call, { ...call, data: { roomId: 7 } }]);
  // The deal carries its own offer here, as a told one may. dealChanged takes it off before
  // storing, so that the offer doesn't end up containing itself.
  registrationChanged(7, 'savedByTutor', { key: 2, offer: offers.get(7) });
  expect(offers.get(7)).toMatchObject({
    matching: { key: 2 },
    matchingState: 'matching_need_finish',
    showProgressPopup: false,
  });
  expect(offers.get(7)?.matching).not.toHaveProperty('offer');
  expect(store.get(CTAState)).toEqual([{ ...call, data: { roomId: 7 } }]);
});
