import { useState } from 'react';

import type { PhotoFile } from '@/platform/photos';
import { Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { Row } from '../layout/Row';
import { AddPhotoButton } from './AddPhotoButton';
import { UploadedResource } from './UploadedResource';
import { UploadedResourceWithWatermark } from './UploadedResourceWithWatermark';

const row = Style({ wrap: true, g: 8 });

function Photos() {
  const [photos, setPhotos] = useState<PhotoFile[]>([]);
  return (
    <Row style={row}>
      <AddPhotoButton
        count={photos.length}
        limitCount={3}
        onPhotoSelected={(photo) => setPhotos([...photos, photo])}
      />
      {photos.map((photo, index) => (
        <UploadedResource
          key={index}
          thumbnailImageUrl={photo.fileUrl}
          withPopupImage
          onClosed={() => setPhotos(photos.filter((other) => other !== photo))}
        />
      ))}
      <UploadedResource onClosed={() => {}} />
      <UploadedResourceWithWatermark isRejected onClosed={() => {}} />
    </Row>
  );
}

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
    { name: 'AddPhotoButton, UploadedResource', render: () => <Photos /> },
    { name: 'AddPhotoButton, 한 장', render: () => <ProfilePhoto /> },
    {
      name: 'AddPhotoButton, 비율',
      render: () => <AddPhotoButton size="100%" ratio={1.91} onPhotoSelected={() => {}} />,
    },
  ],
} satisfies GallerySection;
