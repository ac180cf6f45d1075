/*
 * Checks the input of a request and tells the first thing wrong with it, the order of the pairs
 * being the order of the messages. Three validators look at a single plan or lesson, missing
 * values before ranges. ValidateRequestContent looks at all entries together, at ranges only and
 * at fees before counts; for make-ups it wants every session's fee in range, and a plan without
 * sessions fails.
 */
import type { EscrowPlan, EscrowSession } from '@/records/escrow';
import { isFeeInRange, WRONG_FEE } from '@/rules/payment';
import { firstFailure } from '@/utils/validation';

/**
 * A missing count passes as 0, which a 'demo_class' without a count relies on. 100 passes and 101
 * does not.
 */
const isSessionCountInRange = (count: number | undefined) => (count ?? 0) <= 100;

const WRONG_SESSION_COUNT = '정확한 수업 횟수를 입력해주세요';

type PlanForm = Pick<EscrowPlan, 'totalSessionCount' | 'lessonFee' | 'firstLessonDate'>;

/**
 * Empty values fail as missing, so { totalSessionCount: 8 } stops at the fee and never reaches the
 * ranges.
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
 * The position counts from 0 and only names the lesson in the messages for missing values; the one
 * for a wrong fee stays general.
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
 * A 'demo_class' may leave the count out, but a count it does have must still be in range. An
 * empty subject list fails like a missing one, its length being 0.
 */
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
