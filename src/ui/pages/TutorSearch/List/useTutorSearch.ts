import { useSetAtom } from 'jotai';
import { useEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { LessonTutorSearchFilterData, LessonTutorSearchFilterState } from '@/state/atoms';
import { useSearchPages } from '@/state/queries/useSearchPages';
import { tutors } from '@/state/records';
import { SearchFilterService } from '@/state/searchFilters/SearchFilterService';
import { toTutorListQuery } from '@/state/searchFilters/tutors';

/** The keyword ends with the visit of the page. */
function useKeywordForThisVisit() {
  const navigation = useAppNavigation();
  const setFilter = useSetAtom(LessonTutorSearchFilterData);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () =>
        setFilter((held) => {
          const { keyword, ...others } = held;
          return keyword ? others : held;
        }),
      ),
    [navigation, setFilter],
  );
}

/** The tutors that the filter lets through. */
export function useTutorSearch() {
  const setBar = useSetAtom(LessonTutorSearchFilterState);
  useKeywordForThisVisit();
  const search = useSearchPages({
    name: 'TutorListTab',
    filterAtom: LessonTutorSearchFilterData,
    barAtom: LessonTutorSearchFilterState,
    toQuery: toTutorListQuery,
    load: (query, signal) =>
      LessonTutorApiService.GetList(
        { ...query, isBookmarked: false, isBookmarking: false },
        signal,
      ),
    save: SearchFilterService.saveLessonSearchFilter,
    records: tutors,
  });

  const { filter } = search;
  useEffect(() => {
    if (!filter.keyword) setBar((bar) => ({ ...bar, isOpened: false, keyword: '' }));
  }, [filter, setBar]);

  return search;
}
