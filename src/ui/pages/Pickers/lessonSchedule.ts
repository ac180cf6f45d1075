/*
 * Judges a week by its converted form: a length of 0 fails with the message.
 */
import type { WeekSchedule } from '@/records/schedule';
import { convertWeekToLessonSchedule } from '@/utils/format/lessons';
import { firstFailure } from '@/utils/validation';

export const ValidateLessonSchedule = (schedule: WeekSchedule) =>
  firstFailure([convertWeekToLessonSchedule(schedule).length, '수업 가능 일정을 선택해주세요.']);
