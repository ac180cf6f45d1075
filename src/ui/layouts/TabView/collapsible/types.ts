/*
 * Holds the types that the native and the browser tabs both satisfy, so a caller can use either in
 * the same way.
 */
import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import type { ReactElement, ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

import type { TabItem } from '../types';

export interface CollapsibleTabsHandle {
  moveTab: (index: number) => void;
}

export interface CollapsibleTabsProps {
  ref?: Ref<CollapsibleTabsHandle>;
  tabItems: TabItem[];
  initialIndex: number;
  /**
   * The caller has to pass back what `onIndexChange` reports, or the selected tab stays the old
   * one.
   */
  currentIndex: number;
  onIndexChange: (index: number) => void;
  scrollable?: boolean;
  header: ReactElement;
  renderBody: (item: TabItem, index: number) => ReactNode;
}

export type CollapsibleTabsView = (props: CollapsibleTabsProps) => ReactNode;
/** The tabs themselves listen to `onScroll`. */
export type TabScroll = (
  props: Omit<ScrollViewProps, 'onScroll' | 'ref'> & {
    ref?: Ref<React.ComponentRef<typeof ScrollView>>;
  },
) => ReactNode;
/**
 * Generic per call, so `renderItem` gets the type of `data`.
 */
export type TabList = <Item>(
  props: Omit<FlashListProps<Item>, 'onScroll'> & { ref?: Ref<FlashListRef<Item>> },
) => ReactNode;
