/*
 * Runs followWithdrawal against a mocked server answer and the real offer records. Each case
 * stores an offer that holds deal 2, lets a refusal come in, then looks at the offer's state, the
 * deal left in it and whether a message was shown.
 */
import type { LessonMatching } from '@/records/matching';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { offers } from '@/state/records';
import { Utility } from '@/utils/Utility';

import { followWithdrawal } from './followWithdrawal';

const told: LessonMatching = { key: 2, rewardLessonFee: 400_000 };
const trial: LessonMatching = {
  key: 1,
  lessonType: 'demo_class',
  completedAt: '2027-01-01',
  offer: { id: 7, matchingState: 'matching_complete' },
};

// The columns are the case, what the refusal adds, the deal the server now has, the key left in
// the offer and its state. In the second row the state comes from the trial's own offer.
test.each<[string, object, LessonMatching | undefined, number | undefined, string]>([
  ['is gone', {}, undefined, undefined, 'matching_enter'],
  ['is gone, and its trial stands', {}, trial, 1, 'matching_complete'],
  ['is still there', {}, told, 2, 'matching_need_finish'],
  ['was not told of', { isUnanswered: true }, undefined, 2, 'matching_need_finish'],
])('the offer of a deal that %s', async (_, refusal, matching, key, matchingState) => {
  offers.put({ id: 7, matching: told, matchingState: 'matching_need_finish' });
  jest.spyOn(LessonOfferApiService, 'GetMatching').mockResolvedValue({ isSuccess: true, matching });
  const say = jest.spyOn(Utility, 'NormalToast').mockImplementation(() => 0);
  // Spying again on a method that is already spied on gives back the same spy, so calls from an
  // earlier row would otherwise be counted.
  say.mockClear();
  await followWithdrawal({ isSuccess: false, ...refusal }, 7, 2);
  expect(offers.get(7)).toMatchObject({ matchingState });
  expect(offers.get(7)?.matching?.key).toBe(key);
  expect(say).toHaveBeenCalledTimes(key === 2 ? 0 : 1);
});
