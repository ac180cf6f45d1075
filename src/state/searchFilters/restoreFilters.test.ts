/*
 * Runs restoreFilters against the real store with a mocked service, and looks at the filter and
 * search bar atoms afterwards. Every test starts signed in as member '7' with a saved request
 * filter and no other copies. The cases cover what is put back, what a choice made meanwhile
 * keeps, and that a list loads even without a readable copy.
 */
import type { CodeTables } from '@/records/codes';
import type { LoginUser } from '@/records/user';
import {
  LessonRequestSearchFilterData,
  LessonRequestSearchFilterState,
  LessonTutorSearchFilterData,
  SafeTutoringPlaceSearchFilterData,
} from '@/state/atoms/searchFilters';
import { LoginUserIDState } from '@/state/atoms/session';
import { ResetSessionAtoms } from '@/state/sharedAtom';
import { store } from '@/state/store';

import { restoreFilters } from './restoreFilters';
import { SearchFilterService } from './SearchFilterService';

const requestFilter = jest.spyOn(SearchFilterService, 'getRequestSearchFilter');
const tutorFilter = jest.spyOn(SearchFilterService, 'getLessonSearchFilter');
const placeFilter = jest.spyOn(SearchFilterService, 'getPlaceSearchFilter');
jest.spyOn(SearchFilterService, 'getPlaceCoordinates').mockResolvedValue(undefined);

/**
 * The restoring code itself reads only the states from the tables; the rest goes to the mocked
 * service.
 */
const codes = { states: [] } as unknown as CodeTables;
const tutor: LoginUser = { id: '7', userRole: 'tutor' };

// The reset comes first and the sign-in after it, because filters are dropped unless the stored id
// matches the user's.
beforeEach(() => {
  store.set(ResetSessionAtoms);
  store.set(LoginUserIDState, '7');
  requestFilter.mockResolvedValue({ keyword: '수학' });
  tutorFilter.mockResolvedValue(undefined);
  placeFilter.mockResolvedValue(undefined);
});

test('a search that opens with its saved word loads its list, too', async () => {
  await restoreFilters(tutor, codes);
  expect(store.get(LessonRequestSearchFilterData)).toEqual({ keyword: '수학' });
  expect(store.get(LessonRequestSearchFilterState)).toEqual({
    keyword: '수학',
    isOpened: true,
    isLoading: true,
    isFocused: false,
  });
});

// The two kinds of empty differ here: {} is a saved choice, undefined means that nothing was
// saved.
test('a filter without a criterion stays so, and only a missing one is made of the own request', async () => {
  const parent: LoginUser = {
    id: '7',
    userRole: 'parent',
    requests: [{ id: '1', subjects: [{ id: '3', name: '영어' }] }],
  };
  tutorFilter.mockResolvedValue({});
  await restoreFilters(parent, codes);
  expect(store.get(LessonTutorSearchFilterData)).toEqual({});
  // No reset is needed in between: the bar is loading by now, so the {} of the first run counts as
  // the starting value and may be replaced.
  tutorFilter.mockResolvedValue(undefined);
  await restoreFilters(parent, codes);
  expect(store.get(LessonTutorSearchFilterData)).toMatchObject({ subjects: [{ code: '3' }] });
});

// Filters are compared by identity with the atom's initial value, so even a newly set {} counts as
// chosen.
test('what is chosen before the last filter is back stays, also a filter without a criterion', async () => {
  tutorFilter.mockResolvedValue({ gender: 'M' });
  placeFilter.mockResolvedValue({ keyword: '카페' });
  store.set(LessonRequestSearchFilterData, { gender: 'F' });
  store.set(LessonTutorSearchFilterData, {});
  // Not awaited yet: the starting values are taken synchronously, and the next choice falls
  // between them and the arrival of the copies.
  const restored = restoreFilters(tutor, codes);
  store.set(SafeTutoringPlaceSearchFilterData, { searchOrder: 'order_created' });
  await restored;
  expect(store.get(LessonRequestSearchFilterData)).toEqual({ gender: 'F' });
  expect(store.get(LessonTutorSearchFilterData)).toEqual({});
  expect(store.get(SafeTutoringPlaceSearchFilterData)).toEqual({ searchOrder: 'order_created' });
});

// The id is cleared while the copies are still on their way, so the sign-in check fails and the
// saved word is not put back.
test('a filter that arrives after a logout is dropped', async () => {
  const restored = restoreFilters(tutor, codes);
  store.set(LoginUserIDState, undefined);
  await restored;
  expect(store.get(LessonRequestSearchFilterData)).toEqual({});
});

test('a list loads without a copy that can be read, and where none is kept', async () => {
  requestFilter.mockRejectedValue(new Error('broken'));
  // With no tutor introduction there is no substitute filter either, yet the list has to load.
  await restoreFilters({ ...tutor, tutors: [] }, codes);
  expect(store.get(LessonRequestSearchFilterState).isLoading).toBe(true);
  // Clears the loading mark of the first run, which would otherwise satisfy the next check.
  store.set(ResetSessionAtoms);
  store.set(LoginUserIDState, '7');
  // For this role the request filter is not read at all.
  await restoreFilters({ id: '7', userRole: 'tutee' }, codes);
  expect(store.get(LessonRequestSearchFilterState).isLoading).toBe(true);
  expect(store.get(LessonRequestSearchFilterData)).toEqual({});
});
