export { ChipTabBar } from './ChipTabBar';
export { TabFlashList, TabScrollView } from './collapsible';
export { DefaultTabBar } from './DefaultTabBar';
export { HeaderTabView } from './HeaderTabView';
export { TabRow } from './TabRow';
export { tabsInOrder } from './tabsInOrder';
export { TabView as default } from './TabView';
export type { HeaderTabBodyProps, TabBodyProps, TabItem } from './types';
