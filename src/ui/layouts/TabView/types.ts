import type { ComponentType } from 'react';

import type { ShowToast } from '@/ui/components/toast/useToast';

/** What a bar tells of a tab. */
export interface TabName {
  /** The label; unique within one bar. */
  name: string;
  /** A dot beside the label. */
  badgeEnabled?: boolean;
  /** A word in red beside the label. */
  mark?: string;
}

export interface TabItem extends TabName {
  /** Keeps the body, and where it was read to, when the label changes. */
  id?: string;
  // Each body has its own props, which `tabProps` brings.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  contentTab: ComponentType<any>;
  tabProps?: object;
}

/** What the body of a `TabView` tab gets beside its `tabProps`. */
export interface TabBodyProps {
  /** Shows a toast in the frame of the page. */
  showToast?: ShowToast;
}

/** What the body of a `HeaderTabView` tab gets beside its `tabProps`. */
export interface HeaderTabBodyProps extends TabBodyProps {
  currentTabIndex: number;
  moveTab: (index: number) => void;
}
