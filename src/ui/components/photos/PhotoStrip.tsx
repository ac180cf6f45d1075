/*
 * Draws thumbnails in a line that scrolls or wraps, and puts a full-size viewer over the page when
 * one is pressed. The only state is the address of the opened picture: the viewer is mounted as
 * long as it is set, and closing it clears it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Picture } from '@/records/user';
import { Radius, Style } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { UrlImage, type UrlImageProps } from '../images/UrlImage';
import { SlideViewer } from '../images/viewers';
import { ScrollView } from '../native';

interface Props extends Pick<UrlImageProps, 'resizeMode' | 'defaultSource' | 'bgColor'> {
  photos: readonly Picture[];
  /** Fills several lines instead of one that scrolls. */
  wraps?: boolean;
}

/** Small pictures side by side; a tap pages through them in full size. */
export function PhotoStrip({ photos, wraps, ...look }: Props) {
  const [opened, setOpened] = useState<string>();
  // A photo without an address keeps its thumbnail but adds nothing here, so the places in the two
  // lists can differ. Of `[{}, a, b]` the strip shows three and the viewer two, and a press on `b`
  // has to open index 1, not 2. That is why the address is remembered and not the index.
  const addresses = photos.flatMap(({ fileUrl }) => fileUrl || []);
  const pictures = photos.map(({ fileUrl }, index) => (
    <ThrottledPressable
      key={index}
      aria-label={`첨부 사진 ${index + 1}`}
      onPress={fileUrl ? () => setOpened(fileUrl) : undefined}
    >
      <UrlImage {...look} url={fileUrl} size={92} radius={Radius.md} />
    </ThrottledPressable>
  ));
  return (
    <>
      {wraps ? (
        <View style={styles.lines}>{pictures}</View>
      ) : (
        <ScrollView horizontal contentContainerStyle={styles.strip}>
          {pictures}
        </ScrollView>
      )}
      {opened && (
        <SlideViewer
          imageUrls={addresses}
          currentIndex={addresses.indexOf(opened)}
          headerShown
          onClose={() => setOpened(undefined)}
        />
      )}
    </>
  );
}

const styles = {
  strip: Style({ g: 8 }),
  lines: Style({ layout: ['row'], wrap: true, g: 8 }),
};
