/*
 * Checks where a saved review turns up, which depends on whether its author is the tutor or the
 * requester. The setup puts a request, two deals and an offer into the shared records, and
 * `reviewSaved` is then judged by what those records and the query cache hold.
 */
import type { LessonReview } from '@/records/review';

import { queryClient } from '../queryClient';
import { matchings, offers, requests, reviews } from '../records';
import { reviewSaved } from './reviews';

const TUTOR = 101;
const REQUESTER = 201;
const offer = { id: 7, request: { id: 1 }, tutor: { id: TUTOR, user: { id: TUTOR } } };
const by = (id: number, userId: number): LessonReview => ({ id, userId, offerId: 7, offer });

beforeEach(() => {
  requests.put({ id: 1, user: { id: REQUESTER }, reviews: [by(9, TUTOR)] });
  matchings.put({ key: 5, offerId: 7 });
  // Belongs to another offer and must stay without a review.
  matchings.put({ key: 6, offerId: 8 });
  offers.put({ id: 7, matching: { key: 5 } });
});

test('a review that a tutor writes shows on the request and on the deal', () => {
  reviewSaved({ ...by(10, TUTOR), comment: '성실해요' });
  expect(requests.get(1)?.reviews?.map(({ id }) => id)).toEqual([9, 10]);
  expect(matchings.get(5)?.review?.comment).toBe('성실해요');
  expect(offers.get(7)?.matching?.review?.comment).toBe('성실해요');
  expect(matchings.get(6)?.review).toBeUndefined();

  // The same id again: the request still has two reviews, and the second now shows the new text.
  reviewSaved({ ...by(10, TUTOR), comment: '고쳤어요' });
  expect(requests.get(1)?.reviews?.map(({ comment }) => comment)).toEqual([undefined, '고쳤어요']);
});

test("who reviews the tutor may read the tutor's review, and finds the own one on the tutor's page", () => {
  const key = ['lesson_tutor_review', { tutorId: String(TUTOR) }];
  const other = ['lesson_tutor_review', { tutorId: '102' }];
  for (const list of [key, other]) queryClient.setQueryData(list, { reviews: [by(3, 202)] });

  reviewSaved(by(11, REQUESTER));
  // Review 9 shares offer 7 with the new review but has another id, which is why it gets the mark.
  expect(reviews.get(9)?.offer?.doneMyReview).toBe(true);
  const idsIn = (list: unknown[]) =>
    queryClient.getQueryData<{ reviews: LessonReview[] }>(list)?.reviews.map(({ id }) => id);
  expect(idsIn(key)).toEqual([11, 3]);
  expect(idsIn(other)).toEqual([3]);
});
