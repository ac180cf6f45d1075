/*
 * Builds the three tabs of jobs tied to the tutor: bookmarked, received and applied for. All of
 * them are an OwnJobList, which loads the whole list for the logged-in user, keeps the jobs in the
 * shared jobOffers records, and drops rows that isShown or the block filter turns away. The tabs
 * differ in cache name, loader and empty text; the bookmarked one adds a filter, and the received
 * one a check before a job opens.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { JobOffer } from '@/records/academy';
import { academyOfJob } from '@/rules/job';
import { AcademyOfferApiService } from '@/services/AcademyOfferApiService';
import { APPLIED_JOBS, BOOKMARKED_JOBS } from '@/state/changes/jobs';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { wholeList } from '@/state/queries/wholeList';
import { jobOffers } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { green } from '@/ui/components/buttons/looks';
import { ShowConfirmDialog } from '@/ui/components/dialogs/ShowDialog';
import { PagedList } from '@/ui/components/lists/PagedList';
import { useWithoutBlocked } from '@/ui/hooks/useWithoutBlocked';
import { parseDate } from '@/utils/date';

import { JobOfferListItem } from './JobOfferListItem';
import { NoJobs } from './NoJobs';
import { ProfileBand } from './ProfileBand';

interface Props {
  /** Names the list in the cache. */
  name: string;
  /**
   * Typed after one loader, so each list's loader must accept the same arguments and answer in the
   * same shape.
   */
  load: typeof AcademyOfferApiService.GetBookmarkingList;
  /** Those that have left the list since it was loaded. */
  isShown?: (job: JobOffer) => boolean;
  /** Refuses to open a job, and says why. */
  refuse?: (job: JobOffer) => boolean;
  nothing: string;
}

const renderJob = (job: JobOffer) => <JobOfferListItem {...job} />;
const header = <ProfileBand />;
/**
 * The default for isShown, which lets every row through.
 */
const all = () => true;

/** One of the tutor's own lists, which comes whole. */
function OwnJobList({ name, load, isShown = all, refuse, nothing }: Props) {
  const navigation = useAppNavigation();
  const userId = useLoginUser().user?.id;
  // The user's id is part of the key, so another login gets its own list.
  const query = useSyncQuery<JobOffer[]>(
    [name, userId],
    async ({ signal }) => {
      if (userId === undefined) return;
      const { isSuccess, list } = await load(userId, signal);
      // Undefined marks a failed load, so that it can't be taken for an empty list.
      return isSuccess ? list : undefined;
    },
    { records: jobOffers, enabled: userId !== undefined, refetchOnMount: 'always' },
  );
  const pages = wholeList(query);
  // Rows not loaded yet stay undefined through the filter instead of becoming an empty array. No
  // toast is passed, and removeUser is not taken: a job opened from here gets no onDelete, and its
  // page reports a block by itself. A refuse that returns true stops the opening; false, or no
  // refuse at all, lets it go on.
  const { rows } = useWithoutBlocked(pages.rows?.filter(isShown), undefined, academyOfJob);
  return (
    <PagedList
      pages={{ ...pages, rows }}
      header={header}
      renderRow={renderJob}
      onRowPress={(jobOffer) =>
        refuse?.(jobOffer) || navigation.navigate('JobOfferDetailPage', { jobOffer })
      }
      empty={<NoJobs title={nothing} />}
    />
  );
}

/**
 * A row is hidden when is_bookmarked is exactly false. As the loader stamps true on each row, a
 * false can only have arrived after loading, for instance when the heart is switched off on the
 * job's page.
 */
export const BookmarkedJobOfferListTab = () => (
  <OwnJobList
    name={BOOKMARKED_JOBS}
    load={async (...query) => {
      // Splits off the list so that the rest of the answer, isSuccess included, is returned as it
      // came; a missing list stays missing.
      const { list, ...answer } = await AcademyOfferApiService.GetBookmarkingList(...query);
      // Rows may leave out what is true of all of them.
      return { ...answer, list: list?.map((job) => ({ ...job, is_bookmarked: true })) };
    }}
    isShown={({ is_bookmarked }) => is_bookmarked !== false}
    nothing="찜한 채용공고가 없어요!"
  />
);

/**
 * Unlike the other two lists, this one needs navigation, for the dialog that refuse opens.
 */
export function ReceivedJobOfferListTab() {
  const navigation = useAppNavigation();
  return (
    <OwnJobList
      name="ReceivedJobOfferListTab"
      load={AcademyOfferApiService.GetReceivedList}
      refuse={({ end_date }) => {
        const end = parseDate(end_date);
        // A date that can't be read counts as open. An end one minute ago is refused; one a minute
        // ahead, or exactly now, opens.
        if (!end || end.getTime() >= Date.now()) return false;
        ShowConfirmDialog(navigation, {
          title: '공고가 마감되었어요',
          description: '마감된 공고는 지원할 수 없어요!',
          isOutline: false,
          ...green,
        });
        // Tells OwnJobList that the press has been dealt with, so it doesn't navigate on top of
        // the dialog.
        return true;
      }}
      nothing="제안받은 채용공고가 없어요."
    />
  );
}

export const CompletedJobOfferListTab = () => (
  <OwnJobList
    name={APPLIED_JOBS}
    load={AcademyOfferApiService.GetCompletedList}
    nothing="지원한 채용공고가 없어요."
  />
);
