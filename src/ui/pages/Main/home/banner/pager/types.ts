import type { ReactNode } from 'react';

import type { AdBanner } from '@/records/banner';

export interface PagerProps {
  banners: AdBanner[];
  onPress: (index: number) => void;
  /** True while a finger turns the pages. */
  onScrolling?: (isScrolling: boolean) => void;
  /** Pages turn by themselves only while the screen is in front. */
  isBannerFocused: boolean;
}

export type Pager = (props: PagerProps) => ReactNode;
