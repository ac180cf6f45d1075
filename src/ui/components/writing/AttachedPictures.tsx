/*
 * Draws the pictures of a text in one horizontal strip. It holds no list of its own: closing a
 * picture hands the caller a shorter list, and the strip changes once that comes back as
 * `pictures`. Each change of the content's width scrolls to the end, where a new picture stands.
 */
import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';

import type { Picture } from '@/records/user';
import { Style } from '@/theme';
import { AppAssets } from '@/theme/assets';

import { ScrollView } from '../native';
import { UploadedResource } from '../photos/UploadedResource';

interface Props {
  pictures?: readonly Picture[];
  /**
   * Gets a new list, and the old one stays untouched. Pictures are told apart by place: closing
   * the second of three hands over the first and the third, even if two are equal.
   */
  onChange: (pictures: Picture[]) => void;
}

/** The pictures of a text, which can be taken away. A new one comes into view. */
export function AttachedPictures({ pictures = [], onChange }: Props) {
  const strip = useRef<ScrollViewInstance>(null);
  // Without pictures the strip takes no room, not even its padding.
  if (!pictures.length) return null;
  return (
    <ScrollView
      horizontal
      ref={strip}
      style={styles.strip}
      contentContainerStyle={styles.line}
      onContentSizeChange={() => strip.current?.scrollToEnd()}
    >
      {pictures.map(({ fileUrl }, index) => (
        <UploadedResource
          key={index}
          withPopupImage
          thumbnailImageUrl={fileUrl}
          size={86}
          defaultSource={AppAssets.images.thumbnail._1_by_1.image_blank_square}
          onClosed={() => onChange(pictures.filter((_, place) => place !== index))}
        />
      ))}
    </ScrollView>
  );
}

const styles = {
  strip: Style({ grow: 0, shrink: 0 }),
  line: Style({ px: 15, py: 4 }),
};
