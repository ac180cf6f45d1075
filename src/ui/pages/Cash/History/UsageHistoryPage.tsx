/*
 * Shows matched lessons and cash purchases as two tabs of one page. The page owns the toast:
 * PageView draws it, while showToast goes through TabView for the tabs to call.
 */
import { Layout } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import TabView from '@/ui/layouts/TabView';
import { LessonMatchingHistoryListTab } from '@/ui/pages/Deals';

import { LearningContentPurchaseHistoryListTab } from './LearningContentPurchaseHistoryListTab';

/**
 * Kept outside the component, so TabView gets the same array at each render.
 */
const tabs = [
  { name: '과외매칭', contentTab: LessonMatchingHistoryListTab },
  { name: '학습자료 결제내역', contentTab: LearningContentPurchaseHistoryListTab },
];

/** The lessons that came about here, and the cash paid for. */
export default function UsageHistoryPage() {
  const { toast, showToast } = usePageToast();
  return (
    <PageView toast={toast} isGrey style={Layout.noPadding}>
      <TabView scrollable tabItems={tabs} showToast={showToast} />
    </PageView>
  );
}
