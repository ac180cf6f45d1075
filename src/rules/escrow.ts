/*
 * Reads a few facts from a class that may be missing and checks the forms by which lessons are
 * reported and paid for. The validators hand firstFailure pairs of a value and the message for it,
 * with presence listed before range, so that an empty field has a message of its own. The range
 * checks and their two messages are shared, which means that a changed limit reaches several forms
 * at once.
 */
import type { EscrowClass, EscrowPlan, EscrowSession, SessionReport } from '@/records/escrow';
import type { UserRole } from '@/records/user';
import { convertSubjectToString } from '@/utils/format/lessons';

import { firstFailure } from './validation';

type MaybeClass = Pick<EscrowClass, 'plan' | 'lessonType' | 'subjects'> | null | undefined;

/** The number of the current period, from 1. */
export const getEscrowPlanRoundCount = (escrowClass: MaybeClass) => escrowClass?.plan?.seq ?? 0;

/**
 * Gives the kind of the class itself, whatever kind its current plan may carry.
 */
export const getEscrowLessonType = (escrowClass: MaybeClass) => escrowClass?.lessonType;

export const getEscrowSubjects = (escrowClass: MaybeClass) =>
  convertSubjectToString(escrowClass?.subjects);

/** 강남구, the city whose parents may pay through the app. */
const GANGNAM = 1;

/** Whether a member with lessons in that city chooses how they are paid. */
export const offersSafePayment = (userRole: UserRole | undefined, cityId: number | undefined) =>
  userRole === 'parent' && cityId === GANGNAM;

/**
 * Grade and content are joined into one check, as they share a single message.
 */
export const ValidateWriteSessionReport = ({
  homeworkGrade,
  content,
}: Pick<SessionReport, 'homeworkGrade' | 'content'>) =>
  firstFailure([homeworkGrade && content, '필수항목을 모두 선택해주세요.']);

/**
 * A missing count is taken as 0 and passes, so asking for one is left to the presence checks.
 */
const isSessionCountInRange = (count: number | undefined) => (count ?? 0) <= 100;
/**
 * The lower bound is included and the upper one is not: 1,000 and 9,999,999 pass, 10,000,000 does
 * not. Unlike a missing count, a missing fee fails here too.
 */
const isFeeInRange = (fee: number | undefined) => !!fee && fee >= 1000 && fee < 10_000_000;

const WRONG_SESSION_COUNT = '정확한 수업 횟수를 입력해주세요';
const WRONG_FEE = '정확한 수업료를 입력해주세요';

type PlanForm = Pick<EscrowPlan, 'totalSessionCount' | 'lessonFee' | 'firstLessonDate'>;

/**
 * The count is required here whatever the kind of lessons, as PlanForm does not carry the kind.
 */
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

/**
 * With position 1 the presence messages begin with '수업 2의 ', while the range message is never
 * numbered.
 */
export const ValidatePaymentRequestSession = (
  session: Pick<EscrowSession, 'makeUpSessionLessonDate' | 'makeUpSessionLessonFee'>,
  position?: number,
) =>
  firstFailure(
    [session.makeUpSessionLessonDate, `${entryName(position)}수업 날짜를 선택해주세요.`],
    [session.makeUpSessionLessonFee, `${entryName(position)}수업료를 입력해주세요.`],
    [isFeeInRange(session.makeUpSessionLessonFee), WRONG_FEE],
  );

/**
 * A trial may leave the count out: the kind satisfies the presence check, and the range check then
 * sees 0. A count that is given for a trial must still be at most 100.
 */
export const ValidatePaymentRequest = (
  form: { plan?: PlanForm; subjects?: readonly unknown[]; lessonType?: string },
  position?: number,
) =>
  firstFailure(
    [form.plan?.firstLessonDate, `${entryName(position)}첫 수업일을 선택해주세요.`],
    [form.subjects, `${entryName(position)}수업 과목을 선택해주세요.`],
    [
      form.plan?.totalSessionCount || form.lessonType === 'demo_class',
      `${entryName(position)}수업 횟수를 입력해주세요.`,
    ],
    [form.plan?.lessonFee, `${entryName(position)}수업료를 입력해주세요.`],
    [isSessionCountInRange(form.plan?.totalSessionCount), WRONG_SESSION_COUNT],
    [isFeeInRange(form.plan?.lessonFee), WRONG_FEE],
  );
