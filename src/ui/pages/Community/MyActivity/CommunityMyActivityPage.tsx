/*
 * Shows the member's posts, replies and scraps as three tabs, each of which loads its own list.
 */
import { Color, Layout, Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import TabView from '@/ui/layouts/TabView';

import { MyReplyListTab, MyScrapListTab, MyWriteListTab } from './tabs';

/**
 * Built once outside the component, so the tabs keep their identity between renders. Their order
 * here is their order on screen.
 */
const tabs = [
  { name: '작성글', contentTab: MyWriteListTab },
  { name: '댓글', contentTab: MyReplyListTab },
  { name: '스크랩', contentTab: MyScrapListTab },
];

/** What the member wrote, answered and kept on all boards. */
export default function CommunityMyActivityPage() {
  return (
    <PageView style={styles.page}>
      <TabView tabItems={tabs} />
    </PageView>
  );
}

const styles = { page: [Layout.noPadding, Style({ bgColor: Color.Grayscale_1 })] };
