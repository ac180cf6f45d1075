/*
 * Checks what saving a review does to the stored records, once for a tutor and once for the
 * requester. `write` logs a member in, stores a request and a deal, opens the form through the
 * hook and returns the reviews stored afterwards. No form is drawn: the mocked navigation calls
 * `onSave` right away.
 */
import { act, renderHook } from '@testing-library/react-native';

import { rootNavigation } from '@/platform/navigation';
import type { LessonReview } from '@/records/review';
import type { LoginUser } from '@/records/user';
import { LoginUserIDState, LoginUserState } from '@/state/atoms';
import { matchings, requests } from '@/state/records';
import { store } from '@/state/store';

import { useReviewForms } from './useReviewForms';

// The guide would stand between the press and the form; here it runs the callback at once. Jest
// lifts this call above the imports, so the hook gets the mock.
jest.mock('@/ui/hooks/reviewGuide', () => ({
  checkShowReviewGuide: (_: unknown, run: () => void) => run(),
}));

/**
 * The offer id is 7 throughout, the same as on the request and the deal, which lets a saved review
 * be matched to them.
 */
const by = (id: number, userId: number): LessonReview => ({
  id,
  userId,
  offer: { id: 7, tutor: { id: userId, user: { id: userId } } },
});
const first = by(9, 101);
const deal = { key: 5, offer: { id: 7 } };

/** The member opens the form and saves it. */
async function write(user: LoginUser, written: LessonReview, answered?: LessonReview) {
  // The login has to be in the store before the hook renders, since the hook reads from it which
  // kind of member is writing.
  store.set(LoginUserIDState, String(user.id));
  store.set(LoginUserState, user);
  requests.put({ id: 1, user: { id: 201 }, offer: { id: 7 }, reviews: [first] });
  matchings.put(deal);
  jest.spyOn(rootNavigation, 'navigate').mockImplementation((_, params) => {
    (params as { onSave?: (review: LessonReview) => void }).onSave?.(written);
  });
  const request = requests.get(1)!;
  const { result } = await renderHook(() => useReviewForms({ request, matchings: [deal] }));
  await act(() => result.current.OpenReviewFormPage(7, undefined, answered));
  // Read from the store again, because `request` was taken before the save.
  return requests.get(1)?.reviews;
}

test('a review that a tutor writes shows on the request and on the deal', async () => {
  // Review 10 is added behind 9 and also lands on the deal with key 5.
  const reviews = await write({ id: 102, userRole: 'tutor' }, by(10, 102));
  expect(reviews?.map(({ id }) => id)).toEqual([9, 10]);
  expect(matchings.get(5)?.review?.id).toBe(10);
});

test("who answers a tutor's review may read it", async () => {
  // Review 11 does not join the list. Its trace is `doneMyReview` on the offer of review 9, the
  // one it answers.
  const reviews = await write({ id: 201, userRole: 'tutee' }, by(11, 201), first);
  expect(reviews).toMatchObject([{ id: 9, offer: { doneMyReview: true } }]);
});
