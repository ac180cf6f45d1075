import { type ComponentType, type ReactElement, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useLastChoice } from '@/platform/navigation';
import { ScrollView } from '@/ui/components/native';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { DefaultTabBar, type TabBarProps } from './DefaultTabBar';
import { restarting } from './restarting';
import { tabRow, TabRow } from './TabRow';
import type { TabItem } from './types';

export interface TabViewProps {
  tabItems: TabItem[];
  initialTabIndex?: number;
  /** The bar scrolls sideways, each cell as wide as its label. */
  scrollable?: boolean;
  /** False where there is nothing to choose yet. */
  hasBar?: boolean;
  /** Draws the cells; later changes are not followed. */
  tabBar?: ComponentType<TabBarProps>;
  /** Told at first display, too. */
  onTabSelected?: (item: TabItem) => void;
  /** Stands above the bar and makes the whole view one scroll, in which the bar sticks. */
  tabHeader?: ReactElement;
  showToast?: ShowToast;
  style?: StyleProp<ViewStyle>;
}

function Tabs({
  tabItems,
  initialTabIndex = 0,
  scrollable = false,
  hasBar = true,
  tabBar = DefaultTabBar,
  onTabSelected,
  tabHeader,
  showToast,
  style,
}: TabViewProps) {
  const [Bar] = useState(() => tabBar);
  const [wanted, noteTab] = useLastChoice('tab', initialTabIndex);
  const first = tabItems[wanted] ? wanted : 0;
  const [initial, setInitial] = useState(first);
  const [current, setCurrent] = useState(first);
  if (initial !== first) {
    setInitial(first);
    setCurrent(first);
  }
  const index = current < tabItems.length ? current : first;
  const item = tabItems[index];

  useEffect(() => noteTab(index), [noteTab, index]);
  useEffect(() => {
    if (item) onTabSelected?.(item);
  }, [item, onTabSelected]);

  const cells = (
    <Bar
      tabItems={tabItems}
      tabItemStyle={scrollable ? styles.ownWidth : undefined}
      initialTabIndex={first}
      onTabSelected={setCurrent}
    />
  );
  const bar = scrollable ? (
    <ScrollView
      horizontal
      role="tablist"
      style={[tabRow.bar, styles.scrollingBar]}
      contentContainerStyle={tabRow.cells}
    >
      {cells}
    </ScrollView>
  ) : (
    <TabRow>{cells}</TabRow>
  );
  const Body = item?.contentTab;
  const body = Body && <Body key={index} {...item.tabProps} {...(showToast && { showToast })} />;

  if (tabHeader) {
    return (
      <ScrollView style={[styles.view, style]} stickyHeaderIndices={[1]}>
        {tabHeader}
        {bar}
        {body}
      </ScrollView>
    );
  }
  return (
    <View style={[styles.view, style]}>
      {hasBar && bar}
      {body}
    </View>
  );
}

/** Tabs of which only the selected one has a body. */
export const TabView = restarting(Tabs);

const styles = StyleSheet.create({
  view: { flex: 1 },
  scrollingBar: { flexGrow: 0, flexShrink: 0 },
  ownWidth: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', paddingHorizontal: 12 },
});
