import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

import { type AppNavigation, useAppNavigation } from '@/platform/navigation';
import type { AdBanner } from '@/records/banner';
import { Style } from '@/theme';

import { BANNER_HEIGHT, BannerCard } from './BannerCard';

// The pager brings its animation library along, which the first screen need not wait for.
const BannerPager = lazy(() => import('./BannerPager'));

export interface RollingBannerProps {
  banners: AdBanner[];
  handleAction: (navigation: AppNavigation, banner: AdBanner) => void;
  /** True while a finger turns the pages. */
  onScrolling?: (isScrolling: boolean) => void;
  /** Pages turn by themselves only while the screen is in front. */
  isBannerFocused: boolean;
}

export function RollingBanner({ banners, handleAction, ...pager }: RollingBannerProps) {
  const navigation = useAppNavigation();
  const press = (index: number) => handleAction(navigation, banners[index]);
  const first = (
    <BannerCard
      banner={banners[0]}
      counter={banners.length > 1 ? `1/${banners.length}` : undefined}
      onPress={() => press(0)}
    />
  );
  return (
    <View style={styles.area}>
      {banners.length > 1 ? (
        <Suspense fallback={first}>
          <BannerPager {...pager} banners={banners} onPress={press} />
        </Suspense>
      ) : (
        first
      )}
    </View>
  );
}

const styles = StyleSheet.create({ area: Style({ h: BANNER_HEIGHT, mb: 20 }) });
