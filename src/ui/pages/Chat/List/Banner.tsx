/*
 * Picks one chat banner by chance and draws it as a pressable strip with two lines of text and a
 * picture. useChatBanner takes the banners from useAdBanner and returns a finished element, or
 * undefined without one, together with hasFilters for the list's chips. A press goes to
 * handleAction with the chosen item.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { AdBanner } from '@/records/banner';
import { useAdBanner } from '@/ui/components/ads/useAdBanner';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { UrlImage } from '@/ui/components/images/UrlImage';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

const shownText = (text: string | undefined) => Parser.unbroken(Parser.escapeCharacters(text));

interface Props {
  item: AdBanner;
  onPress: () => void;
}

/**
 * The subtitle stands above the main title whichever of them is bold. If boldTitle is neither
 * 'sub' nor 'main', both are small.
 */
export const Banner = ({ item, onPress }: Props) => (
  <ThrottledPressable style={styles.box} onPress={onPress}>
    <View style={styles.texts}>
      <Text style={item.boldTitle === 'sub' ? styles.bold : styles.small}>
        {shownText(item.subTitle)}
      </Text>
      <Text style={item.boldTitle === 'main' ? styles.bold : styles.small}>
        {shownText(item.mainTitle)}
      </Text>
    </View>
    <UrlImage url={item.imageUrl} size={40} />
  </ThrottledPressable>
);

/** One of the banners for chats, by chance; the same one for as long as the list is there. */
export function useChatBanner() {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const { isLoaded, chatBannerList, handleAction } = useAdBanner(user?.id, user?.userRole);
  // Math.random is passed uncalled, so React runs it for the first render and keeps the number.
  // The chance is held instead of an index because the number of banners may not be known yet.
  const [chance] = useState(Math.random);
  // The chance is below 1, so the index stays within the list: 0.7 with 3 banners gives floor(2.1)
  // = 2. An empty list gives undefined, and so no banner.
  const item = chatBannerList[Math.floor(chance * chatBannerList.length)];
  // hasFilters is also true while the banners load, so the chips go away only once the list is
  // known to be empty.
  return {
    banner: item && <Banner item={item} onPress={() => handleAction(navigation, item)} />,
    /** Where there are no banners, the chats have no filters either. */
    hasFilters: !!item || !isLoaded,
  };
}

const styles = {
  box: Style({
    layout: ['row'],
    item: 'center',
    g: 12,
    mx: 16,
    mt: 12,
    mb: 4,
    px: 16,
    py: 12,
    r: 8,
    bgColor: Color.Grayscale_1,
  }),
  texts: Style({ layout: ['fit'] }),
  bold: Style({ t: 'b1-b', tColor: Color.Grayscale_8 }),
  small: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
};
