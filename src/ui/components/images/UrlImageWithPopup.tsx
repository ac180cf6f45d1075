import { useState } from 'react';

import { Color } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { UrlImage, type UrlImageProps } from './UrlImage';
import { ImageViewer } from './viewers';

export type UrlImageWithPopupProps = Omit<UrlImageProps, 'source'>;

export function UrlImageWithPopup({
  style,
  bgColor = Color.Grayscale_3,
  ...picture
}: UrlImageWithPopupProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <ThrottledPressable
        aria-label="사진 크게 보기"
        style={[style, { borderRadius: picture.radius, backgroundColor: bgColor }]}
        onPress={() => setOpen(true)}
      >
        <UrlImage {...picture} />
      </ThrottledPressable>
      {isOpen && (
        <ImageViewer source={picture.url || picture.defaultSource} onClose={() => setOpen(false)} />
      )}
    </>
  );
}
