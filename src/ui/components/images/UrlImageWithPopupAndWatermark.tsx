import { Image, StyleSheet, View } from 'react-native';

import { Radius } from '@/theme';
import { AppAssets } from '@/theme/assets';

import { UrlImageWithPopup, type UrlImageWithPopupProps } from './UrlImageWithPopup';
import { SlideViewer } from './viewers';

interface Props extends UrlImageWithPopupProps {
  /** All pictures of the set, through which the viewer pages. */
  imageUrls?: string[];
  currentIndex?: number;
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    borderRadius: Radius.md,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  // Twice the thumbnail and drawn at half its size, so that the logos are small but sharp.
  tiles: {
    position: 'absolute',
    top: '-50%',
    left: '-50%',
    width: '200%',
    height: '200%',
    borderRadius: 16,
    transform: [{ scale: 0.49 }],
  },
});

export const UrlImageWithPopupAndWatermark = ({
  imageUrls = [],
  currentIndex = 0,
  ...picture
}: Props) => (
  <UrlImageWithPopup
    {...picture}
    viewer={(onClose) => (
      <SlideViewer
        imageUrls={imageUrls}
        currentIndex={currentIndex}
        headerShown
        watermarkShown
        onClose={onClose}
      />
    )}
  >
    <View style={styles.cover}>
      <Image
        source={AppAssets.images.logo.velmostudy.watermark}
        resizeMode="repeat"
        style={styles.tiles}
      />
    </View>
  </UrlImageWithPopup>
);
