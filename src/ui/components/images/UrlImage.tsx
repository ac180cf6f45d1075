/*
 * Shows a picture from an address in a thin rounded frame, with an optional caption. The outer
 * view carries the dimensions and the caller's style, the inner one clips the picture, and the
 * caption lies over both. Without an address the default picture becomes the source itself.
 */
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { Picture, type PictureSource } from '@/platform/picture';
import { Color, Radius, Style } from '@/theme';

import { Text } from '../native';

export interface UrlImageProps {
  /**
   * Null, undefined and an empty string all count as no address.
   */
  url?: string | null;
  /**
   * Sets both sides; `width` and `height` each take precedence on their own. The dimensions are
   * applied after `style` and win over those in it.
   */
  size?: DimensionValue;
  width?: DimensionValue;
  height?: DimensionValue;
  radius?: number;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center';
  /** Shown without an address, and until the picture has loaded. */
  defaultSource?: PictureSource;
  bgColor?: string;
  /** A caption over the picture, such as where it comes from. */
  source?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Translates the resize modes into the names `Picture` takes. With 'scale-down' a large picture
 * shrinks to fit, but a small one is not enlarged.
 */
const fits = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
} as const;

/**
 * The picture has no radius of its own: `overflow: 'hidden'` on the frame is what rounds its
 * corners.
 */
const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  frame: {
    width: '100%',
    height: '100%',
    borderWidth: 1,
    borderColor: Color.Grayscale_1,
    overflow: 'hidden',
  },
  caption: Style({
    position: { r: 12, b: 11 },
    bgColor: Color.Scrim_30,
    px: 6,
    py: 3,
    r: Radius.sm,
  }),
  captionText: Style({ t: 'appbar-r', tColor: Color.White }),
});

/** A picture from an address. Takes no touches, so that whatever lies around it gets the press. */
export function UrlImage({
  url,
  size,
  width,
  height,
  radius,
  resizeMode = 'cover',
  defaultSource,
  bgColor = Color.Transpanrent,
  source,
  style,
}: UrlImageProps) {
  // The default picture plays one part at a time: placeholder while an address loads, or source
  // when there is none.
  return (
    <View
      style={[
        styles.untouchable,
        style,
        { width: width || size, height: height || size, borderRadius: radius },
      ]}
    >
      <View style={[styles.frame, { borderRadius: radius, backgroundColor: bgColor }]}>
        <Picture
          source={url || defaultSource}
          placeholder={url ? defaultSource : undefined}
          fit={fits[resizeMode]}
          style={StyleSheet.absoluteFill}
        />
      </View>
      {source ? (
        <View style={styles.caption}>
          <Text style={styles.captionText}>{source}</Text>
        </View>
      ) : null}
    </View>
  );
}
