/*
 * Checks when a search loads and when it keeps its filter, by changing the filter and the search
 * bar in the store and counting the calls of load and save.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { LessonRequestSearchFilter } from '@/records/searchFilters';
import { wrapper } from '@/testing/wrapper';

import {
  LessonRequestSearchFilterData,
  LessonRequestSearchFilterState,
} from '../atoms/searchFilters';
import { LoginUserIDState, LoginUserState } from '../atoms/session';
import { requests } from '../records';
import { ResetSessionAtoms } from '../sharedAtom';
import { store } from '../store';
import { useSearchPages } from './useSearchPages';

// Nothing restores a filter here: the test sets isLoading itself where the search waits for it.
jest.mock('../searchFilters/useRestoredFilters', () => ({ useRestoredFilters: () => {} }));
jest.spyOn(console, 'log').mockImplementation(() => {});

/**
 * The gender asked for becomes the row's id, so the rows show which query was answered.
 */
const load = jest.fn(async ({ gender }: { gender?: string }) => ({
  isSuccess: true,
  list: [{ id: gender ?? 'all' }],
}));
const save = jest.fn(async () => {});
/**
 * Leaves gridView out, so that a switch of view alone gives an equal query.
 */
const toQuery = ({ gender }: LessonRequestSearchFilter) => ({ gender });

const search = {
  name: 'search',
  filterAtom: LessonRequestSearchFilterData,
  barAtom: LessonRequestSearchFilterState,
  toQuery,
  load,
  records: requests,
};

beforeEach(() => {
  load.mockClear();
  store.set(ResetSessionAtoms);
  store.set(LoginUserIDState, '7');
  store.set(LoginUserState, { id: '7', userRole: 'tutor' });
});

test('a search that keeps no filter waits for none', async () => {
  await renderHook(() => useSearchPages(search), { wrapper });
  expect(load).toHaveBeenCalledTimes(1);
});

test('every change of the filter is kept and asks anew, but for another view', async () => {
  const { result } = await renderHook(() => useSearchPages({ ...search, save }), { wrapper });
  const change = (filter: LessonRequestSearchFilter) =>
    act(async () => store.set(LessonRequestSearchFilterData, filter));
  expect(load).not.toHaveBeenCalled();
  await act(async () =>
    store.set(LessonRequestSearchFilterState, (bar) => ({ ...bar, isLoading: true })),
  );
  expect(result.current.pages.rows).toEqual([{ id: 'all' }]);

  // The view turns from false to true while the query stays equal, so the count stays at 1.
  await change({ gridView: true });
  expect(load).toHaveBeenCalledTimes(1);
  // The view changes here too, but so does the query, from no gender to M: this makes the second
  // load.
  await change({ gridView: false, gender: 'M' });
  expect(result.current.pages.rows).toEqual([{ id: 'M' }]);
  // An equal filter in a new object still asks again, as the view has not changed: the third load.
  await change({ gridView: false, gender: 'M' });
  expect(load).toHaveBeenCalledTimes(3);
  await change({});
  // The empty filter at the start is not kept, but the one at the end is, because the filter
  // before it was filled.
  expect(save.mock.calls).toEqual([
    ['7', { gridView: true }],
    ['7', { gridView: false, gender: 'M' }],
    ['7', { gridView: false, gender: 'M' }],
    ['7', {}],
  ]);
});
