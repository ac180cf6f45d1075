/*
 * Handles safe payment for an offer: consent to it, the change to direct payment, the matching
 * made by the parent, and the first request for classes with its answer. Each call names the offer
 * in the address and the member in the query, and spreads callerTells. requestClassPayment sends
 * the classes through toClass, which gives each the same shape; the request is then read and
 * answered at the /class/payment address below it.
 */
import type { ChatRoom } from '@/records/chat';
import type { EscrowClass, EscrowTransaction } from '@/records/escrow';
import type { LessonMatching } from '@/records/matching';
import type { Id } from '@/utils/ids';

import { path } from './query';
import { serverApi } from './serverApi';

const api = serverApi('EscrowServer');

/** The caller shows what the server says of a refusal. */
const callerTells = { needUsingAlertOrSystemMessage: true };

interface OfOffer {
  userId: Id;
  offerId: Id;
}

/** A class as the tutor's first request names it. */
export interface RequestedClass extends Pick<EscrowClass, 'lessonType' | 'subjects' | 'plan'> {
  /**
   * Sent for a 'short_term' class and left undefined for any other kind.
   */
  shortAgree?: boolean;
  /**
   * Sent for a 'demo_class' and left undefined for any other kind, so a value left over from an
   * earlier choice in a form does no harm.
   */
  demoAgree?: boolean;
}

/** The agreements travel only with the kind of lesson that they are about. */
const toClass = ({ lessonType, subjects, plan, shortAgree, demoAgree }: RequestedClass) => ({
  lessonType,
  subjects,
  shortAgree: lessonType === 'short_term' ? shortAgree : undefined,
  demoAgree: lessonType === 'demo_class' ? demoAgree : undefined,
  plan: {
    firstLessonDate: plan?.firstLessonDate ?? '',
    totalSessionCount: plan?.totalSessionCount ?? 0,
    lessonFee: plan?.lessonFee ?? 0,
  },
});

/** Safe payment around a consultation, before and beside its classes. */
export const EscrowLessonOfferApiService = {
  // The choice is in the address, agree or disagree, so neither call has a body.
  agreeLessonOffer: ({ userId, offerId }: OfOffer) =>
    api.patch(path`/api/lesson/offer/${offerId}/escrow/agree`, {
      query: { userId },
      ...callerTells,
    }),

  disagreeLessonOffer: ({ userId, offerId }: OfOffer) =>
    api.patch(path`/api/lesson/offer/${offerId}/escrow/disagree`, {
      query: { userId },
      ...callerTells,
    }),

  // The reply holds a chat room and whether it is new, so the caller can tell an existing
  // conversation from one just made.
  changeRequestToDirectPayment: ({ userId, offerId }: OfOffer) =>
    api.patch<{ room: ChatRoom; isNewRoom: boolean }>(
      path`/api/lesson/offer/${offerId}/escrow/to-direct`,
      { query: { userId }, ...callerTells },
    ),

  // Date and fee are taken out one by one, as a larger matching object would pass the type check
  // and otherwise be sent whole.
  addEscrowClassByParent: ({
    userId,
    offerId,
    matching: { firstLessonDate, lessonFee },
  }: OfOffer & { matching: Pick<LessonMatching, 'firstLessonDate' | 'lessonFee'> }) =>
    api.post(path`/api/lesson/offer/${offerId}/matching/escrow`, {
      query: { userId },
      body: { matching: { firstLessonDate, lessonFee } },
      ...callerTells,
    }),

  // Undoes addEscrowClassByParent: the same address with DELETE.
  cancelEscrowMatching: ({ userId, offerId }: OfOffer) =>
    api.delete(path`/api/lesson/offer/${offerId}/matching/escrow`, {
      query: { userId },
      ...callerTells,
    }),

  // Each class is rebuilt by toClass. A 'short_term' class without a plan, with both agreements
  // true, goes out with shortAgree true, demoAgree undefined and a plan of '', 0 and 0. The
  // defaults use `??`, so a fee of 0 that was entered stays as it is.
  requestClassPayment: ({ userId, offerId, classes }: OfOffer & { classes: RequestedClass[] }) =>
    api.post<{ transaction: EscrowTransaction }>(path`/api/lesson/offer/${offerId}/class`, {
      query: { userId },
      body: { classes: classes.map(toClass) },
      ...callerTells,
    }),

  /** None accepted: the whole request is refused. */
  respondToInitialEscrowPaymentRequest: ({
    userId,
    offerId,
    acceptedClassIds,
  }: OfOffer & { acceptedClassIds: Id[] }) =>
    api.post<{ transaction: EscrowTransaction }>(path`/api/lesson/offer/${offerId}/class/payment`, {
      query: { userId },
      body: { acceptedClassIds },
      ...callerTells,
    }),

  // Reads at the address to which respondToInitialEscrowPaymentRequest posts; the offer is enough
  // to find the request, with no transaction id.
  getEscrowInitialPaymentRequestInfo: ({ userId, offerId }: OfOffer, signal?: AbortSignal) =>
    api.get<{ transaction: EscrowTransaction }>(path`/api/lesson/offer/${offerId}/class/payment`, {
      query: { userId },
      signal,
      ...callerTells,
    }),
};
