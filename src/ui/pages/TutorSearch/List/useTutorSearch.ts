/*
 * Runs the tutor search on two atoms, one for the filter that is searched and one for the bar, and
 * returns what useSearchPages makes of them.
 */
import { useSetAtom } from 'jotai';
import { useEffect } from 'react';

import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import {
  LessonTutorSearchFilterData,
  LessonTutorSearchFilterState,
} from '@/state/atoms/searchFilters';
import { useSearchPages } from '@/state/queries/useSearchPages';
import { tutors } from '@/state/records';
import { SearchFilterService } from '@/state/searchFilters/SearchFilterService';
import { toTutorListQuery } from '@/state/searchFilters/tutors';
import { useKeywordForThisVisit } from '@/ui/components/search/useKeywordForThisVisit';

/** The tutors that the filter lets through. */
export function useTutorSearch() {
  const setBar = useSetAtom(LessonTutorSearchFilterState);
  useKeywordForThisVisit(LessonTutorSearchFilterData);
  const search = useSearchPages({
    name: 'TutorListTab',
    filterAtom: LessonTutorSearchFilterData,
    barAtom: LessonTutorSearchFilterState,
    toQuery: toTutorListQuery,
    // Both flags come after the spread, so they win over fields of the same name in the query.
    load: (query, signal) =>
      LessonTutorApiService.GetList(
        { ...query, isBookmarked: false, isBookmarking: false },
        signal,
      ),
    save: SearchFilterService.saveLessonSearchFilter,
    records: tutors,
  });

  const { filter } = search;
  // A changed filter without a keyword closes the bar and empties its text; the bar's other fields
  // are kept. With a keyword the bar stays as it is.
  useEffect(() => {
    if (!filter.keyword) setBar((bar) => ({ ...bar, isOpened: false, keyword: '' }));
  }, [filter, setBar]);

  return search;
}
