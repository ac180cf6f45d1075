/*
 * Shows the class photos as tiles, with a button to add one in front of them while there is room.
 * Adding and removing go straight to the state functions without waiting for the result, and the
 * tiles are drawn from the class information alone.
 */
import { addClassPhoto, removeClassPhoto } from '@/state/changes/tutors';
import { Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { FormHeader } from '@/ui/components/forms/FormHeader';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { AddPhotoButton } from '@/ui/components/photos/AddPhotoButton';
import { UploadedResource } from '@/ui/components/photos/UploadedResource';

import { useClassInfo } from '../shared/introduction';

/**
 * With five photos the add button still shows; with six it goes, and returns once one is removed.
 */
const MOST_PHOTOS = 6;

export function PhotoSection() {
  // Class information without photos counts as an empty list, so the button then starts at 0 of 6.
  const { photos = [] } = useClassInfo();
  return (
    <Section>
      <FormHeader label="사진" />
      <Row style={styles.tiles}>
        {photos.length < MOST_PHOTOS && (
          <AddPhotoButton
            count={photos.length}
            limitCount={MOST_PHOTOS}
            style={styles.add}
            onPhotoSelected={(photo) => void addClassPhoto(photo)}
          />
        )}
        {photos.map(
          ({ id, fileUrl }, index) =>
            fileUrl && (
              <UploadedResource
                key={id ?? `new-${index}`}
                thumbnailImageUrl={fileUrl}
                defaultSource={AppAssets.images.thumbnail.video_thumbnail}
                withPopupImage
                // A photo that is still on its way has no id yet.
                onClosed={id === undefined ? undefined : () => void removeClassPhoto(id)}
              />
            ),
        )}
      </Row>
    </Section>
  );
}

const styles = {
  tiles: Style({ wrap: true, item: 'start', mt: -8 }),
  add: Style({ mt: 8 }),
};
