/*
 * Shows one job, drawing early from what the opener passed along and completing it once the job
 * has loaded. The outer component makes sure there is an id; JobPage then loads the job, and the
 * head, tabs, buttons and bottom bar work from it. Blocking the academy, here or on the academy's
 * page, runs leave, which tells the opener or shows a toast, and goes back.
 */
import { useMemo } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useJobOffer } from '@/state/hooks/useJobOffer';
import { Layout } from '@/theme';
import { NoRecord } from '@/ui/components/layout/NoRecord';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { HeaderTabView } from '@/ui/layouts/TabView';
import type { Id } from '@/utils/ids';
import { Utility } from '@/utils/Utility';

import { JobButtons } from '../shared/JobButtons';
import { BottomBar } from './BottomBar';
import { JobHead } from './JobHead';
import { JobOfferDepartmentTab } from './JobOfferDepartmentTab';
import { JobOfferInformationTab } from './JobOfferInformationTab';

export default function JobOfferDetailPage() {
  const { jobOffer } = useScreenParams<'JobOfferDetailPage'>();
  const jobOfferId = jobOffer?.job_offer_id;
  // Split in two so that JobPage, with its hooks, always has a defined id.
  return jobOfferId === undefined ? <NoRecord /> : <JobPage jobOfferId={jobOfferId} />;
}

/** One job at an academy, and how far this tutor has come with it. */
function JobPage({ jobOfferId }: { jobOfferId: Id }) {
  const navigation = useAppNavigation();
  const { jobOffer, onDelete } = useScreenParams<'JobOfferDetailPage'>();
  // While the hook knows nothing of the job, known falls back to the one from the params.
  const { job, known = jobOffer, missing } = useJobOffer(jobOfferId);
  const { toast, showToast } = usePageToast();
  // The tabs keep their identity until the id changes, instead of being new on each render.
  const tabs = useMemo(
    () => [
      { name: '모집 분야', contentTab: JobOfferDepartmentTab, tabProps: { jobOfferId } },
      { name: '채용 안내', contentTab: JobOfferInformationTab, tabProps: { jobOfferId } },
    ],
    [jobOfferId],
  );

  // Also from the page of the academy, which lies above this one.
  const leave = () => {
    // Reads academy, which is declared further down: that works because leave runs after the
    // render, and calling it during the render above that line would throw.
    const { academy_id = '', name = '' } = academy ?? {};
    // The list of found jobs passes its removeUser as onDelete; the tutor's own lists pass none,
    // so the message comes from here.
    if (onDelete) onDelete(academy_id, name);
    else Utility.NormalToast(`${name}님이 차단되었습니다.`);
    navigation.goBack();
  };
  const academy = known?.velmoacademy;
  // Undefined without an academy id, which makes JobHead leave out the chevron and the press.
  const openAcademy =
    academy?.academy_id === undefined
      ? undefined
      : () => navigation.navigate('AcademyDetailPage', { academy, jobOfferId, onDelete: leave });

  // A message in a chat knows no more than which job it is.
  const isKnown = !!job || (!missing?.hasFailed && known?.title !== undefined);
  // With only { job_offer_id: 5 } passed, there is no title, so the head waits for the job. With a
  // title, head and tabs show at once as loading, and give way to the error if the load fails. The
  // buttons and the bottom bar wait for the loaded job in either case, as they act on its current
  // state.
  return (
    <PageView toast={toast} toastPosition={toastPosition} style={Layout.noPadding}>
      {job && (
        <JobButtons jobOfferId={jobOfferId} academy={academy} isBlockFirst onBlocked={leave} />
      )}
      {isKnown ? (
        <HeaderTabView
          tabItems={tabs}
          tabHeader={<JobHead job={known ?? {}} onAcademyPress={openAcademy} />}
          isLoading={!job}
          showToast={showToast}
        />
      ) : (
        missing && <NotLoaded {...missing} title="공고를 불러오지 못했어요" />
      )}
      {job && <BottomBar jobOfferId={jobOfferId} job={job} showToast={showToast} />}
    </PageView>
  );
}

/**
 * Made once, so PageView gets the same object on each render.
 */
const toastPosition = { b: 60 };
