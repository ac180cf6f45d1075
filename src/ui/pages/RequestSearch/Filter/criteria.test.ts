/*
 * Puts each filter through both readings of the criteria: the atom behind the chips and the texts
 * of the page's rows. A case holds the filter, the expected chips and the expected rows. Only the
 * keys named in a case are compared, so an empty object demands nothing.
 */
import type { LessonRequestSearchFilter } from '@/records/searchFilters';
import { LessonRequestSearchFilterData } from '@/state/atoms/searchFilters';
import { store } from '@/state/store';
import { rowTexts } from '@/ui/components/search/criteria';

import { LessonRequestSearchFilterValue, requestCriteria } from './criteria';

/**
 * One region without cities, one city without towns and one city with two towns. Chips count a
 * region or its cities, 1 + 2 = 3, hence '외 2'; rows go down to the towns, 1 + 1 + 2 = 4, hence '외
 * 3'.
 */
const addresses = [
  { id: 's', name: '서울특별시', shortName: '서울' },
  {
    id: 'g',
    name: '경기도',
    shortName: '경기',
    cities: [
      { id: 2, name: '성남시 분당구' },
      {
        id: 1,
        name: '수원시 권선구',
        towns: [
          { id: 8, name: '권선동' },
          { id: 9, name: '세류동' },
        ],
      },
    ],
  },
];
/**
 * The name is empty, so the expected texts can come only from the code.
 */
const warm = { code: 'over365', name: '' };

test.each<[LessonRequestSearchFilter, object, object]>([
  [
    {},
    { addresses: '지역', budgetPrice: '수업료', authChild: '인증정보' },
    { addresses: '전체', budgetPrice: '전체', authChild: '', temperatureChat: '전체' },
  ],
  [{ addresses }, { addresses: '서울 전체 외 2' }, { addresses: '서울 전체 외 3' }],
  [
    { addresses: addresses.slice(1) },
    { addresses: '성남시 분당구 외 1' },
    { addresses: '경기 성남시 분당구 전체 외 2' },
  ],
  [
    { budgetPrice: 999 },
    { budgetPrice: '제한없이 협의가능' },
    { budgetPrice: '제한없이 협의 가능' },
  ],
  [{ budgetPrice: 30 }, { budgetPrice: '30만원 이상 전체' }, { budgetPrice: '30만원 이상 전체' }],
  // As the device gives them back: by their codes alone.
  [
    {
      lessonMethod: { code: 'online', name: '' },
      requirementState: { code: 'needed', name: '' },
      searchOrder: { code: 'order_accessed', name: '' },
    },
    {
      lessonMethod: '화상과외',
      requirementState: '과외급함',
      searchOrder: '최근 접속 순',
    },
    { lessonMethod: '화상과외', requirementState: '과외급함', searchOrder: '최근 접속 순' },
  ],
  [
    { authChild: true, authSchool: true, temperatureChat: warm, temperatureLesson: warm },
    { authChild: '자녀, 학교', temperatureChat: '평판온도' },
    { authChild: '자녀, 학교', temperatureChat: '모두 36.5도 이상' },
  ],
  [{ temperatureLesson: warm }, {}, { temperatureChat: '수업과 마무리 36.5도 이상' }],
])('%j on a chip and on the page', (filter, chips, rows) => {
  // The store is shared by the cases; setting the whole filter keeps one case from leaking into
  // the next.
  store.set(LessonRequestSearchFilterData, filter);
  expect(store.get(LessonRequestSearchFilterValue)).toMatchObject(chips);
  expect(rowTexts(requestCriteria, filter)).toMatchObject(rows);
});
