import { onDemand } from '@/ui/components/loaders/onDemand';

import { BannerCard } from '../BannerCard';
import type { Pager, PagerProps } from './types';

// The pager brings its animation library along, which the first screen need not wait for.
const CarouselPager = onDemand<PagerProps>(() => import('./CarouselPager'), {
  Waiting: BannerCard,
  Failed: BannerCard,
});

export const BannerPager = ((props) => <CarouselPager {...props} />) satisfies Pager as Pager;
