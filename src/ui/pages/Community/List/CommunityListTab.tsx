/*
 * Draws the tab bar of a board and adds a 'HOT' mark to the best tab where the board has
 * isAmongTutors. The caller owns the tabs and hears of a choice by its index.
 */
import { DefaultTabBar, TabRow } from '@/ui/layouts/TabView';

import { boardOf } from '../shared/boards';

interface Props {
  /**
   * The best tab is found by its exact name, so renaming it loses the mark.
   */
  tabItems: readonly { name: string; badgeEnabled?: boolean }[];
  selectedTabIndex: number;
  onTabPress: (index: number) => void;
  communityType?: string;
}

/** Chooses between all posts of a board and its best ones. */
export const CommunityListTab = ({
  tabItems,
  selectedTabIndex,
  onTabPress,
  communityType,
}: Props) => (
  <TabRow>
    <DefaultTabBar
      tabItems={tabItems.map((item) =>
        boardOf(communityType).isAmongTutors && item.name === '베스트'
          ? { ...item, mark: 'HOT' }
          : item,
      )}
      initialTabIndex={selectedTabIndex}
      onTabSelected={onTabPress}
    />
  </TabRow>
);
