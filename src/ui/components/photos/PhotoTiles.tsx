import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import type { Picture } from '@/records/user';
import type { DocumentType } from '@/records/verification';
import { Style } from '@/theme';

import { ScrollView } from '../native';
import { addPhoto } from './addPhoto';
import { AddPhotoButton } from './AddPhotoButton';
import { AddPhotoWithEditButton } from './AddPhotoWithEditButton';
import { UploadedResource } from './UploadedResource';

interface Props {
  photos: readonly Picture[];
  limitCount: number;
  onChange: (photos: Picture[]) => void;
  newestFirst?: boolean;
  /** A full list shows no tile that adds one. */
  hidesFullTile?: boolean;
  /** Fills several lines instead of one that scrolls. */
  wraps?: boolean;
  /** Pictures of papers, in which members cover what nobody needs to know. */
  docType?: DocumentType;
}

/** The photos of a form, and a tile that adds one as long as there is room. */
export function PhotoTiles({
  photos,
  limitCount,
  onChange,
  newestFirst,
  hidesFullTile,
  wraps,
  docType,
}: Props) {
  // A photo takes its time to arrive, and finds what became of the form meanwhile.
  const latest = useRef({ photos, onChange });
  useLayoutEffect(() => {
    latest.current = { photos, onChange };
  });
  const add = (photo: Picture) => {
    const now = latest.current;
    now.onChange(addPhoto(now.photos, photo, { limitCount, newestFirst }));
  };

  const tile = { count: photos.length, limitCount, style: styles.tile };
  const tiles = (
    <>
      {(photos.length < limitCount || !hidesFullTile) &&
        (docType ? (
          <AddPhotoWithEditButton {...tile} docType={docType} onEditedPhotoSelected={add} />
        ) : (
          <AddPhotoButton {...tile} onPhotoSelected={add} />
        ))}
      {photos.map(
        (photo, index) =>
          !!photo.fileUrl && (
            <UploadedResource
              key={index}
              thumbnailImageUrl={photo.fileUrl}
              withPopupImage
              style={styles.tile}
              onClosed={() => onChange(photos.filter((_, place) => place !== index))}
            />
          ),
      )}
    </>
  );
  if (wraps) return <View style={styles.lines}>{tiles}</View>;
  return (
    <ScrollView horizontal style={styles.strip} contentContainerStyle={styles.line}>
      {tiles}
    </ScrollView>
  );
}

/** A line that scrolls cuts off what stands over its edge. */
const ROOM_FOR_CROSSES = 12;

const styles = {
  lines: Style({ layout: ['row'], wrap: true, g: 16 }),
  // From edge to edge of the page.
  strip: { marginHorizontal: -16, marginTop: -ROOM_FOR_CROSSES, flexGrow: 0 },
  line: { ...Style({ g: 16, px: 16 }), paddingTop: ROOM_FOR_CROSSES },
  tile: { width: 92, marginTop: 0, marginRight: 0 },
};
