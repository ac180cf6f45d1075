/*
 * Puts the three ways to browse admission cases into one tabbed page. The page owns the toast and
 * hands `showToast` to the tab view, so that the tabs share one toast.
 */
import { PageView } from '@/ui/components/layout/PageView';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import TabView from '@/ui/layouts/TabView';
import { Layout } from '@/theme';

import { PassCaseByBookmarkTab } from './PassCaseByBookmarkTab';
import { PassCaseByDeptTab, PassCaseByUnivTab } from './PassCaseSearchTabs';

/**
 * Each component here is written to take `showToast` as its only prop; a new tab should do the
 * same.
 */
const tabs = [
  { name: '대학별', contentTab: PassCaseByUnivTab },
  { name: '학과별', contentTab: PassCaseByDeptTab },
  { name: '찜한 학과', contentTab: PassCaseByBookmarkTab },
];

/** How tutors were admitted to their departments, to look through. */
export default function UniversityGalleryPage() {
  const { toast, showToast } = usePageToast();
  return (
    <PageView toast={toast} style={Layout.noPadding}>
      <TabView tabItems={tabs} showToast={showToast} />
    </PageView>
  );
}
