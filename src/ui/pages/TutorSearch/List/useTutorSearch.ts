import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useMemo } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { LessonTutorSearchFilterData, LessonTutorSearchFilterState } from '@/state/atoms';
import { usePages } from '@/state/queries/usePages';
import { tutors } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { SearchFilterService } from '@/storage';

import { toTutorListQuery } from './tutorQuery';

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

/** The tutors that the filter lets through; every change of it asks anew. */
export function useTutorSearch() {
  const { user } = useLoginUser();
  const userId = user?.id;
  const filter = useAtomValue(LessonTutorSearchFilterData);
  const [{ isLoading: isReady }, setBar] = useAtom(LessonTutorSearchFilterState);
  const query = useMemo(() => toTutorListQuery(filter), [filter]);
  useKeywordForThisVisit();

  const pages = usePages(
    ['TutorListTab', query],
    (page, signal) =>
      LessonTutorApiService.GetList(
        { ...query, page, userId, isBookmarked: false, isBookmarking: false },
        signal,
      ),
    { records: tutors, enabled: false },
  );
  const { reload } = pages;

  useEffect(() => setBar((bar) => ({ ...bar, isLoading: true })), [setBar]);
  useEffect(() => {
    if (!filter.keyword) setBar((bar) => ({ ...bar, isOpened: false, keyword: '' }));
  }, [filter, setBar]);
  useEffect(() => {
    if (!isReady || userId === undefined) return;
    if (Object.keys(filter).length > 0) {
      void SearchFilterService.saveLessonSearchFilter(userId, filter);
    }
    reload();
  }, [isReady, userId, filter, reload]);

  return { filter, pages };
}
