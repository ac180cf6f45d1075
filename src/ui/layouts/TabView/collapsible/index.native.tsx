import type { FlashListProps } from '@shopify/flash-list';
import {
  createContext,
  createElement,
  isValidElement,
  type Ref,
  useCallback,
  useContext,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Platform,
  type ScrollView as NativeScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
} from 'react-native';
import {
  type CollapsibleRef,
  MaterialTabBar,
  MaterialTabItem,
  type MaterialTabItemProps,
  type TabBarProps,
  Tabs,
  useCollapsibleStyle,
} from 'react-native-collapsible-tab-view';

import { Color } from '@/theme';
import { useRowNets } from '@/ui/components/lists/RowNet';
import { ScrollView } from '@/ui/components/native';

import { TabLabel } from '../TabLabel';
import type { TabItem } from '../types';
import { BarStroke, Scrolling, ScrollOfTab, type Scrolls } from './BarStroke';
import { pin } from './pin';
import { tabKey } from './tabKey';
import type { CollapsibleTabsView, TabList, TabScroll } from './types';

const BAR_HEIGHT = 48;
const CurrentIndex = createContext(0);

export const CollapsibleTabs = (({
  ref,
  tabItems,
  initialIndex,
  currentIndex,
  onIndexChange,
  scrollable,
  header,
  renderBody,
}) => {
  const container = useRef<CollapsibleRef>(undefined);
  useImperativeHandle(ref, () => ({
    moveTab: (index) => {
      if (tabItems[index] && index !== container.current?.getCurrentIndex()) {
        container.current?.setIndex(index);
      }
    },
  }));
  const [scrolls] = useState<Scrolls>(() => new Map());
  const renderBar = (props: TabBarProps) => (
    <BarStroke scrolls={scrolls} currentIndex={currentIndex} barHeight={BAR_HEIGHT}>
      <MaterialTabBar
        {...props}
        TabItemComponent={Cell}
        scrollEnabled={scrollable}
        contentContainerStyle={{ paddingHorizontal: scrollable ? 12 : 0 }}
        indicatorStyle={styles.line}
      />
    </BarStroke>
  );
  return (
    <CurrentIndex value={currentIndex}>
      <Tabs.Container
        ref={container}
        initialTabName={tabItems[initialIndex] && tabKey(tabItems[initialIndex], initialIndex)}
        tabBarHeight={BAR_HEIGHT}
        headerContainerStyle={styles.top}
        containerStyle={styles.container}
        renderHeader={() => header}
        renderTabBar={renderBar}
        onIndexChange={onIndexChange}
      >
        {tabItems.map((item, index) => (
          <Tabs.Tab
            key={tabKey(item, index)}
            name={tabKey(item, index)}
            label={() => <Label item={item} index={index} />}
          >
            <Scrolling index={index} scrolls={scrolls}>
              {renderBody(item, index)}
            </Scrolling>
          </Tabs.Tab>
        ))}
      </Tabs.Container>
    </CurrentIndex>
  );
}) satisfies CollapsibleTabsView as CollapsibleTabsView;

function Cell(props: MaterialTabItemProps<string>) {
  return (
    <MaterialTabItem
      {...props}
      role="tab"
      aria-selected={useContext(CurrentIndex) === props.index}
    />
  );
}

function Label({ item, index }: { item: TabItem; index: number }) {
  return (
    <View style={styles.label}>
      <TabLabel item={item} isSelected={useContext(CurrentIndex) === index} />
    </View>
  );
}

// The library types its ref as the component, not as the view, and knows none of the app's defaults.
const TabsScroll = Tabs.ScrollView as unknown as TabScroll;

/** On Android a page reaches up behind the bar. What stays there while the rest scrolls does so, too. */
export const TabScrollView = (({ children, ...props }) => (
  <TabsScroll keyboardShouldPersistTaps="handled" {...props} ref={useContext(ScrollOfTab)}>
    {pin(children, props.stickyHeaderIndices, styles.pinned)}
  </TabsScroll>
)) satisfies TabScroll as TabScroll;

type ScrollRef = React.ComponentRef<typeof NativeScrollView>;

/**
 * The tabs move a list to where the header stands. They ask its handle for the scroll view by a
 * name that only earlier lists knew; the list copies into its handle what is set here.
 */
function ListScroll({ ref, ...props }: ScrollViewProps & { ref?: Ref<ScrollRef> }) {
  const setScroll = useContext(ScrollOfTab);
  const setView = useCallback(
    (view: ScrollRef | null) => {
      if (view) Object.assign(view, { recyclerlistview_unsafe: view });
      setScroll(view);
      if (typeof ref === 'function') ref(view);
      else if (ref) ref.current = view;
    },
    [ref, setScroll],
  );
  return <ScrollView {...props} ref={setView} />;
}
const renderScroll = (props: ScrollViewProps) => <ListScroll {...props} />;

/** A list takes the header along once it has a row: an empty one shows its word as a row. */
function withRow<Item>(props: FlashListProps<Item>): FlashListProps<Item> {
  if (props.data?.length) return props;
  const { ListEmptyComponent: Empty, ...rest } = props;
  const shown = Empty && !isValidElement(Empty) ? createElement(Empty) : Empty;
  return {
    ...rest,
    data: [undefined as Item],
    keyExtractor: undefined,
    renderItem: () => <View>{shown}</View>,
  };
}

export const TabFlashList = (({ contentContainerStyle, ...others }) => {
  // Even a short list is long enough for the header to scroll away.
  const { minHeight } = useCollapsibleStyle().contentContainerStyle;
  const props = withRow(others);
  return (
    <Tabs.FlashList
      maintainVisibleContentPosition={{ disabled: true }}
      {...props}
      renderItem={useRowNets(props.renderItem)}
      contentContainerStyle={StyleSheet.flatten([contentContainerStyle, { minHeight }])}
      renderScrollComponent={renderScroll}
    />
  );
}) satisfies TabList as TabList;

const styles = StyleSheet.create({
  // What scrolls away must not show through above: a sheet has its arrow there.
  container: { paddingTop: BAR_HEIGHT, overflow: 'hidden' },
  top: { shadowColor: Color.White, borderBottomWidth: 1, borderBottomColor: Color.Grayscale_1 },
  line: { backgroundColor: Color.Grayscale_8 },
  label: { paddingHorizontal: 4 },
  pinned: Platform.OS === 'android' ? { marginTop: -BAR_HEIGHT, paddingTop: BAR_HEIGHT } : {},
});
