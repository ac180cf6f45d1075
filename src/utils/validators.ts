/*
 * Decides whether the forms of tutors, lessons and payments are filled in. The tutor checks give a
 * bare yes or no through `result`, while the others pass ordered pairs of check and message to
 * `firstFailure`, where the first failing pair gives the text to show. Presence is tested in two
 * ways: `exists` accepts false, 0 and empty texts or lists, while plain truthiness rejects false,
 * 0 and empty texts. The plan and payment checks test for missing values before ranges, so an
 * empty field gets its own message.
 */
import type { EscrowPlan, EscrowSession, SessionReport } from '@/records/escrow';
import type { LessonRequestExtraProfile } from '@/records/request';
import type { WeekSchedule } from '@/records/schedule';
import type { ClassInfo, LessonTutor } from '@/records/tutor';

import { convertWeekToLessonSchedule } from './format/lessons';
import type { Code } from './labelOf';
import { GetAttendingState } from './labels';

/** The shape of a server's answer, so that forms treat both alike. */
export interface ValidationResult {
  isSuccess: boolean;
  systemMessage?: string;
}

type Maybe<Value> = Value | null | undefined;

const exists = (value: unknown) => value != null;
const result = (isSuccess: boolean): ValidationResult => ({ isSuccess });

/** The first check that fails decides, with its message. */
export function firstFailure(...checks: [passes: unknown, message: string][]): ValidationResult {
  // The callers have evaluated all checks by now, so a later check must cope with values that an
  // earlier one found missing.
  const failed = checks.find(([passes]) => !passes);
  return failed ? { isSuccess: false, systemMessage: failed[1] } : { isSuccess: true };
}

/**
 * One approved document is enough. The last five fields need only be present, so an empty text or
 * list passes.
 */
export const ValidateLessonTutorUserInformation = (tutor: Maybe<Partial<LessonTutor>>) =>
  result(
    !!tutor?.user?.isAuth &&
      !!tutor.listAuthDoc?.some(({ state }) => state === 'approved') &&
      !!tutor.univAuth &&
      [
        tutor.passNote,
        tutor.highschool,
        tutor.middleschool,
        tutor.listPersonality,
        tutor.availableDocument,
      ].every(exists),
  );

/**
 * Days marked false give no entry, and neither does `extraSchedule`, which the check below
 * therefore tests by itself.
 */
const hasSchedule = (info: ClassInfo) => convertWeekToLessonSchedule(info).length > 0;

/** Succeeds while the tutor has written nothing at all. */
export const ValidateLessonTutorClassInformationAllEmpty = (classInfo: Maybe<ClassInfo>) => {
  const info = classInfo ?? {};
  return result(
    !hasSchedule(info) &&
      ![info.subjects, info.videos, info.addresses, info.photos].some((list) => list?.length) &&
      ![
        info.simpleIntroduction,
        info.canOfflineClass,
        info.canOnlineClass,
        info.minPayPrice,
        info.payDescription,
        info.subjectDescription,
        info.extraSchedule,
        info.demoClassState,
        info.classDescription,
        info.onlineClassDescription,
        info.differentiation,
        info.appeal,
      ].some(Boolean),
  );
};

/**
 * False is an answer too: it is enough that one of the two fields is set.
 */
const hasMethod = (info: ClassInfo) => exists(info.canOfflineClass) || exists(info.canOnlineClass);

const hasSpecializedSubject = (info: ClassInfo) =>
  !!info.subjects?.some(({ isSpecialized }) => isSpecialized);

/**
 * An empty list of addresses passes, but a price of 0 does not.
 */
export const ValidateLessonTutorClassInformationRequired = (classInfo: Maybe<ClassInfo>) => {
  const info = classInfo ?? {};
  return result(
    hasMethod(info) &&
      hasSpecializedSubject(info) &&
      !!info.minPayPrice &&
      exists(info.addresses) &&
      !!info.subjectDescription,
  );
};

/**
 * One schedule field that is present will do, even if false, unlike in `hasSchedule`. Photos and
 * addresses may be empty lists, videos may not.
 */
export const ValidateLessonTutorClassInformation = (classInfo: Maybe<ClassInfo>) => {
  const info = classInfo ?? {};
  return result(
    !!info.videos?.length &&
      hasMethod(info) &&
      hasSpecializedSubject(info) &&
      [
        info.monSchedule,
        info.tueSchedule,
        info.wedSchedule,
        info.thuSchedule,
        info.friSchedule,
        info.satSchedule,
        info.sunSchedule,
        info.extraSchedule,
      ].some(exists) &&
      [info.photos, info.addresses].every(exists) &&
      [
        info.minPayPrice,
        info.payDescription,
        info.demoClassState,
        info.simpleIntroduction,
        info.classDescription,
        info.onlineClassDescription,
        info.subjectDescription,
        info.differentiation,
        info.appeal,
      ].every(Boolean),
  );
};

export const ValidateLessonSchedule = (schedule: WeekSchedule) =>
  firstFailure([convertWeekToLessonSchedule(schedule).length, '수업 가능 일정을 선택해주세요.']);

/**
 * Both or neither: two missing values compare true with true and pass, while a name without a
 * state fails.
 */
export const ValidateExtraProfile = ({
  schoolStateId,
  schoolName,
}: Pick<LessonRequestExtraProfile, 'schoolStateId' | 'schoolName'>) =>
  firstFailure([!schoolStateId === !schoolName, '학생 학교정보를 모두 입력해주세요.']);

export const ValidateWriteSessionReport = ({
  homeworkGrade,
  content,
}: Pick<SessionReport, 'homeworkGrade' | 'content'>) =>
  firstFailure([homeworkGrade && content, '필수항목을 모두 선택해주세요.']);

/**
 * A missing count passes as 0, which a `demo_class` without one relies on; other plans fail the
 * earlier check for presence.
 */
const isSessionCountInRange = (count: Maybe<number>) => (count ?? 0) <= 100;
/**
 * From 1000 to 9,999,999, both included.
 */
const isFeeInRange = (fee: Maybe<number>) => !!fee && fee >= 1000 && fee < 10_000_000;

const WRONG_SESSION_COUNT = '정확한 수업 횟수를 입력해주세요';
const WRONG_FEE = '정확한 수업료를 입력해주세요';

type PlanForm = Pick<EscrowPlan, 'totalSessionCount' | 'lessonFee' | 'firstLessonDate'>;

/**
 * A fee of 0 is reported as missing, one of 999 as wrong.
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
 * Position 1 reports a missing date for 수업 2; the range message names no entry.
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
 * An empty list of subjects passes. A `demo_class` may omit the count, but still needs a date,
 * subjects and a fee in range.
 */
export const ValidatePaymentRequest = (
  form: { plan?: PlanForm; subjects?: readonly unknown[]; lessonType?: string },
  position?: number,
) =>
  firstFailure(
    [form.plan?.firstLessonDate, `${entryName(position)}첫 수업일을 선택해주세요.`],
    [exists(form.subjects), `${entryName(position)}수업 과목을 선택해주세요.`],
    [
      form.plan?.totalSessionCount || form.lessonType === 'demo_class',
      `${entryName(position)}수업 횟수를 입력해주세요.`,
    ],
    [form.plan?.lessonFee, `${entryName(position)}수업료를 입력해주세요.`],
    [isSessionCountInRange(form.plan?.totalSessionCount), WRONG_SESSION_COUNT],
    [isFeeInRange(form.plan?.lessonFee), WRONG_FEE],
  );

export const getUnivStateName = (code: Code) => GetAttendingState(code) ?? '';
