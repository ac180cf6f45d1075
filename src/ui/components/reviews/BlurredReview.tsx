/*
 * Covers a review with a fixed blurred picture, and asks the member to write one first. The
 * picture comes first and is positioned from the corner, so it takes no room from the text and the
 * button drawn over it.
 */
import { View } from 'react-native';

import { useScreenSize } from '@/platform/screen';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Text } from '@/ui/components/native';

interface Props {
  /** Of whom to review first: "선생님" or "상대방". */
  whom: string;
  onPress: () => void;
}

/** The picture is the same for every review: nothing of this one is in it. */
export const BlurredReview = ({ whom, onPress }: Props) => (
  <View style={[styles.frame, { width: useScreenSize().width - 30 }]}>
    <View style={styles.picture}>
      <SizedImage source={AppAssets.images.thumbnail.app_blur_img_m} size="100%" />
    </View>
    <Text style={styles.text}>
      {`${whom}에게 후기를 남기면\n나에게 남겨준 후기 내용을 확인할 수 있어요.`}
    </Text>
    <TextButton {...outline} isSmall title="나도 후기 남기기" onPress={onPress} />
  </View>
);

/**
 * The height follows from the width: on a screen 375 wide the frame is 345 wide and, at a ratio of
 * 1.81, about 191 high.
 */
const styles = {
  frame: Style({ layout: ['center'], self: 'center', ratio: 1.81, g: 12 }),
  picture: Style({ position: { t: 0, l: 0 }, w: '100%', h: '100%' }),
  text: Style({ t: 'b2-m', tx: 'center', tColor: Color.Grayscale_9 }),
};
