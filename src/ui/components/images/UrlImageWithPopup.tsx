/*
 * Shows a thumbnail that opens a viewer when pressed. `isOpen` mounts the viewer, and the viewer
 * must call `close` to be unmounted again.
 */
import { type ReactNode, useState } from 'react';

import { Color } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { UrlImage, type UrlImageProps } from './UrlImage';
import { ImageViewer } from './viewers';

/**
 * In `UrlImage` the `source` is the caption, not the picture, so none can be given here.
 */
export type UrlImageWithPopupProps = Omit<UrlImageProps, 'source'>;

interface Props extends UrlImageWithPopupProps {
  /** Lies over the picture. */
  children?: ReactNode;
  /** What a press opens, instead of this picture alone. */
  viewer?: (onClose: () => void) => ReactNode;
}

/**
 * `style` and `bgColor` go to the pressable and not to `UrlImage`, whose transparent ground lets
 * this color show through.
 */
export function UrlImageWithPopup({
  style,
  bgColor = Color.Grayscale_3,
  children,
  viewer,
  ...picture
}: Props) {
  // `viewer` is called only while this is true; if it returns null, `ImageViewer` opens instead.
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <ThrottledPressable
        aria-label="사진 크게 보기"
        style={[style, { borderRadius: picture.radius, backgroundColor: bgColor }]}
        onPress={() => setOpen(true)}
      >
        <UrlImage {...picture} />
        {children}
      </ThrottledPressable>
      {isOpen &&
        (viewer?.(close) ?? (
          <ImageViewer source={picture.url || picture.defaultSource} onClose={close} />
        ))}
    </>
  );
}
