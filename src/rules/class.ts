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

/** Date and fee of what follows, as the parent has told them alone. */
export const decisionOf = ({ nextPlan }: Pick<EscrowClass, 'nextPlan'> = {}) => ({
  firstLessonDate: nextPlan?.firstLessonDate ?? nextPlan?.matching?.firstLessonDate,
  lessonFee: nextPlan?.lessonFee ?? nextPlan?.matching?.lessonFee,
});

type MaybeClass = Pick<EscrowClass, 'plan' | 'subjects'> | null | undefined;

/** The number of the current period, from 1. */
export const getEscrowPlanRoundCount = (escrowClass: MaybeClass) => escrowClass?.plan?.seq ?? 0;

export const getEscrowSubjects = (escrowClass: MaybeClass) =>
  convertSubjectToString(escrowClass?.subjects);
