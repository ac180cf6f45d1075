/*
 * Lists the jobs that match the search filter, page by page. The filter and bar atoms are shared
 * with the keyword hook and the paged search, whose rows then pass through useWithoutBlocked. An
 * explanatory bubble in the header holds back both rows and filter bar until it is decided whether
 * it shows. A pressed row opens the job's page and gives it removeUser, so that blocking an
 * academy there also reaches this list.
 */
import { useSetAtom } from 'jotai';
import { useEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { JobOffer } from '@/records/academy';
import { AcademyOfferApiService } from '@/services/AcademyOfferApiService';
import { academyOfJob } from '@/rules/job';
import {
  closedBar,
  JobOfferSearchFilterData,
  JobOfferSearchFilterState,
} from '@/state/atoms/searchFilters';
import { useSearchPages } from '@/state/queries/useSearchPages';
import { jobOffers } from '@/state/records';
import { isKeywordSearch, toJobListQuery } from '@/state/searchFilters/jobs';
import { PagedList } from '@/ui/components/lists/PagedList';
import { useKeywordForThisVisit } from '@/ui/components/search/useKeywordForThisVisit';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useTooltip } from '@/ui/components/tooltip/useTooltip';
import { useWithoutBlocked } from '@/ui/hooks/useWithoutBlocked';

import { JobOfferSearchFilterBar } from '../Filter/JobOfferSearchFilterBar';
import { JobOfferListItem } from './JobOfferListItem';
import { NoJobs } from './NoJobs';
import { ExplainedProfileBand } from './ProfileBand';

/**
 * Made once outside the component, like the bar and the empty view below, so their identity stays
 * the same from render to render.
 */
const renderJob = (job: JobOffer) => <JobOfferListItem {...job} />;
const bar = <JobOfferSearchFilterBar />;
const empty = <NoJobs title="아직 조건에 맞는 채용공고가 없어요." />;

/** The jobs that the filter lets through. */
export function JobOfferListTab({ showToast }: { showToast?: ShowToast }) {
  const navigation = useAppNavigation();
  const setBar = useSetAtom(JobOfferSearchFilterState);
  useKeywordForThisVisit(JobOfferSearchFilterData);
  // Both atoms must be the ones used above: the keyword hook works on the same filter, and setBar
  // on the same bar state.
  const { filter, pages } = useSearchPages({
    name: 'JobOfferListTab',
    filterAtom: JobOfferSearchFilterData,
    barAtom: JobOfferSearchFilterState,
    toQuery: toJobListQuery,
    load: AcademyOfferApiService.SearchList,
    records: jobOffers,
  });
  // Runs when the filter changes: any filter that is not a keyword search closes the bar, while a
  // keyword search leaves it as it is.
  useEffect(() => {
    if (!isKeywordSearch(filter)) setBar(closedBar);
  }, [filter, setBar]);

  // One bubble with one key; ExplainedProfileBand draws it at index 0.
  const tip = useTooltip(1, ['search_joboffer_list_tab']);
  // The third argument tells the hook how to find the academy of a row. The detail page calls
  // removeUser with the academy's id and name.
  const { rows, removeUser } = useWithoutBlocked(pages.rows, showToast, academyOfJob);
  return (
    <PagedList
      // The explanation pushes down what is below it: until then nothing there can be pressed.
      pages={{ ...pages, rows: tip.isDecided ? rows : undefined }}
      header={<ExplainedProfileBand tip={tip} />}
      bar={tip.isDecided && bar}
      renderRow={renderJob}
      onRowPress={(jobOffer) =>
        navigation.navigate('JobOfferDetailPage', { jobOffer, onDelete: removeUser })
      }
      empty={empty}
    />
  );
}
