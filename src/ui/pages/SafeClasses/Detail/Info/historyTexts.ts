import type { EscrowTransaction } from '@/records/escrow';
import { isMakeUp } from '@/rules/class';
import { Parser } from '@/utils/Parser';

const isOfTrial = ({ plan }: EscrowTransaction) => (plan?.seq ?? 0) === 0;

const dayOf = (moment: string | undefined) =>
  moment ? Parser.convertDateTimeToDateFormat(moment, 'YYYY년 M월 D일') : '';

/** When it was done; else how it stands, or when the journal behind it was written. */
export function dateTextOf(transaction: EscrowTransaction): string {
  const { completedAt, state, type, session, description = '' } = transaction;
  if (completedAt) return dayOf(completedAt);
  // Money that is under way is not in the sum above.
  if (type === 'settlement' && state === 'in_progress') return '정산 진행중';
  const isLesson = type === 'settlement' && session?.type === 'normal_session';
  return isLesson ? dayOf(session.report?.createdAt) || description : description;
}

/** What a tutor was paid for. */
export function lessonOf(transaction: EscrowTransaction): { name: string; session?: string } {
  const { plan, session } = transaction;
  if (isOfTrial(transaction)) return { name: '시범과외' };
  if (isMakeUp(session)) return { name: '보충수업' };
  return {
    name: `${plan?.seq}개월`,
    session: session?.seq ? `${session.seq}/${plan?.totalSessionCount ?? 0}회차` : undefined,
  };
}

/** The first period leaves the service's fee behind; a make-up lesson comes whole. */
export const hasPaidUsageFee = ({ plan, session }: EscrowTransaction) =>
  (plan?.seq ?? 0) <= 1 && !isMakeUp(session);

/** What a parent has paid, or what was paid out of it. */
export function titleOf(transaction: EscrowTransaction) {
  const { plan, session, type, state } = transaction;
  const isSettlement = type === 'settlement';
  const ofMakeUp = isMakeUp(session);
  const isPlanPayment = !!plan && !session;
  const isLesson = isSettlement && !ofMakeUp && !isOfTrial(transaction);
  const planTitle = isOfTrial(transaction) ? '시범과외' : `${plan?.title ?? ''}차 수업료`;
  const otherTitle = !isSettlement || ofMakeUp ? session?.title : plan?.title;
  const isUnderWay = state === 'completed' || state === 'in_progress';
  return {
    title: (isPlanPayment ? planTitle : otherTitle) ?? '',
    session: isLesson ? session?.title : undefined,
    isMakeUp: ofMakeUp,
    kind: isUnderWay ? (type === 'payment' ? '결제' : '정산') : undefined,
  };
}

/** A settlement whose journal the parent has not answered. */
export const isJournalOpen = ({ type, session }: EscrowTransaction) =>
  type === 'settlement' &&
  session?.report?.state !== 'confirmed' &&
  session?.report?.state !== 'canceled';
