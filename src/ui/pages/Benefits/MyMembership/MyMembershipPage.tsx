/*
 * Holds the two tabs about the member's level and opens the one that the `type` parameter names.
 * The toast belongs to the page, and the tabs get `showToast` handed down through `TabView`.
 */
import { useScreenParams } from '@/platform/navigation';
import { Layout } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import TabView from '@/ui/layouts/TabView';

import { MembershipPointListTab } from './MembershipPointListTab';
import { MembershipRewardGuideTab } from './MembershipRewardGuideTab';

/**
 * `type` is what the parameter is compared with, so callers depend on these words; 'reward_guide'
 * leads to index 1, whatever the name on the tab says.
 */
const tabs = [
  { type: 'point_list', name: '점수 적립내역', contentTab: MembershipPointListTab },
  { type: 'reward_guide', name: '혜택 안내', contentTab: MembershipRewardGuideTab },
];

/** The member's own level, how it came about and what it brings. */
export default function MyMembershipPage() {
  const { type } = useScreenParams<'MyMembershipPage'>();
  const { toast, showToast } = usePageToast();
  return (
    <PageView title="벨모과외 멤버십 레벨" toast={toast} style={Layout.noPadding}>
      <TabView
        restarts
        tabItems={tabs}
        initialTabIndex={tabs.findIndex((tab) => tab.type === type)}
        showToast={showToast}
      />
    </PageView>
  );
}
