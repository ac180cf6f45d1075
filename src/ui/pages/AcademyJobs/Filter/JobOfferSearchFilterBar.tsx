/*
 * Ties the search bar to the filter atom: typed words, chips and the filter page all write to the
 * same atom, and the chips are drawn from it.
 */
import { useAtom } from 'jotai';

import { useAppNavigation } from '@/platform/navigation';
import { JobOfferSearchFilterData, JobOfferSearchFilterState } from '@/state/atoms/searchFilters';
import { FilterBar } from '@/ui/components/search/FilterBar';
import { useChips } from '@/ui/components/search/useChips';

import { jobCriteria } from './criteria';

/** The filters of the job search. A search for a word stands alone. */
export function JobOfferSearchFilterBar() {
  const navigation = useAppNavigation();
  const [filter, setFilter] = useAtom(JobOfferSearchFilterData);
  const chips = useChips(jobCriteria, {
    filter,
    // Merges into the filter held at that moment, since a picker answers long after the render
    // that opened it.
    change: (changes) => setFilter((held) => ({ ...held, ...changes })),
  });
  // Searching for '논술' drops the chosen subjects and regions; clearing the word empties only the
  // keyword.
  return (
    <FilterBar
      barAtom={JobOfferSearchFilterState}
      keyword={filter.keyword}
      chips={chips}
      placeholder="학원명 또는 과목 입력"
      opensToType
      onSearch={(keyword) => setFilter((held) => (keyword ? { keyword } : { ...held, keyword }))}
      onFilterPress={() =>
        navigation.navigate('SearchJobOfferFilterPage', {
          initialValue: filter,
          onComplete: setFilter,
        })
      }
    />
  );
}
