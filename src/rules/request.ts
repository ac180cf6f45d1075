import type { LessonRequest, LessonRequestExtraProfile } from '@/records/request';
import type { WeekSchedule } from '@/records/schedule';
import { convertWeekToLessonSchedule } from '@/utils/format/lessons';
import { firstFailure } from '@/utils/validation';

/** Tutors find the request and may send offers. */
export const isOpen = ({ requirementState }: Pick<LessonRequest, 'requirementState'>) =>
  requirementState !== 'not_needed';

export const ValidateLessonSchedule = (schedule: WeekSchedule) =>
  firstFailure([convertWeekToLessonSchedule(schedule).length, '수업 가능 일정을 선택해주세요.']);

export const ValidateExtraProfile = ({
  schoolStateId,
  schoolName,
}: Pick<LessonRequestExtraProfile, 'schoolStateId' | 'schoolName'>) =>
  firstFailure([!schoolStateId === !schoolName, '학생 학교정보를 모두 입력해주세요.']);
