/*
 * Carries a saved review, or a reply to one, into the records and cached lists that show it.
 * `reviewSaved` stores the review, marks the other side's review of the same offer, then hangs the
 * saved one on the deals, the offer and the class. Last it goes either to the tutor's review lists
 * or to the request, depending on who wrote it.
 */
import type { LessonReview, LessonReviewReply } from '@/records/review';
import { isSameDeal } from '@/rules/review';
import type { LessonReviewList, LessonReviewQuery } from '@/services/LessonReviewApiService';
import { type Id, sameId } from '@/utils/ids';

import { queryClient } from '../queryClient';
import { classes, matchings, offers, requests, reviews } from '../records';

const answered = ({ offer, ...review }: LessonReview): LessonReview => ({
  ...review,
  offer: offer && { ...offer, doneMyReview: true },
});

/** The lists of a tutor's reviews that were loaded show a first review on top. */
function putIntoTutorLists(saved: LessonReview) {
  const tutorId = saved.offer?.tutor?.user?.id;
  // Compared with sameId because the query may hold the id as text, '101' for tutor 101.
  const isOf = (query?: LessonReviewQuery) => sameId(query?.tutorId, tutorId);
  queryClient.setQueriesData<Partial<LessonReviewList>>(
    {
      queryKey: ['lesson_tutor_review'],
      predicate: ({ queryKey }) => isOf(queryKey[1] as LessonReviewQuery),
    },
    (list) => {
      const held = list?.reviews ?? [];
      // A list that already holds the id is returned as it is, so saving an edited review adds no
      // second entry.
      if (!list || held.some(({ id }) => sameId(id, saved.id))) return list;
      return { ...list, reviews: [saved, ...held] };
    },
  );
}

/** The server has accepted a review that the signed-in member wrote or changed. */
export function reviewSaved(review: LessonReview) {
  const saved = answered(review);
  const { offer, userId } = saved;
  const offerId = saved.offerId ?? offer?.id;
  reviews.put(saved);
  // What the other side wrote about the member can be read from now on.
  const others = reviews.find(
    (other) => sameId(other.offerId, offerId) && !sameId(other.id, saved.id),
  );
  for (const { id } of others) reviews.change(id, answered);

  const deals = matchings.find((deal) => isSameDeal(deal, saved));
  for (const { key } of deals) matchings.change(key, { review: saved });
  offers.change(offerId, ({ matching }) => ({
    review: saved,
    matching:
      matching && isSameDeal({ ...matching, offerId }, saved)
        ? { ...matching, review: saved }
        : matching,
  }));
  classes.change(saved.classId, ({ matching }) => ({ matching: { ...matching, review: saved } }));

  // With tutor 101, a review by user 201 goes to the tutor's lists and ends here; one by 101 is
  // added at the end of the request's reviews, if those are loaded and lack its id.
  if (!sameId(offer?.tutor?.user?.id, userId)) return putIntoTutorLists(saved);
  requests.change(offer?.request?.id, ({ reviews: held }) => ({
    reviews: held && !held.some(({ id }) => sameId(id, saved.id)) ? [...held, saved] : held,
  }));
}

export const reviewReplySaved = (reviewId: Id, reply: LessonReviewReply) =>
  reviews.change(reviewId, { reply });

export const reviewReplyRemoved = (reviewId: Id | undefined) =>
  reviews.change(reviewId, { reply: undefined });
