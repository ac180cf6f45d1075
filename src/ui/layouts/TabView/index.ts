export { ChipTabBar } from './ChipTabBar';
export { TabFlashList, TabScrollView } from './collapsible';
export { DefaultTabBar, type TabBarProps } from './DefaultTabBar';
export { HeaderTabView } from './HeaderTabView';
export { TabRow } from './TabRow';
export { TabView as default } from './TabView';
export type { HeaderTabBodyProps, TabBodyProps, TabItem, TabName } from './types';
