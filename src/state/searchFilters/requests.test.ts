/*
 * Checks which query toRequestListQuery makes of a filter. Each row gives a title, a filter and
 * the part of the query expected beyond the search order.
 */
import type { LessonRequestSearchFilter } from '@/records/searchFilters';

import { toRequestListQuery } from './requests';

/**
 * One state without cities, one city with a town and one city without: only the deepest choice of
 * each branch is asked for, so 'g' and 1 don't appear in the expected ids.
 */
const addresses = [
  { id: 's', name: '서울특별시' },
  {
    id: 'g',
    name: '경기도',
    cities: [
      { id: 1, name: '수원시', towns: [{ id: 9, name: '권선동' }] },
      { id: 2, name: '성남시' },
    ],
  },
];
const always = { searchOrder: 'order_created' };
/**
 * Without regions the lists are sent empty; only the search for online lessons leaves them out.
 */
const noRegions = { stateIds: [], cityIds: [], townIds: [] };

test.each<[string, LessonRequestSearchFilter, object]>([
  ['the order alone for an empty filter', {}, noRegions],
  [
    'regions as deep as they were chosen',
    { addresses },
    { stateIds: ['s'], cityIds: [2], townIds: [9] },
  ],
  [
    'no regions for lessons by video',
    { addresses, lessonMethod: { code: 'online', name: '' } },
    { lessonMethod: 'online' },
  ],
  [
    'codes alone, and none for "all"',
    {
      subjects: [{ code: '201', name: '수학' }],
      lessonGrades: [{ code: 7, name: '중2' }],
      requirementState: { name: '전체' },
      temperatureChat: { code: '', name: '' },
      temperatureLesson: { code: 'over365', name: '' },
    },
    { subjectIds: ['201'], lessonGradeIds: [7], temperatureLesson: 'over365', ...noRegions },
  ],
  [
    'no word of the view',
    { gridView: false, authChild: false },
    { authChild: false, ...noRegions },
  ],
])('asks for %s', (_, filter, query) => {
  // The trip through JSON drops undefined properties, so the comparison is with what can really be
  // sent.
  expect(JSON.parse(JSON.stringify(toRequestListQuery(filter)))).toEqual({ ...always, ...query });
});
