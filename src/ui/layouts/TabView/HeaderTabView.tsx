import { type ReactElement, useDeferredValue, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { IsLookedAt } from '@/platform/busy';
import { useLastChoice } from '@/platform/navigation';
import { Color } from '@/theme';
import { LoadingRows } from '@/ui/components/loaders/LoadingRows';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { CollapsibleTabs, TabScrollView } from './collapsible';
import type { CollapsibleTabsHandle } from './collapsible/types';
import { restarting } from './restarting';
import type { TabItem } from './types';

export interface HeaderTabViewProps {
  tabItems: TabItem[];
  initialTabIndex?: number;
  /** Milliseconds before the tabs other than the shown one get their bodies. */
  initialTabWaitingSeconds?: number;
  /** Scrolls away with the body of the shown tab. */
  tabHeader?: ReactElement;
  showToast?: ShowToast;
  /** The bar scrolls sideways. */
  scrollable?: boolean;
  /** A grey band under the header. */
  tabHeaderDivider?: boolean;
  /** What the bodies show is on its way. */
  isLoading?: boolean;
}

const LoadingTab = () => (
  <TabScrollView>
    <LoadingRows shape="text" />
  </TabScrollView>
);

function Tabs({
  tabItems,
  initialTabIndex = 0,
  initialTabWaitingSeconds = 0,
  tabHeader,
  showToast,
  scrollable,
  tabHeaderDivider,
  isLoading,
}: HeaderTabViewProps) {
  const tabs = useRef<CollapsibleTabsHandle>(null);
  const [wanted, noteTab] = useLastChoice('tab', initialTabIndex);
  const [initialIndex] = useState(() => (tabItems[wanted] ? wanted : 0));
  const [currentTabIndex, setCurrentTabIndex] = useState(initialIndex);
  const [isReady, setReady] = useState(initialTabWaitingSeconds <= 0);
  const [isShown, setShown] = useState(false);
  const fade = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => noteTab(currentTabIndex), [noteTab, currentTabIndex]);
  useEffect(() => {
    if (isLoading) return;
    const timer = setTimeout(() => setReady(true), initialTabWaitingSeconds);
    return () => clearTimeout(timer);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isLoading]);
  useEffect(() => () => clearTimeout(fade.current), []);

  // The bodies appear once the header has its size: they would jump before.
  const showSoon = () => {
    clearTimeout(fade.current);
    fade.current = setTimeout(() => setShown(true), 30);
  };
  const [moveTab] = useState(() => (index: number) => tabs.current?.moveTab(index));

  // The tabs move at once; their bodies, which may be long, learn of it between two frames.
  const bodyIndex = useDeferredValue(currentTabIndex);
  const bodies = useMemo(
    () =>
      tabItems.map(({ contentTab: Body, tabProps }, index) => {
        if (isLoading) return <LoadingTab key={index} />;
        if (!isReady && index !== bodyIndex) return undefined;
        return (
          <IsLookedAt key={index} value={index === bodyIndex}>
            <Body
              {...tabProps}
              {...(showToast && { showToast })}
              currentTabIndex={bodyIndex}
              moveTab={moveTab}
            />
          </IsLookedAt>
        );
      }),
    [tabItems, isLoading, isReady, bodyIndex, showToast, moveTab],
  );
  const renderBody = (_: TabItem, index: number) =>
    bodies[index] && (
      <Animated.View style={[styles.body, isShown && styles.shown]}>{bodies[index]}</Animated.View>
    );

  return (
    <CollapsibleTabs
      ref={tabs}
      tabItems={tabItems}
      initialIndex={initialIndex}
      currentIndex={currentTabIndex}
      onIndexChange={setCurrentTabIndex}
      scrollable={scrollable}
      renderBody={renderBody}
      header={
        <View
          pointerEvents="box-none"
          style={tabHeaderDivider && styles.divider}
          onLayout={showSoon}
        >
          {tabHeader}
        </View>
      }
    />
  );
}

/**
 * Tabs to swipe between under a header that scrolls away. Each body scrolls in a `TabScrollView` or
 * a `TabFlashList`: these leave room for the header and move it.
 */
export const HeaderTabView = restarting(Tabs);

const styles = {
  ...StyleSheet.create({
    divider: { borderBottomWidth: 8, borderBottomColor: Color.Grayscale_1 },
  }),
  body: { flex: 1, opacity: 0, transitionProperty: 'opacity', transitionDuration: 200 },
  shown: { opacity: 1 },
} as const;
