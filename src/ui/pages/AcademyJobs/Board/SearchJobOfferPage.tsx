/*
 * Puts the job search and the tutor's own three lists side by side as tabs of one page. The page
 * owns the toast and hands showToast to the tab view for its tabs.
 */
import { Color, Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import TabView from '@/ui/layouts/TabView';

import { JobOfferListTab } from './JobOfferListTab';
import {
  BookmarkedJobOfferListTab,
  CompletedJobOfferListTab,
  ReceivedJobOfferListTab,
} from './OwnJobTabs';

/**
 * Kept outside the component, so the tab view gets the same array on each render. Of the four,
 * JobOfferListTab is the one that accepts showToast.
 */
const tabs = [
  { name: '공고 목록', contentTab: JobOfferListTab },
  { name: '찜한 공고', contentTab: BookmarkedJobOfferListTab },
  { name: '받은 제안', contentTab: ReceivedJobOfferListTab },
  { name: '지원 완료', contentTab: CompletedJobOfferListTab },
];

/** Where tutors look for work at academies. */
export default function SearchJobOfferPage() {
  const { toast, showToast } = usePageToast();
  return (
    <PageView title="학원강사 채용" style={styles.page} toast={toast}>
      <TabView tabItems={tabs} showToast={showToast} style={styles.tabs} />
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  tabs: Style({ bgColor: Color.White }),
};
