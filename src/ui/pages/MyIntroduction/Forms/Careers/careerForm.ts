/*
 * Holds the rules of both career forms as functions without state: which tracks a grade has, what
 * is still missing and what shape goes to the server. The checks work on the chosen objects, and
 * the written forms then replace grade, track and subject by their ids.
 */
import type { LessonGrade } from '@/records/codes';
import type { LessonCareer, LessonMatchingCareer } from '@/records/tutor';
import { sameId } from '@/utils/ids';
import { firstFailure } from '@/utils/validation';

/** Only the older students have chosen a track. */
export const tracksOf = (grades: readonly LessonGrade[], grade: LessonCareer['lessonGrade']) =>
  grades.find(({ id }) => sameId(id, grade?.id))?.departments ?? [];

/**
 * Counts months so that two dates compare as single numbers: 2021 and 12 give 24264, just below
 * the 24265 of 2022 and 1.
 */
const monthsUntil = (year = 0, month = 0) => year * 12 + month;

/**
 * Goes by the name of the grade: 고1 asks for a track, 중2 doesn't, and neither does a missing name.
 */
const asksForTrack = (grade = '') => grade.includes('고') || grade.includes('수생');

/** The first thing that is missing, from the top of the form down. */
export function checkCareer(career: LessonCareer) {
  const { careerType, startYear, startMonth, endYear, endMonth, lessonGrade } = career;
  // For other types `!isLesson ||` passes at once, so the student is asked for in lessons alone.
  const isLesson = careerType === 'lesson';
  // Compares strictly because 0 is an answer and undefined a gap; by truthiness alone the two
  // would look the same.
  const isOngoing = endYear === 0;
  // The order matters beyond the messages: the start and end are compared after both are known to
  // be filled, since monthsUntil takes a missing part as 0.
  return firstFailure(
    [startYear && startMonth, '시작일을 입력해 주세요.'],
    [isOngoing || (endYear && endMonth), '종료일을 입력해 주세요.'],
    [
      isOngoing || monthsUntil(startYear, startMonth) <= monthsUntil(endYear, endMonth),
      '종료일은 시작일보다 빠를 수 없습니다.',
    ],
    [!isLesson || career.gender, '성별을 선택해 주세요.'],
    [!isLesson || lessonGrade, '학년을 선택해 주세요.'],
    [
      !isLesson || !asksForTrack(lessonGrade?.name) || career.lessonGradeDepartment,
      '계열을 선택해 주세요.',
    ],
    [!isLesson || career.subject, '과목을 선택해 주세요.'],
    [!isLesson || career.studyGrade, '학생 성적을 선택해 주세요.'],
    [careerType !== 'extra' || career.title, '경력 이름을 입력해 주세요.'],
    [career.ment, '내용 및 성과를 입력해 주세요.'],
  );
}

/** The server names grades, tracks and subjects itself. */
export const writtenCareer = (career: LessonCareer) => ({
  careerType: career.careerType,
  startYear: career.startYear,
  startMonth: career.startMonth,
  endYear: career.endYear,
  endMonth: career.endMonth,
  ment: career.ment,
  images: career.images,
  gender: career.gender,
  lessonGradeId: career.lessonGrade?.id,
  lessonGradeDepartmentId: career.lessonGradeDepartment?.id,
  subjectId: career.subject?.id,
  studyGrade: career.studyGrade,
  title: career.title,
});

/** Tells by their texts and dates whether the server has a career already. */
export const isSameCareer = (a: LessonCareer, b: LessonCareer) =>
  (
    ['careerType', 'startYear', 'startMonth', 'endYear', 'endMonth', 'title', 'ment'] as const
  ).every((fact) => (a[fact] ?? '') === (b[fact] ?? ''));

export type MatchingCareerForm = Omit<LessonMatchingCareer, 'matching'>;

/** `hasTracks`: the students of the grade are asked for their track. */
export const checkMatchingCareer = (
  { gender, lessonGrade, lessonGradeDepartment }: MatchingCareerForm,
  hasTracks: boolean,
) =>
  firstFailure([
    gender && lessonGrade && (!hasTracks || lessonGradeDepartment),
    '학생정보를 모두 입력해주세요.',
  ]);

/**
 * Sends an empty text or list where none was given, while writtenCareer passes undefined on.
 */
export const writtenMatchingCareer = (career: MatchingCareerForm) => ({
  ment: career.ment ?? '',
  images: career.images ?? [],
  gender: career.gender,
  lessonGradeId: career.lessonGrade?.id,
  lessonGradeDepartmentId: career.lessonGradeDepartment?.id,
});
