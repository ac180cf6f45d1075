import type { EscrowClass, EscrowClassState, EscrowPlan, EscrowSession } from '@/records/escrow';
import type { Member } from '@/records/member';
import { convertSubjectToString } from '@/utils/format/lessons';

const runs: Record<EscrowClassState, boolean> = {
  wait_payment: false,
  in_progress: true,
  in_considering: true,
  in_discussion: true,
  finished: false,
};
export const isRunningClass = ({ state }: Pick<EscrowClass, 'state'>) => !!state && runs[state];
export const isFinished = ({ state }: Pick<EscrowClass, 'state'>) => state === 'finished';

type Side = { isTutor: boolean };

/** Who teaches or learns on the other side. */
export const counterpartOf = (
  { offer }: Pick<EscrowClass, 'offer'>,
  { isTutor }: Side,
): Member | undefined => (isTutor ? offer?.request?.user : offer?.tutor?.user);

export const classNameOf = (escrowClass: Pick<EscrowClass, 'title' | 'offer'>, side: Side) =>
  escrowClass.title || counterpartOf(escrowClass, side)?.nickname || '';

export const isMakeUp = ({ type }: EscrowSession = {}) => type === 'make_up_session';

/** What has come to the tutor of a period's fee, or is on its way; a make-up lesson has its own. */
export const settlementsOf = ({ transactions = [] }: EscrowPlan = {}) =>
  transactions.filter(({ type, session }) => type === 'settlement' && !isMakeUp(session));

/** The viewer has asked to end safe payment, and the class has not ended yet. */
export const isEndingRequested = (
  {
    finishedAt,
    escrowCanceledAt,
    escrowCanceledAtByTutor,
  }: Pick<EscrowClass, 'finishedAt' | 'escrowCanceledAt' | 'escrowCanceledAtByTutor'>,
  { isTutor }: Side,
) => !finishedAt && !!(isTutor ? escrowCanceledAtByTutor : escrowCanceledAt);

type Periods = Pick<EscrowClass, 'plan' | 'nextPlan' | 'lessonType'>;

/**
 * The period that a request for money is about: the next one, as soon as somebody has thought of it.
 * Its kind is its own, as the class stays a trial until the lessons after it are paid.
 */
export function askedPeriodOf({ plan, nextPlan, lessonType }: Periods): EscrowPlan | undefined {
  if (!nextPlan) return plan && { ...plan, lessonType: plan.lessonType ?? lessonType };
  const isAfterTrial = lessonType === 'demo_class';
  return { ...nextPlan, lessonType: nextPlan.lessonType ?? (isAfterTrial ? 'normal' : lessonType) };
}

/** It reaches the parent a week before the lessons. Until then nothing is asked of the parent. */
const isScheduled = ({ paymentState }: EscrowPlan = {}) => paymentState === 'scheduled';

/** Date and fee of what follows, as the parent has told them alone. */
export function decisionOf({ nextPlan }: Pick<EscrowClass, 'nextPlan'> = {}) {
  const { matching, ...own } = nextPlan ?? {};
  // A scheduled request has figures of its own.
  const told = isScheduled(nextPlan) ? {} : own;
  return {
    firstLessonDate: told.firstLessonDate ?? matching?.firstLessonDate,
    lessonFee: told.lessonFee ?? matching?.lessonFee,
  };
}

/** The parent has decided that the lessons go on, and has got no request for them yet. */
export function isDecidedByParent({ nextPlan }: Pick<EscrowClass, 'nextPlan'>): boolean {
  if (isScheduled(nextPlan)) return !!decisionOf({ nextPlan }).firstLessonDate;
  return !!nextPlan && !nextPlan.paymentState && !nextPlan.paymentTransaction;
}

type MaybeClass = Pick<EscrowClass, 'plan' | 'subjects'> | null | undefined;

/** The number of the current period, from 1. */
export const getEscrowPlanRoundCount = (escrowClass: MaybeClass) => escrowClass?.plan?.seq ?? 0;

export const getEscrowSubjects = (escrowClass: MaybeClass) =>
  convertSubjectToString(escrowClass?.subjects);
