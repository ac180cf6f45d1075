/*
 * Draws a row of photo tiles, led by a tile for adding while the list is below the limit. It keeps
 * no list of its own: adding and removing both hand a new list to `onChange`, and the tiles change
 * once the owner passes it back in.
 */
import { View } from 'react-native';

import type { Picture } from '@/records/user';
import { Style } from '@/theme';
import { AddPhotoButton } from '@/ui/components/photos/AddPhotoButton';
import { UploadedResource } from '@/ui/components/photos/UploadedResource';

import { addPhoto, MAX_PHOTOS } from './rules';

interface Props {
  /**
   * Removal compares by reference, not by address, so the same object standing in the list twice
   * would lose both places.
   */
  photos: Picture[];
  onChange: (photos: Picture[]) => void;
}

/** The photos of a request, and a tile that adds one as long as there is room. */
export const PhotoTiles = ({ photos, onChange }: Props) => (
  <View style={styles.tiles}>
    {photos.length < MAX_PHOTOS && (
      <AddPhotoButton
        count={photos.length}
        limitCount={MAX_PHOTOS}
        style={styles.tile}
        onPhotoSelected={(photo) => onChange(addPhoto(photos, photo))}
      />
    )}
    {photos.map((photo, index) => (
      <UploadedResource
        key={index}
        thumbnailImageUrl={photo.fileUrl}
        withPopupImage
        style={styles.tile}
        onClosed={() => onChange(photos.filter((other) => other !== photo))}
      />
    ))}
  </View>
);

const styles = {
  tiles: Style({ layout: ['row'], wrap: true, g: 16 }),
  tile: { width: 92, marginTop: 0, marginRight: 0 },
};
