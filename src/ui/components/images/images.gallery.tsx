/*
 * Shows the picture components of this folder side by side, fed with drawings made in code instead
 * of files from a server. The three drawings in `photos` and the sample members in `people` are
 * shared by the items below, which pick from them by position. Most items are plain calls of a
 * component with fixed props; `Slides` is a component of its own because it has to remember
 * whether its viewer is open.
 */
import { useState } from 'react';

import { Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import type { GallerySection } from '@/ui/gallery/types';

import { TextButton } from '../buttons/TextButton';
import { Row } from '../layout/Row';
import { CircleProfileImage } from './CircleProfileImage';
import { CircleProfileImageWithEdit } from './CircleProfileImageWithEdit';
import { CircleProfileImageWithPopUp } from './CircleProfileImageWithPopUp';
import type { ProfileUser } from './profile';
import { RectProfileImage } from './RectProfileImage';
import { RectProfileImageWithDelete } from './RectProfileImageWithDelete';
import { SizedImage } from './SizedImage';
import { UrlImage } from './UrlImage';
import { UrlImageSliderWithSourceText } from './UrlImageSlider';
import { UrlImageWithPopup } from './UrlImageWithPopup';
import { UrlImageWithPopupAndWatermark } from './UrlImageWithPopupAndWatermark';
import { SlideViewer } from './viewers';

const row = Style({ g: 12, wrap: true });
/**
 * A picture as a data address. The SVG text is encoded because characters such as `<`, `"` and `#`
 * can't stand raw in an address. The circle has a fixed radius of 80, so stretching shows as an
 * oval and cropping as a missing margin.
 */
const drawn = (width: number, height: number, color: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${color}"/><circle cx="50%" cy="50%" r="80" fill="white"/></svg>`,
  )}`;
/**
 * One wide (2:1), one tall (3:10) and one square. The tall one stays below the limit of
 * `fitEnlarged`, since 1000 < 300 * 3.5 = 1050.
 */
const photos = [drawn(1000, 500, 'teal'), drawn(300, 1000, 'tomato'), drawn(600, 600, 'gold')];
const [wide, tall] = photos;

/**
 * Items below take `people[2]` and `people[4]`, so new members belong at the end. `photoOf` finds
 * an address for the fifth alone, and `isHidden` is true for the last alone.
 */
const people: ProfileUser[] = [
  { userRole: 'tutor', gender: 'M' },
  { userRole: 'tutor', gender: 'F' },
  { userRole: 'tutee', gender: 'F' },
  { userRole: 'parent', gender: 'M' },
  { userRole: 'tutor', gender: 'F', primaryProfileImage: { fileUrl: wide } },
  { userRole: 'tutor', gender: 'F', isBlock: true },
];

/**
 * Mounts the viewer while it is open, so every opening starts again at `currentIndex`, here the
 * last index of `photos`. `onClose` also runs when the viewer's code can't be loaded, which brings
 * the state back to closed and lets the button work again.
 */
function Slides() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <TextButton title="사진 3장 넘겨 보기" isOutline onPress={() => setOpen(true)} />
      {isOpen && (
        <SlideViewer
          watermarkShown
          imageUrls={photos}
          currentIndex={2}
          headerShown
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}

export default {
  title: '사진',
  items: [
    {
      name: 'SizedImage, UrlImage',
      render: () => (
        <Row style={row}>
          <SizedImage source={AppAssets.images.illustration._100.applause} size={100} />
          <UrlImage url={wide} size={100} radius={8} source="출처 벨모과외" />
          <UrlImage url={tall} size={100} radius={8} resizeMode="contain" />
          <UrlImage defaultSource={AppAssets.images.thumbnail._1_by_1.md} size={60} radius={8} />
        </Row>
      ),
    },
    {
      name: 'CircleProfileImage, RectProfileImage',
      // The index can serve as key because `people` never changes.
      render: () => (
        <Row style={row}>
          {people.map((user, index) => (
            <CircleProfileImage key={index} user={user} size={48} />
          ))}
          <RectProfileImage user={people[2]} size={48} />
        </Row>
      ),
    },
    {
      name: '…WithEdit, …WithDelete, …WithPopUp',
      render: () => (
        <Row style={row}>
          <CircleProfileImageWithEdit url={wide} size={92} iconSize={34} iconPadding={8} />
          <RectProfileImageWithDelete url={wide} size={92} />
          <CircleProfileImageWithPopUp user={people[4]} size={72} />
        </Row>
      ),
    },
    {
      name: 'UrlImageWithPopup, …AndWatermark, SlideFullscreenImageView',
      render: () => (
        <Row style={row}>
          <UrlImageWithPopup url={wide} size={92} radius={8} />
          <UrlImageWithPopupAndWatermark url={wide} size={92} radius={8} imageUrls={photos} />
          <Slides />
        </Row>
      ),
    },
    {
      name: 'UrlImageSlider, …WithSourceText',
      // At 320 by 180 (about 1.78:1) the slider matches none of the three drawings, whose ratios
      // are 2, 0.3 and 1.
      render: () => (
        <UrlImageSliderWithSourceText
          dotOutSide
          width={320}
          height={180}
          images={photos.map((url) => ({ url, source: '출처 벨모과외' }))}
        />
      ),
    },
  ],
} satisfies GallerySection;
