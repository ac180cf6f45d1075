/*
 * Verifies which chips the tutor search bar marks for a given filter. Each case puts a filter in
 * the store, mounts the bar and reads the props that reached a mocked FilterBar.
 */
import 'fake-indexeddb/auto';
import type { LessonTutorSearchFilter } from '@/records/searchFilters';
import { LessonTutorSearchFilterData } from '@/state/atoms/searchFilters';
import { LoginUserIDState, LoginUserState } from '@/state/atoms/session';
import { store } from '@/state/store';
import { openStack } from '@/testing/stack';
import { FilterBar } from '@/ui/components/search/FilterBar';

import { LessonTutorSearchFilterBar } from './LessonTutorSearchFilterBar';

// The mock draws nothing; it exists to record its props.
jest.mock('@/ui/components/search/FilterBar', () => ({ FilterBar: jest.fn(() => null) }));

const Bar = () => <LessonTutorSearchFilterBar showToast={() => {}} />;

const university = { id: 1, name: '한국대학교' };
const filter: LessonTutorSearchFilter = { gender: 'M', payPrice: 30, university };

// The bar reads the signed-in user, so both session atoms are filled before each case.
beforeEach(() => {
  store.set(LoginUserIDState, '7');
  store.set(LoginUserState, { id: '7', userRole: 'parent' });
});

test.each<[string, LessonTutorSearchFilter, string[]]>([
  ['what was chosen', filter, ['남자', '30만원 이하', '한국대학교']],
  [
    'the university for a part that its chip does not name',
    { onlyGraduated: true },
    ['필터', '대학정보'],
  ],
  [
    'the page for what has no chip',
    { ...filter, onlyCashReceipt: true, keyword: '민지' },
    ['필터'],
  ],
  ['nothing for a wish that goes with the subjects', { onlyAllSubject: true }, []],
])('the chips mark %s', async (_, held, marked) => {
  // Must precede the mounting, so that the bar renders with this filter.
  store.set(LessonTutorSearchFilterData, held);
  const stack = await openStack({ Bar: { component: Bar } });
  // The last call holds the props of the latest render, after any earlier ones.
  const { hasFilters, chips } = jest.mocked(FilterBar).mock.lastCall![0];
  // The mark for the filter page is put first, so expected lists start with it. With a keyword
  // held, the chips are all unselected and that mark is what remains.
  expect([
    ...(hasFilters ? ['필터'] : []),
    ...chips.flatMap(({ name, selected }) => (selected ? name : [])),
  ]).toEqual(marked);
  await stack.close();
});
