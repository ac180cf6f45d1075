import type { JobOfferSearchFilter } from '@/records/searchFilters';
import type { JobOfferListQuery } from '@/services/AcademyOfferApiService';
import { regionIds } from '@/utils/regionIds';

import { sent, sentCodes } from './asked';
import { queryBy } from './fields';

type Filter = JobOfferSearchFilter;

/** A search for a word stands alone: whatever else is chosen, even if emptied again, ends it. */
export const isKeywordSearch = ({ keyword, ...others }: Filter) =>
  !!keyword && Object.values(others).every((value) => value === undefined);

/** The tutors' search of jobs at academies, which begins anew with the app. */
export const toJobListQuery: (filter: Filter) => JobOfferListQuery = queryBy<Filter>({
  keyword: { ask: (keyword, filter) => (isKeywordSearch(filter) ? { keyword } : {}) },
  addresses: {
    ask(regions) {
      const { stateIds, cityIds } = regionIds(regions);
      return { stateIds, cityIds };
    },
  },
  subjects: { ask: sentCodes('subjectIds') },
  salaryType: { ask: sent('salaryType') },
});
