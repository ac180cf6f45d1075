/*
 * Turns the search filter into the flat fields of a tutor list request: chosen objects become
 * their ids or codes, and the age range becomes two bounds. Some choices overrule others on the
 * way, as online lessons do with addresses.
 */
import type { LessonTutorSearchFilter } from '@/records/searchFilters';
import { regionIds } from '@/utils/regionIds';

/** What the server is asked for. A member without a value, or an empty list, narrows nothing. */
export function toTutorListQuery(filter: LessonTutorSearchFilter) {
  const { addresses, university, universityMajor, passcaseCategory, passcaseType } = filter;
  // For online lessons an empty list replaces the addresses, so places still kept in the filter do
  // not narrow the search.
  const isOnline = filter.lessonMethod?.code === 'online';
  const { stateIds, cityIds } = regionIds(isOnline ? [] : addresses);
  // Either switch drops the chosen major: with onlyMedicalSchool on and a major of id 7,
  // univMajorId is undefined; with both off it is 7.
  const hasOwnMajors = filter.onlyEducationRelated || filter.onlyMedicalSchool;
  return {
    gender: filter.gender,
    payPrice: filter.payPrice,
    subjectIds: filter.subjects?.map(({ code }) => code),
    onlyAllSubject: filter.onlyAllSubject,
    specializedSubjectId: filter.specializedSubject?.code,
    lessonMethod: filter.lessonMethod?.code,
    stateIds,
    cityIds,
    campusId: university?.campus?.id,
    univMajorId: hasOwnMajors ? undefined : universityMajor?.id,
    passCategoryIds: passcaseCategory?.id ? [passcaseCategory.id] : undefined,
    passTypeIds: passcaseType?.id ? [passcaseType.id] : undefined,
    onlyGraduated: filter.onlyGraduated,
    onlyEducation: filter.onlyEducationRelated,
    onlyCashReceipt: filter.onlyCashReceipt,
    onlyMedicalSchool: filter.onlyMedicalSchool,
    univGradeIds: filter.universityGrades?.map(({ code }) => code),
    highschoolId: filter.highschool?.id,
    middleschoolId: filter.middleschool?.id,
    onlyFreeDemoClass: filter.onlyFreeDemoClass,
    keyword: filter.keyword,
    minAge: filter.age?.min,
    maxAge: filter.age?.max,
  };
}
