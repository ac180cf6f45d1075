/*
 * Chooses how to show the banners: a pager for several, a plain card for a single one, both taking
 * the same props. Either reports an index, which is turned back into its banner and handed to
 * `handleAction` with the navigation.
 */
import { StyleSheet, View } from 'react-native';

import { type AppNavigation, useAppNavigation } from '@/platform/navigation';
import type { AdBanner } from '@/records/banner';
import { Style } from '@/theme';

import { BANNER_HEIGHT, BannerCard } from './BannerCard';
import { BannerPager } from './pager';
import type { PagerProps } from './pager/types';

interface RollingBannerProps extends Omit<PagerProps, 'onPress'> {
  handleAction: (navigation: AppNavigation, banner: AdBanner) => void;
}

export function RollingBanner({ handleAction, ...pager }: RollingBannerProps) {
  const navigation = useAppNavigation();
  const { banners } = pager;
  // The list must not be empty, since the card reads its first banner.
  const Banners = banners.length > 1 ? BannerPager : BannerCard;
  return (
    <View style={styles.area}>
      <Banners {...pager} onPress={(index) => handleAction(navigation, banners[index])} />
    </View>
  );
}

const styles = StyleSheet.create({ area: Style({ h: BANNER_HEIGHT, mb: 20 }) });
