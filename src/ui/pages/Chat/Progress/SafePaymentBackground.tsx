/*
 * Draws a tinted layer with a centred gradient image, to be laid beneath other content by whoever
 * renders it.
 */
import { StyleSheet, View } from 'react-native';

import { Color } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { SizedImage } from '@/ui/components/images/SizedImage';

/** Lies behind the messages where the lessons are paid safely. */
export const SafePaymentBackground = () => (
  <View style={styles.layer}>
    <SizedImage source={AppAssets.images.large_images.safe_gradient} size={300} />
  </View>
);

/**
 * Fills its parent without taking part in the layout, cuts off what the image has beyond the
 * edges, and lets touches pass through.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.VelmosBlue_L3,
    pointerEvents: 'none',
  },
});
