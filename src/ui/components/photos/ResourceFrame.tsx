/*
 * Holds what the thumbnails have in common. `pictureOf` fills in the defaults of the picture, and
 * `ResourceFrame` puts a picture, given as its children, into a box that can open a resource and
 * carry a button that removes it. Callers pass the width and height that `pictureOf` returns on to
 * the frame, so that box and picture agree.
 */
import type { ReactNode } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Color, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { Utility } from '@/utils/Utility';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { VectorIcon } from '../icons/VectorIcon';
import type { UrlImageProps } from '../images/UrlImage';
import { Column } from '../layout/Column';

export interface UploadedResourceProps extends Pick<
  UrlImageProps,
  'radius' | 'resizeMode' | 'bgColor' | 'defaultSource'
> {
  thumbnailImageUrl?: string;
  /** Opened with the system by a press: a film, a document. */
  resourceUrl?: string;
  width?: DimensionValue;
  height?: DimensionValue;
  /**
   * Stands for the side that `width` or `height` leaves open. With `width` 120 and nothing else
   * the picture is 120 by 92.
   */
  size?: DimensionValue;
  /** With it a button removes the item. */
  onClosed?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The cross stands 10 outside the top right corner, and the margin of 8 keeps neighbours away from
 * it. A caller's `style` comes later and can replace that margin.
 */
const styles = StyleSheet.create({
  frame: Style({ mr: 8, mt: 8 }),
  close: { position: 'absolute', top: -10, right: -10 },
});

/** The picture that both kinds of thumbnail show. */
export const pictureOf = ({
  thumbnailImageUrl,
  width,
  height,
  size = 92,
  radius = Radius.md,
  resizeMode = 'contain',
  bgColor = Color.Grayscale_2,
  defaultSource = AppAssets.images.thumbnail.video_thumbnail,
}: UploadedResourceProps) => ({
  url: thumbnailImageUrl,
  width: width || size,
  height: height || size,
  radius,
  resizeMode,
  bgColor,
  defaultSource,
});

interface FrameProps extends Pick<UploadedResourceProps, 'resourceUrl' | 'onClosed' | 'style'> {
  width: DimensionValue;
  height: DimensionValue;
  children: ReactNode;
}

/**
 * The size comes last in the style, so a width or height in `style` has no effect. Without
 * `resourceUrl` the frame has neither a label nor a press of its own.
 */
export const ResourceFrame = ({
  resourceUrl,
  onClosed,
  style,
  width,
  height,
  children,
}: FrameProps) => (
  <Column
    aria-label={resourceUrl && '파일 열기'}
    style={[styles.frame, style, { width, height }]}
    onPress={resourceUrl ? () => Utility.OpenURL(resourceUrl) : undefined}
  >
    {children}
    {onClosed && (
      <ThrottledPressable
        aria-label="삭제"
        hitSlop={8}
        style={styles.close}
        onPress={() => onClosed()}
      >
        <VectorIcon name="close-circle" size={20} color={Color.Grayscale_7} />
      </ThrottledPressable>
    )}
  </Column>
);
