/*
 * Lists, saves, removes and reads a member's reviews of learning files. The four calls share one
 * address and are told apart by method and, for the two reads, by whether the query holds a
 * fileId. A review is known by member and file together and has no id of its own here.
 */
import type { LearningContentReview } from '@/records/learningContent';
import type { Id } from '@/utils/ids';

import { callerFindsOut, serverApi } from './serverApi';

interface ReviewOfUser {
  userId: Id;
  fileId: Id;
}

interface WrittenReview extends ReviewOfUser {
  ment: string;
  score: number;
}

const api = serverApi('LearningContentServer');
/**
 * A plain address, not the `path` tag that other services use to build theirs.
 */
const path = '/api/learningcontent/review';

export const LearningContentReviewApiService = {
  // Pages count from 0 by default.
  GetList: ({ userId, page = 0 }: { userId: Id; page?: number }, signal?: AbortSignal) =>
    api.get<{ list: LearningContentReview[] }>(path, { query: { userId, page }, signal }),

  /** Takes the place of what the member wrote about the file before. */
  Save: ({ userId, fileId, ment, score }: WrittenReview) =>
    api.post<{ item: LearningContentReview }>(path, {
      body: { review: { userId, fileId, ment, score } },
      ...callerFindsOut,
    }),

  // Member and file go in the query here, while Save puts them inside `review` in the body.
  Remove: ({ userId, fileId }: ReviewOfUser) =>
    api.delete(path, { query: { fileId, userId }, ...callerFindsOut }),

  // Same address as GetList, but with a fileId, and the reply holds one `item`.
  GetReview: ({ userId, fileId }: ReviewOfUser, signal?: AbortSignal) =>
    api.get<{ item: LearningContentReview }>(path, {
      query: { userId, fileId },
      // Refused, it tells that there is none.
      needUsingAlertOrSystemMessage: true,
      signal,
    }),
};
