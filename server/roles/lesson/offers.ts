/*
 * Runs the consultation between a tutor and the owner of a request, from the first offer to the
 * tutor's answer on how it went. An offer passes the checks in send, then openOffer creates chat
 * room, stored offer, first message and notice in one go. Later calls fetch the stored offer
 * through offerOf and change it in place. Proposals are the comments of sent offers; a bookmark
 * copies one into town.proposals under the id of its offer.
 */
import type { LessonOfferSubmission } from '@/records/offer';
import { matchingStateAfterAnswer } from '@/rules/deal';
import { isOpen } from '@/rules/request';
import { sameId, type Id } from '@/utils/ids';
import { Refusal, tellRefusal, type Call, type Operations } from '../../call';
import { namedSubjects } from '../../codes';
import { stateSeenBy } from '../../deals';
import { pageOf } from '../../page';
import type { Account } from '../../records/account';
import { canResend, type StoredOffer } from '../../records/offer';
import type { StoredRequest } from '../../records/request';
import { openRoom, say, sayDeal } from '../../rooms';
import type { Town } from '../../town';
import { isFullyAuthenticated } from '../../views/account';
import { offerSeenBy } from '../../views/offer';
import { offerBetween, requestSeenBy } from '../../views/request';

/**
 * Refuses an unknown or absent id, so callers need no check of their own.
 */
export function offerOf(town: Town, id: Id | undefined): StoredOffer {
  const offer = town.offers.get(id);
  if (!offer) throw new Refusal('상담 내역을 찾을 수 없어요.');
  return offer;
}

interface Consultation {
  sender: Account;
  tutorId: string;
  request: StoredRequest;
  subjectIds: Id[];
  /**
   * Without a comment the chat opens with a stock greeting, but the offer itself stays without one
   * and is not listed among the proposals.
   */
  comment?: string;
  at?: string;
}

/** Opens the consultation with its chat room and a first message; both sides see it from now on. */
export function openOffer(town: Town, { sender, tutorId, request, ...told }: Consultation) {
  // One time serves room, offer, message and notice, so they agree to the millisecond.
  const createdAt = told.at ?? new Date().toISOString();
  const isTutor = sender.id === tutorId;
  const other = isTutor ? request.userId : tutorId;
  const subjects = namedSubjects(told.subjectIds);
  const id = town.nextId();
  const room = openRoom(town, id, [tutorId, request.userId], createdAt);
  const offer = town.offers.add({
    id,
    requestId: request.id,
    tutorId,
    sentBy: sender.id,
    subjects,
    comment: told.comment,
    paymentMethod: request.paymentMethod,
    chatRoomId: room.id,
    isConfirmed: false,
    tuteeSentAt: isTutor ? undefined : createdAt,
    matchings: [],
    matchingState: isTutor ? 'matching_enter' : 'matching_ing',
    benefit: {},
    createdAt,
  });
  // The card shows what the receiver does not know yet: the tutor when a tutor offers, the request
  // when its owner asks.
  const card = isTutor ? { tutor: { id: tutorId } } : { request: { id: request.id } };
  const text = told.comment ?? '안녕하세요, 과외 상담을 받고 싶어요.';
  // The card carries up to three subjects and the number of those left over: five subjects give
  // three and a count of 2, two subjects give a count of 0.
  const body = {
    lessonOffer: { id, ...card, subjects: subjects.slice(0, 3) },
    subjectsCount: Math.max(0, subjects.length - 3),
  };
  say(town, room, sender.id, text, { data: { ver: 1, body }, sentAt: createdAt });
  town.notify(other, {
    title: isTutor ? '과외 제안' : '과외 상담',
    ment: isTutor
      ? `${sender.nickname} 선생님이 과외를 제안했어요.`
      : `${sender.nickname}님이 과외 상담을 신청했어요.`,
    landing: 'chat_room_list',
    createdAt,
  });
  return offer;
}

/**
 * The checks run before openOffer because nothing here takes back a room or a notice once made.
 */
function send({ town, body }: Call) {
  const written = body<LessonOfferSubmission>('offer');
  const { userId, requestId, tutorId, subjectIds, comment } = written;
  const sender = town.member(userId);
  const request = town.requests.get(requestId);
  if (!request || !isOpen(request)) throw new Refusal('마감된 공고예요.');
  const isTutor = sender.userRole === 'tutor';
  if (isTutor && !isFullyAuthenticated(sender)) throw new Refusal('완전인증이 필요해요.');
  // The owner of a request may ask for its consultations, nobody else on the student side.
  if (!isTutor && !sameId(request.userId, sender.id)) throw new Refusal('내 공고가 아니에요.');
  // A tutor offers for themselves: a tutorId in the body counts just when the other side sends.
  const tutor = town.member(isTutor ? sender.id : tutorId);
  if (!town.tutors.get(tutor.id)) throw new Refusal('선생님 소개서를 찾을 수 없어요.');
  const [a, b] = [tutor.id, request.userId];
  // A block is marked in one direction, from one member to the other, so both directions are
  // asked.
  if (town.hasMark(town.blocks, a, b) || town.hasMark(town.blocks, b, a)) {
    throw new Refusal('상담할 수 없는 회원이에요.');
  }
  // An earlier offer on the same request does not shut the door for good; canResend decides by the
  // present time.
  const before = offerBetween(town, request.id, tutor.id);
  if (before && !canResend(before, Date.now())) throw new Refusal('이미 상담이 진행 중이에요.');
  const offer: StoredOffer = openOffer(town, {
    sender,
    tutorId: tutor.id,
    request,
    subjectIds,
    comment,
  });
  // Tutors agree to safe payment before they offer on such a request.
  if (isTutor && written.paymentMethod === 'escrow') offer.isEscrowAgreed = true;
}

/** The tutor may not have heard yet what has become of the deal. */
function refuseLateAnswer(offer: StoredOffer, answer: string) {
  // Looks at the latest deal alone. Once it is completed, answers other than progress_will are
  // refused; while the parent has decided and the tutor has yet to finish, just progress_ing is.
  // Escrow offers and those without a deal pass.
  const deal = offer.matchings.at(-1);
  if (!deal || offer.paymentMethod === 'escrow' || answer === 'progress_will') return;
  if (deal.completedAt) throw tellRefusal('이미 성사등록을 마친 과외예요.');
  const isDecided = !!deal.rewardLessonFee && stateSeenBy(offer, true) === 'matching_need_finish';
  if (isDecided && answer === 'progress_ing') {
    throw tellRefusal('상대방이 과외를 하기로 결정했어요. 성사등록을 마무리해주세요.');
  }
}

/**
 * An undefined user matches nothing, as an offer always has a sender.
 */
const sentProposals = (town: Town, userId: string | undefined) =>
  town.offers.filter(({ sentBy, comment }) => sentBy === userId && Boolean(comment));

/**
 * The title is undefined unless this proposal was bookmarked.
 */
const proposal = (town: Town, { id, comment, createdAt }: StoredOffer) => ({
  id,
  comment,
  createdAt,
  bookmarkTitle: town.proposals.get(id)?.bookmarkTitle,
});

export const offerOperations: Operations = {
  'POST /api/lesson/offer': send,
  'GET /api/lesson/offer': ({ town, query }) => {
    const userId = query.text('userId');
    // One who asked again has two offers on a request: the latest counts.
    const sent = town.offers
      .filter((offer) => offer.sentBy === userId)
      .filter(({ id, requestId }) => offerBetween(town, requestId, userId)?.id === id)
      .filter(
        ({ requestId }) => !town.hasMark(town.blocks, userId, town.requests.get(requestId)?.userId),
      )
      .reverse();
    // Pages are cut after the filters, so blocked or outdated offers take up no room on them.
    return {
      offers: pageOf(sent, query.page).map((offer) => ({
        ...offerSeenBy(town, offer, userId),
        request: requestSeenBy(town, town.requests.get(offer.requestId)!, userId),
      })),
    };
  },
  'GET /api/lesson/offer/bookmark': ({ town, query }) => {
    const userId = query.text('userId');
    // The times are ISO text, so comparing them as strings, b before a, puts the newest first.
    return {
      recentOffers: sentProposals(town, userId)
        .sort((a, b) => b.createdAt.localeCompare(a.createdAt))
        .slice(0, 10)
        .map((offer) => proposal(town, offer)),
      bookmarkedOffers: town.proposals
        .filter((saved) => saved.userId === userId)
        .sort((a, b) => b.createdAt.localeCompare(a.createdAt)),
    };
  },
  'POST /api/lesson/offer/bookmark': ({ town, query, body }) => {
    const offer = offerOf(town, query.text('id'));
    if (town.proposals.get(offer.id)) {
      throw new Refusal('', { alertMessage: '이미 저장한 제안서예요.' });
    }
    // The copy is filed under whoever sent the offer, which is the user the list above filters by.
    const { id, sentBy: userId, comment = '', createdAt } = offer;
    const bookmarkTitle = body<string>('title');
    town.proposals.add({ id, userId, comment, createdAt, bookmarkTitle });
  },
  'DELETE /api/lesson/offer/bookmark': ({ town, query }) =>
    void town.proposals.remove(query.text('id') ?? ''),
  'POST /api/lesson/offer/progress': ({ town, query }) => {
    const offer = offerOf(town, query.text('offerId'));
    // Set before the answer can be refused, so the popup does not hang on the answer being
    // accepted.
    offer.showProgressPopup = false;
    const answer = query.text('answerCode') ?? '';
    refuseLateAnswer(offer, answer);
    const before = stateSeenBy(offer, true);
    // An answer that leads to no state falls back to the present one: nothing changes in the
    // offer, yet the answer is logged.
    const state = matchingStateAfterAnswer(answer, before) ?? before;
    // Compares with the state as the tutor sees it. Repeating an answer that already took effect
    // therefore sends no second message to the room.
    if (state !== before) {
      offer.matchingState = state;
      const isDenied = state === 'matching_not';
      if (isDenied) sayDeal(town, offer, offer.tutorId, '과외를 진행하지 않기로 했어요.');
    }
    town.log('progress', { ...query.values });
    return { systemMessage: '답변이 저장되었어요.' };
  },
};
