import type { ChatMember, ChatMessage, ChatMessageContent } from '@/records/chat';
import type { EscrowTransaction } from '@/records/escrow';
import type { LessonOffer } from '@/records/offer';
import { type Id, sameId } from '@/utils/ids';

import { parentSideOf, tutorSideOf } from '../Progress/safePaymentRoom';

export type ChatCard =
  'text' | 'jobOffer' | 'lessonOffer' | 'chatRoom' | 'safetyNumber' | 'links' | 'system';

const BLUE = [
  'tutor_info_escrow_payment',
  'tutor_request_payment',
  'tutor_request_payment_again',
  'tutor_request_payment_make_up_session',
  'tutor_request_payment_make_up_session_again',
  'parent_payment_complete',
  'parent_payment_complete_and_request_report',
  'parent_payment_complete_make_up_session',
  'parent_decide_class',
  'escrow_possible_by_tutor',
];
const PINK = [
  'parent_reject_payment',
  'need_payment_request',
  'escrow_refused_by_tutor',
  'cancel_scheduled_class',
  'cancel_payment_with_tutor_exit',
];

/** The colour of a card that the servers write: blue goes on, pink ends or reminds. */
export const panelOf = (type: string | undefined): 'blue' | 'pink' | undefined =>
  BLUE.includes(type ?? '') ? 'blue' : PINK.includes(type ?? '') ? 'pink' : undefined;

/** How a message is drawn. */
export function cardOf({ data }: ChatMessage): ChatCard {
  const { ver, body } = data ?? {};
  if (!body) return 'text';
  if (ver === 0) return body.jobOffer?.job_offer_id ? 'jobOffer' : 'text';
  if (ver !== 1) return 'text';
  if (body.lessonOffer?.request || body.lessonOffer?.tutor) return 'lessonOffer';
  if (body.chatRoom?.id) return 'chatRoom';
  if (body.safetyNumber) return 'safetyNumber';
  if (body.buttonsWithUrl?.length) return 'links';
  return panelOf(body.type) ? 'system' : 'text';
}

/** Nothing was said before the offer that a talk is about. */
export const isOpening = (message: ChatMessage) =>
  ['lessonOffer', 'jobOffer'].includes(cardOf(message));

/** The explanation of safe payment is for one side alone; the other sees nothing of it. */
export const isHiddenMessage = ({ data }: ChatMessage, target: ChatMember | undefined): boolean =>
  data?.body?.type === 'tutor_info_escrow_payment' &&
  !data.body.invisibleUserRole?.some((role) => role === target?.userRole);

/**
 * Links of the service may lead anywhere in the app. Of the cards only two carry a member's own
 * words: an offer and a phone number.
 */
export const isOfService = ({ userId, data }: ChatMessage, target: ChatMember | undefined) =>
  target?.userRole === 'admin'
    ? sameId(userId, target.userId)
    : data?.ver === 1 && !data.body.safetyNumber && !data.body.lessonOffer;

/** How far a message written here has come; one without an id counts as read. */
export function readMarkOf({ id, delivery }: ChatMessage, readUpTo = 0) {
  if (delivery === 'pending' || delivery === 'unsure') return '전송 중';
  return readUpTo >= (id ?? 0) ? '읽음' : '읽지않음';
}

export interface CardButton {
  title: string;
  /** Instead of an action: why there is none. */
  reason?: string;
  /** The payment request that the button leads to. */
  request?: EscrowTransaction;
}

interface Surroundings {
  offer?: LessonOffer;
  target?: ChatMember;
  /** Requests that a newer one has replaced. */
  canceled?: readonly { id?: Id }[];
  /** The card came after the offer was loaded: what it asks for is still to be done. */
  isNews?: boolean;
}

const has = (list: readonly { id?: Id }[], id: Id | undefined) =>
  list.some((one) => sameId(one.id, id));

/** The button of a payment request, by what has become of the request since. */
export function requestButton(
  { transaction }: ChatMessageContent,
  { offer, target, canceled = [], isNews }: Surroundings,
): CardButton {
  if (target?.user?.deletedAt) {
    const name = target.user.nickname ?? '';
    return {
      title: '결제 요청 취소 완료',
      reason: `${name} 님이 탈퇴하여 결제요청이 자동 취소되었습니다.`,
    };
  }
  if (has(canceled, transaction?.id)) {
    return { title: '취소된 결제 요청', reason: '선생님이 결제요청을 취소한 수업입니다.' };
  }
  const { needPaymentTransactions = [] } = parentSideOf(offer);
  const request =
    needPaymentTransactions.find(({ id }) => sameId(id, transaction?.id)) ??
    (isNews ? transaction : undefined);
  if (request) return { title: '결제 요청 확인하기', request };
  return { title: '응답완료', reason: '이미 응답 완료된 수업입니다.' };
}

export function rejectionButton(
  { transactionIds, transactionId }: ChatMessageContent,
  { offer, isNews }: Surroundings,
): CardButton {
  const ids = transactionIds ?? [transactionId];
  const { rejectedTransactions } = tutorSideOf(offer);
  return isNews || ids.some((id) => has(rejectedTransactions, id))
    ? { title: '다시 결제 요청하기' }
    : { title: '확인 완료', reason: '모든 수업을 확인 후 처리했어요.' };
}

/** Paying directly is a way out for as long as the tutor wants no safe payment. */
export const directButton = ({ offer }: Surroundings): CardButton => ({
  title: '직접결제로 상담 요청하기',
  reason: offer?.isEscrowAgreed
    ? '선생님이 안심결제에 동의하여 상담을 진행하고 있어요.'
    : undefined,
});

export function paybackButton(
  { classIds = [] }: ChatMessageContent,
  { offer, isNews }: Surroundings,
): CardButton {
  const { needPayBackClasses = [] } = parentSideOf(offer);
  return isNews || classIds.some((id) => has(needPayBackClasses, id))
    ? { title: '페이백 혜택받기' }
    : { title: '페이백 혜택 신청 완료', reason: '이미 신청 완료했어요.' };
}
