/*
 * Lists the job offers of one academy inside a tab of its page. It loads them by the academy's id
 * and draws each with the academy it got as a prop, which the summary line needs beside the job. A
 * press opens the job and passes along a callback that loads this list again.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { Academy, JobOffer } from '@/records/academy';
import { AcademyApiService } from '@/services/AcademyApiService';
import { JOBS_OF_ACADEMY } from '@/state/changes/jobs';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { Color, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { Text } from '@/ui/components/native';
import { Facts } from '@/ui/components/text/Facts';
import { TabFlashList } from '@/ui/layouts/TabView';

import { ApplicantCount } from '../shared/ApplicantCount';
import { summaryOf } from '../shared/jobTexts';

interface Props {
  academyId: string;
  academy: Academy;
}

interface RowProps {
  job: JobOffer;
  academy: Academy;
  onPress: () => void;
}

/**
 * The `!!` matters: for an empty department list the bare length would be 0, and React renders a 0
 * where it skips `false`. Such a job has no summary line and begins with its title.
 */
const JobRow = ({ job, academy, onPress }: RowProps) => (
  <Column style={styles.row} onPress={onPress}>
    {!!job.list_department?.length && (
      <Facts isSmall numberOfLines={1}>
        {summaryOf(job, academy)}
      </Facts>
    )}
    <Text numberOfLines={2} style={styles.title}>
      {job.title}
    </Text>
    <ApplicantCount>{job.count_apply}</ApplicantCount>
  </Column>
);

/** Whom else the academy looks for. */
export function AcademyJobOfferListTab({ academyId, academy }: Props) {
  const navigation = useAppNavigation();
  // This list is the same for everybody: it doesn't know what stands between a job and this tutor.
  const { data, missing, refetch } = useSyncQuery<JobOffer[]>(
    [JOBS_OF_ACADEMY, academyId],
    async ({ signal }) => {
      const { isSuccess, offers } = await AcademyApiService.GetJobOffers<JobOffer>(
        academyId,
        signal,
      );
      // A failure stays `undefined`, apart from an academy that has no offers and gives an empty
      // list.
      return isSuccess ? offers : undefined;
    },
  );
  // The list gets an empty array while nothing has loaded. What stands in its place depends on
  // `missing`: a notice if there is one, otherwise nothing, both during the first load and for an
  // academy without offers. `onDelete` wraps `refetch` so that the detail page gets no promise
  // back.
  return (
    <TabFlashList
      data={data ?? []}
      ListEmptyComponent={missing ? <NotLoaded {...missing} /> : null}
      renderItem={({ item: jobOffer }) => (
        <JobRow
          job={jobOffer}
          academy={academy}
          // The job that led here lies beneath already.
          onPress={() =>
            navigation.navigate('JobOfferDetailPage', { jobOffer, onDelete: () => void refetch() })
          }
        />
      )}
    />
  );
}

const styles = {
  row: Style({ px: 16, py: 14, g: 4, bb: 1, bColor: Color.Grayscale_2, bgColor: Color.White }),
  title: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
};
