/*
 * Turns the tutor search filter into the flat row that is stored for a user, and such a row back
 * into a filter. On the way out, whole records shrink to their ids and codes. On the way back
 * those are looked up in the code tables that the caller passes in, and a value whose record is
 * not found stays undefined. The lists are handed on as functions, so a table is touched only once
 * a stored value asks for it.
 */
import type { InputOf, RecordOf } from '@/platform/database';
import type {
  Highschool,
  Middleschool,
  PasscaseCategory,
  PasscaseType,
  SubjectGroup,
  University,
  UniversityCampus,
  UniversityGrade,
  UniversityMajor,
} from '@/records/codes';
import type { LessonTutorSearchFilter } from '@/records/searchFilters';
import type { RegionSelection } from '@/records/selection';
import type { Gender } from '@/records/user';
import type { LessonTutorSearchFilterDataSchema } from '@/storage/schemas';

import {
  itemOf,
  itemsOf,
  numberCodes,
  subjectsOf,
  textCode,
  textCodes,
  withoutEmpty,
} from './items';

/** A list is read only when the stored filter needs it: the large ones take time to build. */
export interface TutorFilterCodes {
  /** The subject groups. */
  subjects: SubjectGroup[];
  universities: University[];
  highschools: Highschool[];
  middleschools: Middleschool[];
  universityGrades: UniversityGrade[];
  passcaseTypes: PasscaseType[];
  passcaseCategories: PasscaseCategory[];
  universityMajors: UniversityMajor[];
}

/** The keyword is left out: it ends with the visit of the search. */
export const tutorFilterRecord = (
  userId: string,
  filter: LessonTutorSearchFilter,
): InputOf<typeof LessonTutorSearchFilterDataSchema> => ({
  userId,
  gender: filter.gender,
  payPrice: filter.payPrice,
  onlyFreeDemoClass: filter.onlyFreeDemoClass,
  maxAge: filter.age?.max,
  minAge: filter.age?.min,
  subjectIds: textCodes(filter.subjects),
  onlyAllSubject: filter.onlyAllSubject,
  specializedSubject: textCode(filter.specializedSubject),
  lessonMethod: textCode(filter.lessonMethod),
  address: filter.addresses,
  universityId: filter.university?.id,
  campusId: filter.university?.campus?.id,
  universityMajorId: filter.universityMajor?.id,
  passcaseCategoryId: filter.passcaseCategory?.id,
  passCaseTypeId: filter.passcaseType?.id,
  onlyGraduated: filter.onlyGraduated,
  onlyEducationRelated: filter.onlyEducationRelated,
  onlyCashReceipt: filter.onlyCashReceipt,
  onlyMedicalSchool: filter.onlyMedicalSchool,
  universityGradeIds: numberCodes(filter.universityGrades),
  highSchoolId: filter.highschool?.id,
  middleSchoolId: filter.middleschool?.id,
});

/**
 * Takes the rows as a function, so that a filter without this id never reads the list, which may
 * be long to build.
 */
function findRow<T extends { id: number }>(id: number | undefined, rows: () => T[]): T | undefined {
  // The test is for undefined and not for a falsy id, so 0 is looked up like other ids. An id that
  // the list doesn't hold gives undefined as well.
  return id === undefined ? undefined : rows().find((row) => row.id === id);
}

/** The filter as searches know it, but with the chosen `campus` beside its `university`. */
export function tutorFilterOf(
  stored: RecordOf<typeof LessonTutorSearchFilterDataSchema>,
  codes: TutorFilterCodes,
): LessonTutorSearchFilter & { campus?: UniversityCampus } {
  const subjects = () => subjectsOf(codes.subjects);
  // Found before the campus, which is searched among the campuses of this very university. Without
  // a university the list is empty, and a stored campusId finds nothing.
  const university = findRow(stored.universityId, () => codes.universities);
  // The single code is wrapped in a list to share the lookup of the subjects. A missing or empty
  // code asks for no items.
  const [specializedSubject] = itemsOf(
    stored.specializedSubject ? [stored.specializedSubject] : [],
    subjects,
  );
  // Here age is an object even when neither bound was stored, so it is left to withoutEmpty what
  // becomes of it.
  return withoutEmpty({
    keyword: stored.keyword,
    gender: stored.gender as Gender | undefined,
    payPrice: stored.payPrice,
    age: { min: stored.minAge, max: stored.maxAge },
    subjects: itemsOf(stored.subjectIds, subjects),
    onlyAllSubject: stored.onlyAllSubject,
    specializedSubject,
    lessonMethod: itemOf(stored.lessonMethod),
    addresses: stored.address as RegionSelection,
    university,
    campus: findRow(stored.campusId, () => university?.campuses ?? []),
    universityMajor: findRow(stored.universityMajorId, () => codes.universityMajors),
    passcaseCategory: findRow(stored.passcaseCategoryId, () => codes.passcaseCategories),
    passcaseType: findRow(stored.passCaseTypeId, () => codes.passcaseTypes),
    universityGrades: itemsOf(stored.universityGradeIds, () => codes.universityGrades),
    highschool: findRow(stored.highSchoolId, () => codes.highschools),
    middleschool: findRow(stored.middleSchoolId, () => codes.middleschools),
    onlyFreeDemoClass: stored.onlyFreeDemoClass,
    onlyGraduated: stored.onlyGraduated,
    onlyEducationRelated: stored.onlyEducationRelated,
    onlyCashReceipt: stored.onlyCashReceipt,
    onlyMedicalSchool: stored.onlyMedicalSchool,
  });
}
