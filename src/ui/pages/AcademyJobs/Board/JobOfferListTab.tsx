import { useSetAtom } from 'jotai';
import { useEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { JobOffer } from '@/records/academy';
import { AcademyOfferApiService } from '@/services/AcademyOfferApiService';
import { JobOfferSearchFilterData, JobOfferSearchFilterState } from '@/state/atoms';
import { closedJobBar } from '@/state/atoms/searchFilters';
import { useSearchPages } from '@/state/queries/useSearchPages';
import { jobOffers } from '@/state/records';
import { isKeywordSearch, toJobListQuery } from '@/state/searchFilters/jobs';
import { PagedList } from '@/ui/components/lists/PagedList';
import { useKeywordForThisVisit } from '@/ui/components/search/useKeywordForThisVisit';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useWithoutBlocked } from '@/ui/hooks/useWithoutBlocked';

import { JobOfferSearchFilterBar } from '../Filter/JobOfferSearchFilterBar';
import { academyOfJob } from '../shared/academyOfJob';
import { JobOfferListItem } from './JobOfferListItem';
import { NoJobs } from './NoJobs';
import { ProfileBand } from './ProfileBand';

const renderJob = (job: JobOffer) => <JobOfferListItem {...job} />;
const header = <ProfileBand isExplained />;
const bar = <JobOfferSearchFilterBar />;
const empty = <NoJobs title="아직 조건에 맞는 채용공고가 없어요." />;

/** The jobs that the filter lets through. */
export function JobOfferListTab({ showToast }: { showToast?: ShowToast }) {
  const navigation = useAppNavigation();
  const setBar = useSetAtom(JobOfferSearchFilterState);
  useKeywordForThisVisit(JobOfferSearchFilterData);
  const { filter, pages } = useSearchPages({
    name: 'JobOfferListTab',
    filterAtom: JobOfferSearchFilterData,
    barAtom: JobOfferSearchFilterState,
    toQuery: toJobListQuery,
    load: AcademyOfferApiService.SearchList,
    records: jobOffers,
  });
  useEffect(() => {
    if (!isKeywordSearch(filter)) setBar(closedJobBar);
  }, [filter, setBar]);

  const { rows, removeUser } = useWithoutBlocked(pages.rows, showToast, academyOfJob);
  return (
    <PagedList
      pages={{ ...pages, rows }}
      header={header}
      bar={bar}
      renderRow={renderJob}
      onRowPress={(jobOffer) =>
        navigation.navigate('JobOfferDetailPage', { jobOffer, onDelete: removeUser })
      }
      empty={empty}
    />
  );
}
