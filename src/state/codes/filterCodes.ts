/*
 * Passes the code tables on under other property names. Each property is a getter, so making the
 * object builds no list; spreading or copying it would read them all.
 */
import type { CodeTables } from '@/records/codes';

import type { RequestFilterCodes } from '../searchFilters/requestFilter';
import type { TutorFilterCodes } from '../searchFilters/tutorFilter';

/** The code tables under the names of the saved filters, which read only the lists they need. */
export const toFilterCodes = (tables: CodeTables): TutorFilterCodes & RequestFilterCodes => ({
  // These are the groups, not the flat list that the tables call `subjects`.
  get subjects() {
    return tables.subjectGroups;
  },
  get universities() {
    return tables.universities;
  },
  // This list keeps majors that occur in several departments; the tables' own `universityMajors`
  // has each id once.
  get universityMajors() {
    return tables.listFormUniversityMajors;
  },
  get universityGrades() {
    return tables.universityGrades;
  },
  get highschools() {
    return tables.highschools;
  },
  get middleschools() {
    return tables.middleschools;
  },
  get passcaseCategories() {
    return tables.passcaseCategories;
  },
  get passcaseTypes() {
    return tables.passcaseTypes;
  },
  get lessonRequestPlaces() {
    return tables.lessonRequestPlaces;
  },
  get lessonGrades() {
    return tables.lessonGrades;
  },
});
