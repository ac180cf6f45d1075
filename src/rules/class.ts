import type {
  EscrowClass,
  EscrowPlan,
  EscrowSession,
  EscrowTransaction,
  PlanPaymentState,
  SessionReport,
} from '@/records/escrow';
import type { Member } from '@/records/member';
import type { UserRole } from '@/records/user';
import { addDays, formatWith, parseDate } from '@/utils/date';
import { dottedDate } from '@/utils/format/dates';
import { convertSubjectToString } from '@/utils/format/lessons';
import { firstFailure } from '@/utils/validation';

const RUNNING = ['in_progress', 'in_considering', 'in_discussion'];
export const isRunningClass = ({ state }: Pick<EscrowClass, 'state'>) =>
  RUNNING.includes(state ?? '');

const WAITING = ['requested', 'in_progress', 'check_payment'];
/** The parent has to answer or to pay. */
export const isWaitingForParent = ({ state }: Pick<EscrowTransaction, 'state'>) =>
  WAITING.includes(state ?? '');
/** A failed payment is dealt with like a refused one. */
export const isRefused = (state: PlanPaymentState | undefined) =>
  state === 'rejected' || state === 'failed';

/**
 * What a request for money is for. Before the tutor asks, a parent may have told date and fee alone:
 * of the first lessons (`decision`) or of those that follow a trial (`changeToNormal`).
 */
export type EscrowRequestKind =
  'initial' | 'makeup' | 'nextPlan' | 'changeToNormal' | 'plan' | 'decision';

/** Told by what the request holds, in this order. */
export function requestKindOf(transaction: EscrowTransaction): EscrowRequestKind | undefined {
  const { classes, class_, sessions, session, offer } = transaction;
  if (classes?.length) return 'initial';
  if (sessions?.length || session) return 'makeup';
  if (class_?.nextPlan) return class_.nextPlan.paymentTransaction ? 'nextPlan' : 'changeToNormal';
  if (class_?.plan?.paymentTransaction) return 'plan';
  return offer?.matching?.firstLessonDate && offer.matching.lessonFee ? 'decision' : undefined;
}

type Side = { isTutor: boolean };

/** Who teaches or learns on the other side. */
export const counterpartOf = (
  { offer }: Pick<EscrowClass, 'offer'>,
  { isTutor }: Side,
): Member | undefined => (isTutor ? offer?.request?.user : offer?.tutor?.user);

export const classNameOf = (escrowClass: Pick<EscrowClass, 'title' | 'offer'>, side: Side) =>
  escrowClass.title || counterpartOf(escrowClass, side)?.nickname || '';

/** "시범과외", or which month of lessons it is. */
export const periodLabel = (plan: Pick<EscrowPlan, 'seq' | 'lessonType'> | undefined) =>
  plan?.lessonType === 'demo_class' ? '시범과외' : `${plan?.seq ?? 1}개월 차`;

/** From the first lesson on; with the last one once the class has ended. */
export function classPeriod({
  lessonType,
  state,
  firstLessonDate,
  lastLessonDate,
}: Pick<EscrowClass, 'lessonType' | 'state' | 'firstLessonDate' | 'lastLessonDate'>): string {
  const first = dottedDate(firstLessonDate);
  if (lessonType === 'demo_class') return first;
  return state === 'finished' ? `${first} ~ ${dottedDate(lastLessonDate)}` : `${first} ~`;
}

export const isMakeUp = ({ type }: EscrowSession = {}) => type === 'make_up_session';
const isPaidMakeUp = (session: EscrowSession) =>
  isMakeUp(session) && session.makeUpSessionPaymentState === 'completed';

/** What has come to the tutor of a period's fee, or is on its way; a make-up lesson has its own. */
export const settlementsOf = ({ transactions = [] }: EscrowPlan = {}) =>
  transactions.filter(({ type, session }) => type === 'settlement' && !isMakeUp(session));

/** How far a period has come, and the journals that are still to be written. */
export function sessionCounts({ sessions = [], totalSessionCount = 0 }: EscrowPlan = {}) {
  const paidMakeUps = sessions.filter(isPaidMakeUp).length;
  const written = sessions.filter(({ report }) => report).length;
  return {
    regular: sessions.filter(({ type }) => type === 'normal_session').length,
    total: totalSessionCount,
    due: totalSessionCount + paidMakeUps - written,
  };
}

/** The viewer has asked to end safe payment, and the class has not ended yet. */
export const isEndingRequested = (
  {
    finishedAt,
    escrowCanceledAt,
    escrowCanceledAtByTutor,
  }: Pick<EscrowClass, 'finishedAt' | 'escrowCanceledAt' | 'escrowCanceledAtByTutor'>,
  { isTutor }: Side,
) => !finishedAt && !!(isTutor ? escrowCanceledAtByTutor : escrowCanceledAt);

/** The parent has told date and fee before the tutor asked for money. */
export function hasParentDecided({ plan, nextPlan, matching }: EscrowClass): boolean {
  if (nextPlan && !nextPlan.paymentState) return true;
  if (plan && !nextPlan) return false;
  return !!matching?.firstLessonDate && !!matching.lessonFee;
}

/** Date and fee of what follows, as the parent has told them alone. */
export const decisionOf = ({ nextPlan }: Pick<EscrowClass, 'nextPlan'> = {}) => ({
  firstLessonDate: nextPlan?.firstLessonDate ?? nextPlan?.matching?.firstLessonDate,
  lessonFee: nextPlan?.lessonFee ?? nextPlan?.matching?.lessonFee,
});

/** When a request that is saved already reaches the parent. */
export function scheduledRequestDate({ createdAt, firstLessonDate }: EscrowPlan): string {
  const firstLesson = parseDate(firstLessonDate);
  if (!firstLesson) return '';
  const weekBefore = addDays(firstLesson, -7);
  const saved = parseDate(createdAt) ?? new Date();
  return formatWith(saved > weekBefore ? saved : weekBefore, 'YYYY.MM.DD');
}

type MaybeClass = Pick<EscrowClass, 'plan' | 'subjects'> | null | undefined;

/** The number of the current period, from 1. */
export const getEscrowPlanRoundCount = (escrowClass: MaybeClass) => escrowClass?.plan?.seq ?? 0;

export const getEscrowSubjects = (escrowClass: MaybeClass) =>
  convertSubjectToString(escrowClass?.subjects);

/** 강남구, the city whose parents may pay through the app. */
const GANGNAM = 1;

/** Whether a member with lessons in that city chooses how they are paid. */
export const offersSafePayment = (userRole: UserRole | undefined, cityId: number | undefined) =>
  userRole === 'parent' && cityId === GANGNAM;

export const ValidateWriteSessionReport = ({
  homeworkGrade,
  content,
}: Pick<SessionReport, 'homeworkGrade' | 'content'>) =>
  firstFailure([homeworkGrade && content, '필수항목을 모두 선택해주세요.']);

const isSessionCountInRange = (count: number | undefined) => (count ?? 0) <= 100;
const isFeeInRange = (fee: number | undefined) => !!fee && fee >= 1000 && fee < 10_000_000;

const WRONG_SESSION_COUNT = '정확한 수업 횟수를 입력해주세요';
const WRONG_FEE = '정확한 수업료를 입력해주세요';

type PlanForm = Pick<EscrowPlan, 'totalSessionCount' | 'lessonFee' | 'firstLessonDate'>;

export const ValidateRequestNextPlan = (plan: PlanForm) =>
  firstFailure(
    [plan.totalSessionCount, '수업 횟수를 입력해주세요.'],
    [plan.lessonFee, '수업료를 입력해주세요.'],
    [plan.firstLessonDate, '첫 수업일을 선택해주세요.'],
    [isSessionCountInRange(plan.totalSessionCount), WRONG_SESSION_COUNT],
    [isFeeInRange(plan.lessonFee), WRONG_FEE],
  );

/** The first entry of a list, and one without a list, is not named. */
const entryName = (position: number | undefined) => (position ? `수업 ${position + 1}의 ` : '');

export const ValidatePaymentRequestSession = (
  session: Pick<EscrowSession, 'makeUpSessionLessonDate' | 'makeUpSessionLessonFee'>,
  position?: number,
) =>
  firstFailure(
    [session.makeUpSessionLessonDate, `${entryName(position)}수업 날짜를 선택해주세요.`],
    [session.makeUpSessionLessonFee, `${entryName(position)}수업료를 입력해주세요.`],
    [isFeeInRange(session.makeUpSessionLessonFee), WRONG_FEE],
  );

export const ValidatePaymentRequest = (
  form: { plan?: PlanForm; subjects?: readonly unknown[]; lessonType?: string },
  position?: number,
) =>
  firstFailure(
    [form.plan?.firstLessonDate, `${entryName(position)}첫 수업일을 선택해주세요.`],
    [form.subjects?.length, `${entryName(position)}수업 과목을 선택해주세요.`],
    [
      form.plan?.totalSessionCount || form.lessonType === 'demo_class',
      `${entryName(position)}수업 횟수를 입력해주세요.`,
    ],
    [form.plan?.lessonFee, `${entryName(position)}수업료를 입력해주세요.`],
    [isSessionCountInRange(form.plan?.totalSessionCount), WRONG_SESSION_COUNT],
    [isFeeInRange(form.plan?.lessonFee), WRONG_FEE],
  );

/** What a parent tells of the lessons before the tutor asks for money. */
export const ValidateParentDecision = ({
  firstLessonDate,
  lessonFee,
}: Pick<EscrowPlan, 'firstLessonDate' | 'lessonFee'>) =>
  firstFailure(
    [firstLessonDate, '첫 수업일을 선택해주세요.'],
    [lessonFee, '수업료를 입력해주세요.'],
    [isFeeInRange(lessonFee), `${WRONG_FEE}.`],
  );

/** The class whose next lessons a parent has decided on, while nobody has asked for money. */
export const decidedClassOf = (classes: readonly EscrowClass[] = []) =>
  classes.find(({ nextPlan }) => nextPlan && !nextPlan.paymentState);

/** The last look at a whole request before it goes out. */
export const ValidateRequestContent = (
  entries: readonly { plan?: EscrowPlan }[],
  isMakeUp: boolean,
) =>
  firstFailure(
    [
      entries.every(({ plan }) =>
        isMakeUp
          ? plan?.sessions?.every((session) => isFeeInRange(session.makeUpSessionLessonFee))
          : isFeeInRange(plan?.lessonFee),
      ),
      WRONG_FEE,
    ],
    [
      entries.every(({ plan }) => isSessionCountInRange(plan?.totalSessionCount)),
      WRONG_SESSION_COUNT,
    ],
  );
