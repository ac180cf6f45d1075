/*
 * Checks which query `toJobListQuery` makes of a job filter, above all when the keyword is sent
 * and when another choice drops it.
 */
import type { JobOfferSearchFilter } from '@/records/searchFilters';

import { toJobListQuery } from './jobs';

const gangnam = { id: 1, name: '강남구' };
/**
 * The first region has cities, so only their ids 1 and 2 are asked for; the second has none and is
 * asked for as 'daegu'.
 */
const addresses = [
  { id: 'seoul', name: '서울특별시', cities: [gangnam, { id: 2, name: '강동구' }] },
  { id: 'daegu', name: '대구광역시' },
];
const subjects = [{ code: '3', name: '수학' }];
const nothing = { stateIds: [], cityIds: [] };

test.each<[string, JobOfferSearchFilter, object]>([
  ['a keyword alone', { keyword: '수학' }, { keyword: '수학', ...nothing }],
  ['regions after a keyword', { keyword: '수학', addresses }, { stateIds: ['daegu'] }],
  ['what was chosen and emptied again', { keyword: '수학', addresses: [] }, nothing],
  [
    'everything else',
    { addresses, subjects, salaryType: ['SALARY_TYPE_03'] },
    { stateIds: ['daegu'], cityIds: [1, 2], subjectIds: ['3'], salaryType: ['SALARY_TYPE_03'] },
  ],
])('jobs are asked for by %s', (_, filter, query) => {
  const asked = toJobListQuery(filter);
  expect(asked).toMatchObject(query);
  // `toMatchObject` overlooks extra members, so a keyword that should have been dropped needs its
  // own check.
  expect(asked.keyword).toBe((query as JobOfferSearchFilter).keyword);
});
