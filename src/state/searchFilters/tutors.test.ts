/*
 * Checks which query toTutorListQuery makes of a tutor filter, one table row for each case: the
 * title, the filter, and the query expected. Both region lists are expected in each case, empty
 * when no region counts.
 */
import type { LessonTutorSearchFilter } from '@/records/searchFilters';

import { toTutorListQuery } from './tutors';

/**
 * Seoul has cities chosen, so 1 and 15 are sent and not 's'. The second state has none and goes
 * out whole as 'g'. Town 9 is not sent.
 */
const addresses = [
  {
    id: 's',
    name: '서울특별시',
    cities: [
      { id: 1, name: '강남구', towns: [{ id: 9, name: '대치동' }] },
      { id: 15, name: '서초구' },
    ],
  },
  { id: 'g', name: '경기도', cities: [] },
  // An own request without a region leaves such a branch.
  { id: '', name: '', cities: [{ id: 0, name: '' }] },
];
const major = { universityMajor: { id: 7, name: '수학' } };

/**
 * The trip through JSON drops keys that are undefined, which leaves what a request can carry.
 */
const sent = (filter: LessonTutorSearchFilter) =>
  JSON.parse(JSON.stringify(toTutorListQuery(filter)));

// An upper age of -1 and an empty keyword must pass unchanged.
test.each<[string, LessonTutorSearchFilter, object]>([
  ['nothing for an empty filter', {}, { stateIds: [], cityIds: [] }],
  [
    'cities, and states that were chosen whole',
    { addresses },
    { stateIds: ['g'], cityIds: [1, 15] },
  ],
  [
    'no regions for lessons by video',
    { addresses, lessonMethod: { code: 'online', name: '' } },
    { lessonMethod: 'online', stateIds: [], cityIds: [] },
  ],
  [
    'the campus alone of a university',
    { university: { id: 1, name: '한국대학교', campus: { id: 2 } }, ...major },
    { campusId: 2, univMajorId: 7, stateIds: [], cityIds: [] },
  ],
  [
    'no major beside schools that have their own',
    { ...major, onlyMedicalSchool: true },
    { onlyMedicalSchool: true, stateIds: [], cityIds: [] },
  ],
  [
    'ids for what was picked, and ages as they are',
    {
      subjects: [{ code: 'm', name: '수학' }],
      specializedSubject: { code: 'm', name: '수학' },
      passcaseCategory: { id: 1 },
      universityGrades: [{ code: 23, name: '23학번' }],
      age: { min: 20, max: -1 },
      keyword: '',
    },
    {
      subjectIds: ['m'],
      specializedSubjectId: 'm',
      passCategoryIds: [1],
      univGradeIds: [23],
      minAge: 20,
      maxAge: -1,
      keyword: '',
      stateIds: [],
      cityIds: [],
    },
  ],
])('a search sends %s', (_, filter, query) => {
  expect(sent(filter)).toEqual(query);
});
