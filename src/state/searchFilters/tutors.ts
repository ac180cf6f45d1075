/*
 * Describes each field of the tutor search once, in a table from which both the server query and
 * the stored copy are made. In an entry, `ask` gives the field's part of the query, while `keep`
 * writes it to the stored record and reads it back with the help of the code tables. The names
 * differ between the three forms, so a new field needs its name in the query and in the record
 * here.
 */
import type { LessonTutorSearchFilter } from '@/records/searchFilters';
import type { LessonTutorSearchFilterDataSchema } from '@/storage/schemas';
import { regionIds } from '@/utils/regionIds';

import { isOnline, sent, sentCode, sentCodes, sentId } from './asked';
import { copyBy, type Fields, queryBy } from './fields';
import { findRow, itemsOf, kept, keptCode, keptItems, keptRow } from './kept';

type Filter = LessonTutorSearchFilter;
type Stored = typeof LessonTutorSearchFilterDataSchema;

/** The tutor search of students and parents. */
const fields: Fields<Filter, Stored> = {
  // It ends with the visit of the search.
  keyword: { ask: sent('keyword'), keep: { write: () => ({}), read: ({ keyword }) => keyword } },
  gender: { ask: sent('gender'), keep: kept('gender') },
  payPrice: { ask: sent('payPrice'), keep: kept('payPrice') },
  onlyFreeDemoClass: { ask: sent('onlyFreeDemoClass'), keep: kept('onlyFreeDemoClass') },
  onlyCashReceipt: { ask: sent('onlyCashReceipt'), keep: kept('onlyCashReceipt') },
  age: {
    // The bounds go out as they are, including an upper bound of -1.
    ask: (age) => ({ minAge: age?.min, maxAge: age?.max }),
    keep: {
      write: (age) => ({ minAge: age?.min, maxAge: age?.max }),
      // Gives an object even when neither bound was stored.
      read: ({ minAge, maxAge }) => ({ min: minAge, max: maxAge }),
    },
  },
  subjects: {
    ask: sentCodes('subjectIds'),
    keep: keptItems('subjectIds', String, ({ subjects }) => subjects),
  },
  onlyAllSubject: { ask: sent('onlyAllSubject'), keep: kept('onlyAllSubject') },
  specializedSubject: {
    ask: sentCode('specializedSubjectId'),
    keep: {
      write: keptCode('specializedSubject').write,
      // Wraps the one code in a list for itemsOf and takes the first match. No code, or one that
      // the subjects don't hold, gives undefined.
      read: ({ specializedSubject: code }, codes) =>
        itemsOf(code ? [code] : [], () => codes.subjects)[0],
    },
  },
  lessonMethod: { ask: sentCode('lessonMethod'), keep: keptCode('lessonMethod') },
  addresses: {
    ask(regions, filter) {
      // Lessons online are bound to no place, so chosen regions are passed over. Both lists are
      // then sent empty rather than left out.
      const { stateIds, cityIds } = regionIds(isOnline(filter) ? [] : regions);
      return { stateIds, cityIds };
    },
    keep: kept('address'),
  },
  university: {
    // The university's own id is not sent: without a chosen campus the query says nothing of it.
    ask: (university) => ({ campusId: university?.campus?.id }),
    keep: {
      // Both ids are stored, because a campus is found again only through its university.
      write: (university) => ({
        universityId: university?.id,
        campusId: university?.campus?.id,
      }),
      read({ universityId, campusId }, codes) {
        const university = findRow(universityId, () => codes.universities);
        const campus = findRow(campusId, () => university?.campuses ?? []);
        // A copy carries the campus, so the row in the shared code table stays unchanged. Without
        // a university the campus is dropped, too.
        return university && { ...university, campus };
      },
    },
  },
  universityMajor: {
    // With major 7 and onlyMedicalSchool set, no univMajorId is sent, though the filter itself
    // still holds the major.
    ask: (major, { onlyEducationRelated, onlyMedicalSchool }) => ({
      // These have majors of their own.
      univMajorId: onlyEducationRelated || onlyMedicalSchool ? undefined : major?.id,
    }),
    keep: keptRow('universityMajorId', (codes) => codes.listFormUniversityMajors),
  },
  passcaseCategory: {
    // The query wants a list, so category 1 becomes [1]. No category, or an id of 0, leaves the
    // key undefined.
    ask: (category) => ({ passCategoryIds: category?.id ? [category.id] : undefined }),
    keep: keptRow('passcaseCategoryId', (codes) => codes.passcaseCategories),
  },
  passcaseType: {
    ask: (type) => ({ passTypeIds: type?.id ? [type.id] : undefined }),
    keep: keptRow('passCaseTypeId', (codes) => codes.passcaseTypes),
  },
  onlyGraduated: { ask: sent('onlyGraduated'), keep: kept('onlyGraduated') },
  onlyEducationRelated: { ask: sent('onlyEducation'), keep: kept('onlyEducationRelated') },
  onlyMedicalSchool: { ask: sent('onlyMedicalSchool'), keep: kept('onlyMedicalSchool') },
  universityGrades: {
    ask: sentCodes('univGradeIds'),
    keep: keptItems('universityGradeIds', Number, (codes) => codes.universityGrades),
  },
  highschool: {
    ask: sentId('highschoolId'),
    keep: keptRow('highSchoolId', (codes) => codes.highschools),
  },
  middleschool: {
    ask: sentId('middleschoolId'),
    keep: keptRow('middleSchoolId', (codes) => codes.middleschools),
  },
};

export const toTutorListQuery = queryBy<Filter>(fields);
export const tutorFilterCopy = copyBy<Filter, Stored>(fields);
