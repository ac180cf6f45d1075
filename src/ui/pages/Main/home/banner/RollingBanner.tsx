import { StyleSheet, View } from 'react-native';

import { type AppNavigation, useAppNavigation } from '@/platform/navigation';
import type { AdBanner } from '@/records/banner';
import { Style } from '@/theme';
import { onDemand } from '@/ui/components/loaders/onDemand';

import { BANNER_HEIGHT, BannerCard } from './BannerCard';

interface RollingBannerProps {
  banners: AdBanner[];
  handleAction: (navigation: AppNavigation, banner: AdBanner) => void;
  /** True while a finger turns the pages. */
  onScrolling?: (isScrolling: boolean) => void;
  /** Pages turn by themselves only while the screen is in front. */
  isBannerFocused: boolean;
}

export interface PagerProps extends Omit<RollingBannerProps, 'handleAction'> {
  onPress: (index: number) => void;
}

const FirstBanner = ({ banners, onPress }: PagerProps) => (
  <BannerCard
    banner={banners[0]}
    counter={banners.length > 1 ? `1/${banners.length}` : undefined}
    onPress={() => onPress(0)}
  />
);

// The pager brings its animation library along, which the first screen need not wait for.
const BannerPager = onDemand<PagerProps>(() => import('./BannerPager'), {
  Waiting: FirstBanner,
  Failed: FirstBanner,
});

export function RollingBanner({ handleAction, ...pager }: RollingBannerProps) {
  const navigation = useAppNavigation();
  const { banners } = pager;
  const Banners = banners.length > 1 ? BannerPager : FirstBanner;
  return (
    <View style={styles.area}>
      <Banners {...pager} onPress={(index) => handleAction(navigation, banners[index])} />
    </View>
  );
}

const styles = StyleSheet.create({ area: Style({ h: BANNER_HEIGHT, mb: 20 }) });
