export { ChipTabBar } from './ChipTabBar';
export { TabFlashList, TabScrollView } from './collapsible';
export type { TabBarProps } from './DefaultTabBar';
export { HeaderTabView } from './HeaderTabView';
export { TabView as default } from './TabView';
export type { HeaderTabBodyProps, TabBodyProps, TabItem } from './types';
