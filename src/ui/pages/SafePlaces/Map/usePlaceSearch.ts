import { useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';

import type { Camera } from '@/platform/map';
import type { SafePlace, SafePlaceSearchQuery } from '@/records/safePlace';
import type { SafePlaceSearchFilter } from '@/records/searchFilters';
import { LessonApiService } from '@/services/LessonApiService';
import {
  SafePlaceCoordinatesState,
  SafeTutoringPlaceSearchFilterData,
  SafeTutoringPlaceSearchFilterState,
} from '@/state/atoms/searchFilters';
import { useSystemCode } from '@/state/codes';
import { usePages } from '@/state/queries/usePages';
import { places } from '@/state/records';
import { searchedRegion, toSafePlaceQuery } from '@/state/searchFilters/safePlaces';
import { SearchFilterService } from '@/state/searchFilters/SearchFilterService';
import { useRestoredFilters } from '@/state/searchFilters/useRestoredFilters';
import { useLoginUser } from '@/state/session/useLoginUser';
import { store } from '@/state/store';
import type { Id } from '@/utils/ids';

import { askedAfter, centreOf, firstAsked, isLeftBehind, noBox } from './search';

type Filter = SafePlaceSearchFilter;

interface Search {
  query: SafePlaceSearchQuery;
  /** As it stood when this search began. */
  filter: Filter;
}

export interface FoundPlaces {
  isEmpty: boolean;
  /** The middle of what was found, unless the map shows it already. */
  centre?: { x: number; y: number };
  /** The hand has moved the map since the search began. */
  hasMovedOn: boolean;
}

const none: Search = { query: {}, filter: {} };

function keepCentre(userId: Id, { x, y }: { x: number; y: number }) {
  const centre = { userId: String(userId), avgX: String(x), avgY: String(y) };
  store.set(SafePlaceCoordinatesState, centre);
  void SearchFilterService.savePlaceCoordinates(userId, centre);
}

const changeFilter = (changes: Partial<Filter>) =>
  store.set(SafeTutoringPlaceSearchFilterData, (held) => ({ ...held, ...changes }));

function dropKeyword() {
  if (store.get(SafeTutoringPlaceSearchFilterData).keyword) changeFilter({ keyword: '' });
}

/**
 * The places that the filter lets through. What is asked for is not always the filter: a region is
 * searched whole although the filter still holds a part of the map.
 */
export function usePlaceSearch(onFound: (found: FoundPlaces) => void) {
  const queryClient = useQueryClient();
  const { user } = useLoginUser();
  const userId = user?.id;
  const { states } = useSystemCode();
  useRestoredFilters(user);
  const { isLoading: isReady } = useAtomValue(SafeTutoringPlaceSearchFilterState);

  const asked = useRef<Filter>({});
  const hasMovedOn = useRef(false);
  /** The member has chosen where to look: the map goes there whatever the hand does meanwhile. */
  const isLed = useRef(false);
  /** No answer has come yet for what the filter says now. */
  const isFilterNew = useRef(true);
  const [search, setSearch] = useState(none);
  const latest = useRef({ onFound, states });
  useLayoutEffect(() => {
    latest.current = { onFound, states };
  });

  const key = ['search_safe_place', userId, search.query];
  const pages = usePages<SafePlace>(
    key,
    async (page, signal) => {
      const { query, filter } = search;
      const whole = { ...query, page, userId: String(userId) };
      const answer = await LessonApiService.GetSafeTutoringPlace(whole, signal);
      // Another search has begun, or the map was closed or moved away.
      if (signal.aborted || userId === undefined) return answer;
      const { isSuccess, list, address, avgX, avgY } = answer;
      const centre = page === 1 && avgX && avgY ? { x: avgX, y: avgY } : undefined;
      const last = centre ?? centreOf(query);
      if (last) keepCentre(userId, last);
      if (address?.stateId)
        changeFilter({ address: searchedRegion(address, latest.current.states) });
      if (isSuccess)
        void SearchFilterService.savePlaceSearchFilter(userId, { ...filter, keyword: undefined });
      if (isSuccess && page === 1) {
        isFilterNew.current = false;
        latest.current.onFound({
          isEmpty: !list?.length,
          centre: hasMovedOn.current ? undefined : centre,
          hasMovedOn: hasMovedOn.current,
        });
      }
      return answer;
    },
    { records: places, enabled: false },
  );

  const { reload } = pages;
  useEffect(() => {
    if (search !== none) reload();
  }, [search, reload]);

  const start = useCallback((next: Filter, leadsMap = false) => {
    asked.current = next;
    hasMovedOn.current = false;
    isLed.current = leadsMap;
    const filter = store.get(SafeTutoringPlaceSearchFilterData);
    setSearch({ query: toSafePlaceQuery(next), filter });
  }, []);

  useEffect(() => {
    if (!isReady || userId === undefined) return;
    const filter = store.get(SafeTutoringPlaceSearchFilterData);
    start(firstAsked(filter, store.get(SafePlaceCoordinatesState)));
  }, [isReady, userId, start]);
  useEffect(() => dropKeyword, []);

  return {
    pages,
    /** Another object for each search. */
    current: search,
    /** Takes a choice into the filter, and searches with it. */
    change: useCallback(
      (changes: Partial<Filter>) => {
        changeFilter(changes);
        isFilterNew.current ||= !('xLeft' in changes);
        start(askedAfter(asked.current, changes), !!changes.address);
      },
      [start],
    ),
    /** Searches with another filter, wherever the map is. */
    replace: useCallback(
      (filter: Filter) => {
        const next = { ...filter, keyword: undefined };
        store.set(SafeTutoringPlaceSearchFilterData, next);
        isFilterNew.current = true;
        start({ ...next, ...noBox }, true);
      },
      [start],
    ),
    /** The next search is for no keyword. */
    forgetKeyword: useCallback(() => {
      dropKeyword();
      asked.current = { ...asked.current, keyword: '' };
    }, []),
    /** The hand has moved the map. Who has left the part that is being searched awaits it no more. */
    moveOn(camera: Camera) {
      hasMovedOn.current = !isLed.current;
      if (isFilterNew.current || !pages.isReloading || !pages.rows) return;
      if (isLeftBehind(search.query, camera)) void queryClient.cancelQueries({ queryKey: key });
    },
  };
}
