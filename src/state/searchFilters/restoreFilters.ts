import type { PrimitiveAtom } from 'jotai';

import type { CodeTables } from '@/records/codes';
import type { LoginUser } from '@/records/user';
import { sameId } from '@/utils/ids';

import {
  LessonRequestSearchFilterData,
  LessonRequestSearchFilterState,
  LessonTutorSearchFilterData,
  LessonTutorSearchFilterState,
  SafePlaceCoordinatesState,
  SafeTutoringPlaceSearchFilterData,
  SafeTutoringPlaceSearchFilterState,
  type SearchBar,
} from '../atoms/searchFilters';
import { LoginUserIDState } from '../atoms/session';
import { store } from '../store';
import { SearchFilterService } from './SearchFilterService';
import { requestFilterOfTutor, tutorFilterOfRequests, withRegionNames } from './startFilters';

/** A filter that arrives after a logout must not greet the next member. */
const isSignedIn = ({ id }: LoginUser) => sameId(store.get(LoginUserIDState), id);

export const isFilled = <T extends object>(filter: T | undefined): filter is T =>
  filter !== undefined && Object.keys(filter).length > 0;

/** A copy on this device that can't be read is none: the list must load all the same. */
const readCopy = <Filter>(copy: Promise<Filter>) => copy.catch(() => undefined);

/** Puts the last filter of a search back, unless the member chooses another one before it comes. */
function untilChosen<Filter>(
  filterAtom: PrimitiveAtom<Filter> & { init: Filter },
  barAtom: PrimitiveAtom<SearchBar>,
) {
  // A search that loads already gets the filter of the member's other role.
  const before = store.get(barAtom).isLoading ? store.get(filterAtom) : filterAtom.init;
  return (filter: Filter | undefined) => {
    if (filter && store.get(filterAtom) === before) store.set(filterAtom, filter);
  };
}

async function lastRequestFilter(user: LoginUser, codes: CodeTables) {
  const saved = await readCopy(SearchFilterService.getRequestSearchFilter(user.id, codes));
  return isFilled(saved) ? saved : requestFilterOfTutor(user);
}

async function restoreRequestFilter(user: LoginUser, codes: CodeTables) {
  const putBack = untilChosen(LessonRequestSearchFilterData, LessonRequestSearchFilterState);
  const filter = user.userRole === 'tutor' ? await lastRequestFilter(user, codes) : undefined;
  if (!isSignedIn(user)) return;
  putBack(filter);
  const { keyword } = store.get(LessonRequestSearchFilterData);
  // The list loads once this is raised, also when its keyword box opens with the saved word.
  store.set(LessonRequestSearchFilterState, (bar) =>
    keyword
      ? { keyword, isOpened: true, isLoading: true, isFocused: false }
      : { ...bar, isLoading: true },
  );
}

async function restoreTutorFilter(user: LoginUser, codes: CodeTables) {
  const putBack = untilChosen(LessonTutorSearchFilterData, LessonTutorSearchFilterState);
  const saved = await readCopy(SearchFilterService.getLessonSearchFilter(user.id, codes));
  if (!isSignedIn(user)) return;
  // A copy without a criterion is a choice, too: the member has taken them all back.
  putBack(saved ?? tutorFilterOfRequests(user.requests));
  store.set(LessonTutorSearchFilterState, (bar) => ({ ...bar, isLoading: true }));
}

/** The map opens where it was left, once it is known where that is. */
async function restorePlaceSearch(user: LoginUser, codes: CodeTables) {
  const putBack = untilChosen(
    SafeTutoringPlaceSearchFilterData,
    SafeTutoringPlaceSearchFilterState,
  );
  const [filter, centre] = await Promise.all([
    readCopy(SearchFilterService.getPlaceSearchFilter(user.id)),
    readCopy(SearchFilterService.getPlaceCoordinates(user.id)),
  ]);
  if (!isSignedIn(user)) return;
  if (isFilled(filter)) putBack(withRegionNames(filter, codes.states));
  if (centre) store.set(SafePlaceCoordinatesState, centre);
  store.set(SafeTutoringPlaceSearchFilterState, (bar) => ({ ...bar, isLoading: true }));
}

/** Each search has its last filter again, or starts with one that fits the member. */
export const restoreFilters = (user: LoginUser, codes: CodeTables) =>
  Promise.all([
    restoreRequestFilter(user, codes),
    restoreTutorFilter(user, codes),
    restorePlaceSearch(user, codes),
  ]);
