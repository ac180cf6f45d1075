import type { LessonMatching } from '@/records/matching';
import type { LessonOffer, LessonOfferSubmission, SavedOfferText } from '@/records/offer';
import { checkCanWriteReview } from '@/rules/review';
import type { Id } from '@/utils/ids';

import { callerFindsOut, serverApi, type ServiceResult } from './serverApi';

type MatchingReply = ServiceResult<{ matching: LessonMatching }>;

const api = serverApi('LessonServer');

/** The server may leave it to the app to decide whether the deal can be reviewed. */
function withReviewFlag(reply: MatchingReply): MatchingReply {
  const { matching } = reply;
  if (!matching || matching.canWriteReview !== undefined) return reply;
  const canWriteReview = checkCanWriteReview(matching, matching.offer?.review);
  return { ...reply, matching: { ...matching, canWriteReview } };
}

export const LessonOfferApiService = {
  SendOffer: (offer: LessonOfferSubmission) =>
    api.post('/api/lesson/offer', { body: { offer }, ...callerFindsOut }),

  GetList: (query: object, signal?: AbortSignal) =>
    api.get<{ offers: LessonOffer[] }>('/api/lesson/offer', { query, signal }),

  GetBookmarks: (userId: Id, signal?: AbortSignal) =>
    api.get<{ recentOffers: SavedOfferText[]; bookmarkedOffers: SavedOfferText[] }>(
      '/api/lesson/offer/bookmark',
      { query: { userId }, signal },
    ),

  AddBookmark: (id: Id, title?: string) =>
    api.post('/api/lesson/offer/bookmark', {
      query: { id },
      body: { title },
      needUsingAlertOrSystemMessage: true,
    }),

  RemoveBookmark: (id: Id) =>
    api.delete('/api/lesson/offer/bookmark', {
      query: { id },
      needUsingAlertOrSystemMessage: true,
    }),

  GetMatching: async (
    { offerId, matchingKey, userId }: { offerId?: Id; matchingKey?: Id; userId?: Id },
    needLoading?: boolean,
    signal?: AbortSignal,
  ): Promise<MatchingReply> =>
    withReviewFlag(
      await api.get('/api/lesson/matching', {
        query: { offerId, matchingKey, userId },
        needLoading,
        signal,
      }),
    ),

  AddMatching: async (body: {
    userId: Id;
    offerId: Id;
    /** The whole record; null takes back what the server holds. */
    history: { [Fact in keyof LessonMatching]: LessonMatching[Fact] | null };
  }): Promise<MatchingReply> => withReviewFlag(await api.post('/api/lesson/matching', { body })),

  CancelMatching: ({ offerId }: { offerId: Id }): Promise<MatchingReply> =>
    api.delete('/api/lesson/matching', { query: { offerId } }),

  ProgressAnswer: (query: { userId: Id; offerId: Id; answerCode: string; comment?: string }) =>
    api.post('/api/lesson/offer/progress', { query, needUsingAlertOrSystemMessage: true }),
};
