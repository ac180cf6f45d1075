/*
 * Lists samples of the photo components for the gallery. Those that collect photos keep them in
 * their own state, so that adding and removing can be tried out, while the other samples get empty
 * handlers or none.
 */
import { type ComponentProps, useState } from 'react';

import type { PhotoFile } from '@/platform/photos';
import type { Picture } from '@/records/user';
import { Color, Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { Row } from '../layout/Row';
import { AddPhotoButton } from './AddPhotoButton';
import { PhotoStrip } from './PhotoStrip';
import { PhotoTiles } from './PhotoTiles';
import { UploadedResource } from './UploadedResource';
import { UploadedResourceWithWatermark } from './UploadedResourceWithWatermark';

const row = Style({ wrap: true, g: 8 });

/**
 * The low limit makes a full list quick to reach. With three photos the tile that adds one stays,
 * or is gone where `hidesFullTile` is set.
 */
function Photos(
  look: Pick<ComponentProps<typeof PhotoTiles>, 'wraps' | 'hidesFullTile' | 'docType'>,
) {
  const [photos, setPhotos] = useState<Picture[]>([]);
  return <PhotoTiles {...look} photos={photos} limitCount={3} onChange={setPhotos} />;
}

/**
 * Neither sample has an address, so the picture gets only the defaults of `pictureOf`. The empty
 * handlers are there because the cross is drawn only with `onClosed`.
 */
const Resources = () => (
  <Row style={row}>
    <UploadedResource onClosed={() => {}} />
    <UploadedResourceWithWatermark isRejected onClosed={() => {}} />
  </Row>
);

/**
 * Holds a single photo, so another pick replaces it, and deleting it takes the address away from
 * the button again.
 */
function ProfilePhoto() {
  const [photo, setPhoto] = useState<PhotoFile>();
  return (
    <AddPhotoButton
      imageUrl={photo?.fileUrl}
      onPhotoSelected={setPhoto}
      onPressDelete={() => setPhoto(undefined)}
    />
  );
}

export default {
  title: '사진 올리기',
  items: [
    { name: 'PhotoTiles', render: () => <Photos /> },
    { name: 'PhotoTiles, 여러 줄', render: () => <Photos wraps hidesFullTile /> },
    {
      name: 'PhotoTiles, 가리고 올리기',
      render: () => <Photos docType="TUTORING_FEE_CERTIFICATE" />,
    },
    {
      name: 'PhotoStrip',
      // Photos without `fileUrl` give three thumbnails that take no press, so the viewer never
      // opens here.
      render: () => <PhotoStrip photos={[{}, {}, {}]} bgColor={Color.Grayscale_2} />,
    },
    { name: 'UploadedResource, UploadedResourceWithWatermark', render: () => <Resources /> },
    { name: 'AddPhotoButton, 한 장', render: () => <ProfilePhoto /> },
    {
      name: 'AddPhotoButton, 비율',
      render: () => <AddPhotoButton size="100%" ratio={1.91} onPhotoSelected={() => {}} />,
    },
  ],
} satisfies GallerySection;
