/*
 * Follows an offer from sending through bookmarks and matching to the progress question, mostly as
 * a change and a read from another call. Several rows work on stage.deal, the offer on request
 * 3011, which is set before each test and so is read only inside the functions.
 */
import { ChatApiService } from '@/services/ChatApiService';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { done, gorae, minji, seojun, stage, text, type Rows } from './rows';

/**
 * Sent with AddMatching and expected back from it, so both sides stay equal when a value here
 * changes.
 */
const history = { firstLessonDate: '2026-01-01', rewardLessonFee: 400_000 };
export const offers: Rows<typeof LessonOfferApiService> = {
  SendOffer: [
    () =>
      LessonOfferApiService.SendOffer({ userId: minji, requestId: '3021', subjectIds: ['301'] }),
    done,
    () => LessonRequestApiService.GetDetail({ requestId: '3021', userId: minji }),
    { item: { offer: { isOffering: true, chatRoomId: text } } },
  ],
  GetList: [
    () => LessonOfferApiService.GetList({ page: 1, userId: minji, isOffering: true }),
    { offers: [{ isConfirmed: true, request: { id: '3011', user: { nickname: '서준맘' } } }] },
    () => LessonOfferApiService.GetList({ page: 2, userId: minji, isOffering: true }),
    { offers: [] },
  ],
  AddBookmark: [
    () => LessonOfferApiService.AddBookmark(stage.deal.id, '퍼즐'),
    done,
    () => LessonOfferApiService.GetBookmarks(minji),
    { bookmarkedOffers: [{ bookmarkTitle: '퍼즐', comment: text, createdAt: text }] },
  ],
  RemoveBookmark: [
    async () => {
      // minji has no bookmarked offers after a reset. Without this step the empty list below would
      // match even if nothing had been removed.
      await LessonOfferApiService.AddBookmark(stage.deal.id, '퍼즐');
      return LessonOfferApiService.RemoveBookmark(stage.deal.id);
    },
    done,
    () => LessonOfferApiService.GetBookmarks(minji),
    { bookmarkedOffers: [] },
  ],
  GetMatching: [
    () => LessonOfferApiService.GetMatching({ matchingKey: 5301, userId: seojun }),
    { matching: { key: 5301, canWriteReview: true, review: { userId: seojun } } },
  ],
  AddMatching: [
    () => LessonOfferApiService.AddMatching({ userId: seojun, offerId: stage.deal.id, history }),
    { matching: { ...history, key: expect.any(Number) } },
    () => LessonOfferApiService.GetMatching({ offerId: stage.deal.id }),
    { matching: history },
  ],
  CancelMatching: [
    () => LessonOfferApiService.CancelMatching({ offerId: stage.deal.id }),
    { matching: { key: 5301 } },
  ],
  ProgressAnswer: [
    async () => {
      // Despite its name this is a request, the first one gorae has with minji; the offer inside
      // it supplies the id. An empty list would throw on the next line.
      const [offer] = (await LessonRequestApiService.GetMyRequestWithTutor(gorae, minji)).requests!;
      const query = { userId: minji, offerId: offer.offer!.id, answerCode: 'progress_ing' };
      return LessonOfferApiService.ProgressAnswer(query);
    },
    { systemMessage: text },
    () => ChatApiService.GetUnreadChatMessage(minji, 'lesson'),
    { lesson: expect.not.arrayContaining([{ lessonOffer: { showProgressPopup: true } }]) },
  ],
};
