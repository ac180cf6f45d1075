/*
 * Turns the fields of a request into the Korean phrases shown on its page. The functions are pure
 * and independent of each other; most drop missing parts before joining, so a gap leaves no stray
 * separator.
 */
import type { LessonRequest, LessonRequestExtraProfile } from '@/records/request';
import type { WeekSchedule } from '@/records/schedule';
import { GetGender } from '@/utils/labels';
import { Parser } from '@/utils/Parser';

/**
 * Budgets from this value upwards read as open to negotiation.
 */
const NO_LIMIT = 999;

export const timesText = (count?: number) => `${Parser.numberWithCommas(count ?? 0)}회`;

/** From won to units of 10,000 won. */
export const averagePayText = (pay?: number) => `${Math.round((pay ?? 0) / 10_000)}만원`;

/**
 * The budget is already in units of 10,000 won and is not divided, unlike the pay above: 45 gives
 * '45만원 이하'.
 */
export const budgetText = (budget: number) =>
  budget >= NO_LIMIT ? '제한없이 협의가능' : `${budget}만원 이하`;

/**
 * Each phrase ends in a space, so both together read '대면과외 , 화상과외 '. With neither the result is
 * ''.
 */
export const methodText = ({ canOfflineClass, canOnlineClass }: LessonRequest) =>
  [canOfflineClass && '대면과외 ', canOnlineClass && '화상과외 '].filter(Boolean).join(', ');

/**
 * The brackets matter: `etcPlace` replaces a name with '기타', and if it is empty the name itself
 * returns through `||`. Without a list the result is undefined, not ''.
 */
export const placesText = (places: LessonRequestExtraProfile['listPlace']) =>
  places?.map(({ name, etcPlace }) => (name.includes('기타') && etcPlace) || name).join(', ');

/** Names every day, also when all are possible. */
export const daysText = (schedule: WeekSchedule) =>
  Parser.convertWeekToLessonSchedule(schedule)
    .map((day) => Parser.convertWeekScheduleToString({ [`${day}Schedule`]: true }, true))
    .join(', ');

export const schoolText = ({ schoolStateName, schoolName }: LessonRequestExtraProfile) =>
  [schoolStateName, schoolName].filter(Boolean).join(' ');

export const UNTOLD_GENDER = '성별정보없음';

/**
 * An age of 0 is dropped like a missing one. An age of 12 without a gender gives '성별정보없음 | 만 12세'.
 */
export const childText = ({ gender, age }: { gender?: string; age?: number }) =>
  [GetGender(gender) ?? UNTOLD_GENDER, age && `만 ${age}세`].filter(Boolean).join(' | ');

export const lastChangeText = ({ updatedAt, createdAt }: LessonRequest) =>
  Parser.convertDateTimeToDateFormat(updatedAt || createdAt);
