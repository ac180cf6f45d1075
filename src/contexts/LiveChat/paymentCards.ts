import type { ChatMessage } from '@/records/chat';
import type { EscrowTransaction } from '@/records/escrow';
import { type Id, sameId } from '@/utils/ids';

const CLASS_REQUESTS = ['tutor_request_payment', 'tutor_request_payment_again'];
const SESSION_REQUESTS = [
  'tutor_request_payment_make_up_session',
  'tutor_request_payment_make_up_session_again',
];

function withRejected(transactions: EscrowTransaction[], ids: Id[]): EscrowTransaction[] {
  const isRejected = ({ id }: EscrowTransaction) => ids.some((rejected) => sameId(rejected, id));
  const unknown = ids.filter((id) => !transactions.some((one) => sameId(one.id, id)));
  return [
    ...transactions.map((one) =>
      one.state === 'requested' && isRejected(one) ? { ...one, state: 'rejected' as const } : one,
    ),
    ...unknown.map((id) => ({ id, state: 'rejected' as const })),
  ];
}

function withRequested(
  transactions: EscrowTransaction[],
  sent: EscrowTransaction,
  isSame: (one: EscrowTransaction) => boolean,
): EscrowTransaction[] {
  const requested = { ...sent, state: 'requested' as const };
  const known = transactions.find(isSame);
  if (!known) return [...transactions, requested];
  return transactions.flatMap((one) => {
    if (one === known) return { ...one, ...requested };
    return isSame(one) ? [] : one;
  });
}

/** The payment requests of an offer after a card about them; nothing when the card changes none. */
export function transactionsAfter(
  transactions: EscrowTransaction[] = [],
  message: ChatMessage,
  isTutor: boolean,
): EscrowTransaction[] | undefined {
  const { data } = message;
  const { type = '', transaction, transactionId, transactionIds } = data?.body ?? {};
  if (type === 'parent_reject_payment') {
    const ids = transactionIds ?? (transactionId === undefined ? [] : [transactionId]);
    return isTutor ? withRejected(transactions, ids) : undefined;
  }
  if (!transaction) return undefined;
  const replacedId = canceledBy(message);
  const isKnown = ({ id }: EscrowTransaction) =>
    sameId(id, transaction.id) || sameId(id, replacedId);
  if (CLASS_REQUESTS.includes(type)) {
    const classId = transaction.class_?.id;
    // A make-up lesson of the class is paid on its own.
    const isOfClass = ({ class_, sessions }: EscrowTransaction) =>
      !sessions?.length && sameId(class_?.id, classId);
    const isSame = (one: EscrowTransaction) => isKnown(one) || isOfClass(one);
    return withRequested(transactions, transaction, isSame);
  }
  if (SESSION_REQUESTS.includes(type)) return withRequested(transactions, transaction, isKnown);
  return undefined;
}

/** The request that a card replaces by a new one. */
export const canceledBy = ({ data }: ChatMessage): Id | undefined =>
  data?.body?.type?.endsWith('_again') ? data.body.canceledTransactionId : undefined;
