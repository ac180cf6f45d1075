/*
 * Shows pictures in a horizontal strip and opens a viewer over them while `opened` is set. A
 * picture without an address keeps its place in the strip but can't be pressed and is left out of
 * the viewer.
 */
import { useState } from 'react';

import type { Picture } from '@/records/user';
import { Radius, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { UrlImage } from '@/ui/components/images/UrlImage';
import { SlideViewer } from '@/ui/components/images/viewers';
import { ScrollView } from '@/ui/components/native';

/** A strip of pictures; a tap pages through them in full size. */
export function Photos({ photos }: { photos: Picture[] }) {
  // Holds the address and not the index, because the two lists can differ in length. With
  // addresses a, none, b the third picture is at index 1 in the viewer, which `indexOf` finds.
  const [opened, setOpened] = useState<string>();
  const addresses = photos.flatMap(({ fileUrl }) => fileUrl || []);
  return (
    <>
      <ScrollView horizontal contentContainerStyle={strip}>
        {photos.map(({ fileUrl }, index) => (
          <ThrottledPressable
            key={index}
            aria-label={`첨부 사진 ${index + 1}`}
            onPress={fileUrl ? () => setOpened(fileUrl) : undefined}
          >
            <UrlImage url={fileUrl} size={92} radius={Radius.md} />
          </ThrottledPressable>
        ))}
      </ScrollView>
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

const strip = Style({ g: 8 });
