/*
 * Ties the filter bar to two atoms: one holds the filter that is searched with, the other the
 * bar's own state with its keyword. The chips, the view button and the search field merge single
 * changes into the filter, while the filter page replaces it whole. Two effects keep things in
 * step: one writes the default view, the other empties the bar's keyword once the filter has lost
 * its own.
 */
import { useAtom, useSetAtom } from 'jotai';
import { useEffect, useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonRequestSearchFilter } from '@/records/searchFilters';
import {
  LessonRequestSearchFilterData,
  LessonRequestSearchFilterState,
} from '@/state/atoms/searchFilters';
import { useLoginUser } from '@/state/session/useLoginUser';
import { ViewModeButton } from '@/ui/components/search/BarButtons';
import { FilterBar } from '@/ui/components/search/FilterBar';
import { useChips } from '@/ui/components/search/useChips';

import { requestCriteria } from './criteria';

/** The filters of the request search. A keyword stays beside them until it is cleared. */
export function LessonRequestSearchFilterBar({ gridMode }: { gridMode: boolean }) {
  const navigation = useAppNavigation();
  const { isTutor } = useLoginUser();
  const [filter, setFilter] = useAtom(LessonRequestSearchFilterData);
  // Merges into the newest filter, not the rendered one, so two changes in a row both last.
  const change = (changes: Partial<LessonRequestSearchFilter>) =>
    setFilter((held) => ({ ...held, ...changes }));
  const chips = useChips(requestCriteria, { filter, change, subjectsFor: 'tutee' });

  const { gridView } = filter;
  // Writes the default only while no view is set; a stored false, the list view, is left alone.
  useEffect(() => {
    if (gridMode && gridView === undefined) setFilter((held) => ({ ...held, gridView: true }));
  }, [gridMode, gridView, setFilter]);

  // The filter page can end the search for a keyword, too.
  const { keyword } = filter;
  // Remembers the keyword of the previous run. Only the step from a keyword to none clears the
  // bar, so a bar without a searched keyword is not emptied on mount.
  const lastKeyword = useRef(keyword);
  const setBar = useSetAtom(LessonRequestSearchFilterState);
  useEffect(() => {
    if (lastKeyword.current && !keyword) setBar((bar) => ({ ...bar, keyword: '' }));
    lastKeyword.current = keyword;
  }, [keyword, setBar]);

  return (
    <FilterBar
      barAtom={LessonRequestSearchFilterState}
      keyword={keyword}
      first={
        gridMode && (
          <ViewModeButton
            isGridView={gridView ?? true}
            onPress={() => change({ gridView: !(gridView ?? true) })}
          />
        )
      }
      onFilterPress={() =>
        navigation.navigate('SearchLessonRequestFilterPage', {
          initialValue: filter,
          onComplete: setFilter,
        })
      }
      hint={{
        key: 'searchFilter_lessonRequest',
        text: '나에게 맞는 학생을 빠르게 찾아보세요',
        isShown: isTutor,
      }}
      placeholder="닉네임 또는 키워드 입력"
      onSearch={(keyword) => change({ keyword })}
      chips={chips}
    />
  );
}
