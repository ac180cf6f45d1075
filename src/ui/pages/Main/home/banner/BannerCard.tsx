/*
 * Draws one banner out of a list as a card as wide as the screen, with a counter when the list
 * holds several. It takes the whole list and an index, so that it can number itself and stand in
 * for a pager with the same props. Presses are reported by that index.
 */
import { Platform, StyleSheet, View } from 'react-native';

import { useScreenSize } from '@/platform/screen';
import type { AdBanner } from '@/records/banner';
import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Text } from '@/ui/components/native';

interface Props {
  banners: AdBanner[];
  /**
   * Can be left out for a lone banner. It must lie within the list, since page numbers are not
   * wrapped round here.
   */
  index?: number;
  onPress: (index: number) => void;
}

/**
 * Shared with the pagers and the area around them, so that all reserve the same height.
 */
export const BANNER_HEIGHT = 100;

function colorOf({ landingUrl }: AdBanner) {
  if (landingUrl === 'best') return Color.VelmosBlue_L3;
  if (landingUrl === 'safePlace') return Color.ZuzodiRizuz_L3;
  return Color.VelmosYellow_L3;
}

/** One of the banners, numbered where there are several. */
export function BannerCard({ banners, index = 0, onPress }: Props) {
  const { width } = useScreenSize();
  const banner = banners[index];
  // Only 'sub' makes the subtitle the bold one; a missing or other value leaves the main title
  // bold.
  const isMainBold = banner.boldTitle !== 'sub';
  // The counter starts from one, so index 1 of 3 reads 2/3. It lies over the card but takes no
  // touches, so a press there still reaches the banner.
  return (
    <View style={{ width }}>
      <ThrottledPressable
        style={[styles.card, { backgroundColor: colorOf(banner) }]}
        onPress={() => onPress(index)}
      >
        <View style={styles.texts}>
          <Text numberOfLines={1} style={isMainBold ? styles.bold : styles.plain}>
            {banner.mainTitle}
          </Text>
          <Text numberOfLines={2} style={isMainBold ? styles.plain : styles.bold}>
            {banner.subTitle}
          </Text>
        </View>
        <SizedImage source={banner.imageUrl} size={60} />
      </ThrottledPressable>
      {banners.length > 1 && (
        <View style={styles.counter} pointerEvents="none">
          <Text style={styles.counterText}>{`${index + 1}/${banners.length}`}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: Style({ layout: ['row'], h: BANNER_HEIGHT, mx: 15, px: 20, r: 16, g: 12 }),
  texts: Style({ layout: ['fit'] }),
  bold: Style({ t: Platform.OS === 'ios' ? 'h3-b' : 'b1-b', tColor: Color.Grayscale_9 }),
  plain: Style({ t: 'c1-r', tColor: Color.Grayscale_7, mt: 6 }),
  counter: Style({ position: { t: 72, r: 35 }, px: 8, py: 1, r: 100, bgColor: Color.Scrim_30 }),
  counterText: Style({ t: 'badge-m', tColor: Color.White }),
});
