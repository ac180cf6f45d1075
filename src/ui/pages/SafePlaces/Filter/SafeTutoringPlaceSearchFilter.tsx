/*
 * Connects the filter bar above the map to the search. The chosen filter is read from one atom,
 * while the state of the bar itself lives in another; a chip or a typed keyword goes out through
 * change, and the page of all filters answers with a whole filter through replace. The caller owns
 * the search and does the searching.
 */
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useMemo } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { SafePlaceSearchQuery } from '@/records/safePlace';
import type { SafePlaceSearchFilter } from '@/records/searchFilters';
import {
  SafeTutoringPlaceSearchFilterData,
  SafeTutoringPlaceSearchFilterState,
} from '@/state/atoms/searchFilters';
import { useSafeTutoringPlaceCommon } from '@/state/hooks/useSafeTutoringPlaceCommon';
import { Color, Style } from '@/theme';
import { FilterBar } from '@/ui/components/search/FilterBar';
import { useChips } from '@/ui/components/search/useChips';

import { hasFilters, placeCriteria } from './criteria';

interface Props {
  /** The search that runs, or has run last. */
  current: { query: SafePlaceSearchQuery };
  /** Takes a choice into the filter, and searches. */
  change: (changes: Partial<SafePlaceSearchFilter>) => void;
  /** Searches with another filter. */
  replace: (filter: SafePlaceSearchFilter) => void;
  /**
   * Called when the keyword is cleared in the bar, apart from change.
   */
  forgetKeyword: () => void;
  /**
   * Hands the layout of the whole bar to the caller, which can read its height from the event.
   */
  onLayout: (event: LayoutChangeEvent) => void;
}

/** The filters of the map. */
export function SafeTutoringPlaceSearchFilter({
  current,
  change,
  replace,
  forgetKeyword,
  onLayout,
}: Props) {
  const navigation = useAppNavigation();
  const filter = useAtomValue(SafeTutoringPlaceSearchFilterData);
  const { safePlaceCommonState: codes, missing } = useSafeTutoringPlaceCommon();
  // Kept between renders, so that the criteria change just when the codes or their loading state
  // do.
  const criteria = useMemo(() => placeCriteria(codes, missing), [codes, missing]);
  const chips = useChips(criteria, { filter, change });

  const setBar = useSetAtom(SafeTutoringPlaceSearchFilterState);
  // Runs on unmount alone, as setBar is stable. The atom outlives this component, so without it
  // the bar would come back open, focused or with an old keyword; its other fields and the chosen
  // filter stay.
  useEffect(
    () => () => setBar((bar) => ({ ...bar, isOpened: false, isFocused: false, keyword: '' })),
    [setBar],
  );
  return (
    <View style={bar} onLayout={onLayout}>
      <FilterBar
        barAtom={SafeTutoringPlaceSearchFilterState}
        keyword={current.query.keyword}
        hasFilters={hasFilters(filter)}
        onFilterPress={() =>
          navigation.navigate('SafeTutoringPlaceFilterPage', {
            initialValue: filter,
            onComplete: replace,
          })
        }
        placeholder="예 : 강남 스터디 카페"
        onSearch={(keyword) => change({ keyword })}
        onClear={forgetKeyword}
        chips={chips}
      />
    </View>
  );
}

/**
 * The height is a minimum, so the bar can grow with its content.
 */
const bar = Style({ position: { t: 0, l: 0, r: 0 }, minH: 60, bgColor: Color.White });
