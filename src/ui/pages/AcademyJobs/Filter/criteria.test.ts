/*
 * Checks the texts that the job criteria give for a filter, both on the chips and on the rows of
 * the filter page.
 */
import type { JobOfferSearchFilter } from '@/records/searchFilters';
import { chipTexts, rowTexts } from '@/ui/components/search/criteria';

import { jobCriteria } from './criteria';

/**
 * The first has no cities and counts as a whole state, the second adds one city: '서울 전체 외 1'.
 */
const addresses = [
  { id: 's', name: '서울특별시', shortName: '서울' },
  { id: 'g', name: '경기도', shortName: '경기', cities: [{ id: 1, name: '광명시' }] },
];
const subjects = ['국어', '수학', '영어'].map((name) => ({ code: name, name }));

// An empty salary list reads like an unset one: the chip shows its title, the row '전체'.
test.each<[JobOfferSearchFilter, object, object]>([
  [
    { keyword: '논술' },
    { addresses: '지역', subjects: '과목', salaryType: '급여' },
    { addresses: '전체', subjects: '전체', salaryType: '전체' },
  ],
  [{ addresses }, { addresses: '서울 전체 외 1' }, { addresses: '서울 전체 외 1' }],
  [{ subjects }, { subjects: '국어 외 2' }, { subjects: '국어 외 2' }],
  [
    { salaryType: ['SALARY_TYPE_02', 'SALARY_TYPE_05'] },
    { salaryType: '월급 외 1' },
    { salaryType: '월급 외 1' },
  ],
  [{ salaryType: [] }, { salaryType: '급여' }, { salaryType: '전체' }],
])('%j on the chips and on the page', (filter, chips, rows) => {
  expect(chipTexts(jobCriteria, filter)).toEqual(expect.objectContaining(chips));
  expect(rowTexts(jobCriteria, filter)).toEqual(expect.objectContaining(rows));
});
