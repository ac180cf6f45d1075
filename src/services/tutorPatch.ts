/*
 * Builds the body that changes a tutor's introduction. It starts with null for the known members,
 * lays the changes over them, and does the same one level down for the class information. The ids
 * come last, so that none among the changes can replace them.
 */
import type { Id } from '@/utils/ids';

/**
 * A name missing here is not sent as null when it is unchanged; it is absent from the request.
 */
const TUTOR_MEMBERS = [
  'subjects',
  'lessonRequirementState',
  'lessonRecruitmentCount',
  'academyRequirementState',
  'universityId',
  'universityCampusId',
  'universityDepartmentId',
  'univInfo',
  'univGradeId',
  'univGrade',
  'universityIdcardImage',
  'highschoolId',
  'highschool',
  'highschoolStudyGrade',
  'middleschoolId',
  'middleschool',
  'availableDocument',
  'studentCardImages',
  'highschoolStudyGradeImages',
  'personalities',
];

/**
 * These stand inside classInfo; `subjects` is in both lists, as a separate member on each level.
 */
const CLASS_INFO_MEMBERS = [
  'canOnlineClass',
  'canOfflineClass',
  'minPayPrice',
  'payDescription',
  'monSchedule',
  'tueSchedule',
  'wedSchedule',
  'thuSchedule',
  'friSchedule',
  'satSchedule',
  'sunSchedule',
  'extraSchedule',
  'demoClassState',
  'simpleIntroduction',
  'classDescription',
  'onlineClassDescription',
  'subjectDescription',
  'differentiation',
  'appeal',
  'addresses',
  'subjects',
];

const untouched = (members: string[]) => Object.fromEntries(members.map((name) => [name, null]));

/** Class information comes back whole, with undefined for what the server has not. */
const withNulls = (record: object | null | undefined) =>
  Object.fromEntries(Object.entries(record ?? {}).map(([name, value]) => [name, value ?? null]));

/** The server keeps the stored value of every member that comes as null. */
export const toTutorPatch = (
  tutorId: Id,
  userId: Id,
  changes: { classInfo?: object | null },
): object => ({
  ...untouched(TUTOR_MEMBERS),
  ...changes,
  classInfo: { ...untouched(CLASS_INFO_MEMBERS), ...withNulls(changes.classInfo) },
  user: { id: userId },
  id: tutorId,
});
