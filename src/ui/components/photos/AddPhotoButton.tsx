/*
 * Draws a tile that opens the photo sheet, and the picture it holds, if there is one. Who is
 * logged in decides the look: a tutor's picture is round with an edit button, anybody else's fills
 * the tile or, with `onPressDelete`, is replaced by a picture that can be deleted. All these forms
 * share `addPhoto`, so a reached limit stops adding in each of them.
 */
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import type { PhotoFile } from '@/platform/photos';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Radius, Style } from '@/theme';

import { PressArea } from '../buttons/PressArea';
import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { VectorIcon } from '../icons/VectorIcon';
import { CircleProfileImageWithEdit } from '../images/CircleProfileImageWithEdit';
import { RectProfileImageWithDelete } from '../images/RectProfileImageWithDelete';
import { UrlImage } from '../images/UrlImage';
import { Text } from '../native';
import { usePhotoSheet } from './usePhotoSheet';

interface Props {
  size?: DimensionValue;
  /** Width to height; the height then follows from the width. */
  ratio?: number;
  /** Photos chosen so far. */
  count?: number;
  /** With it the counter shows, and a full tile opens nothing. */
  limitCount?: number;
  onPhotoSelected: (photo: PhotoFile) => void;
  /** As in `usePhotoSheet`. */
  kind?: string;
  /** The picture of a tile that holds a single one. */
  imageUrl?: string;
  /**
   * Like `iconPadding`, it matters only for the edit button on a tutor's picture.
   */
  iconSize?: number;
  iconPadding?: number;
  /**
   * Has no effect for a tutor or while there is no `imageUrl`.
   */
  onPressDelete?: () => void;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  tile: Style({ layout: ['center'], mr: 8, r: Radius.md, b: 1, bColor: Color.Grayscale_2 }),
  plain: { borderWidth: 0 },
  counter: Style({ t: 'b2-r', tColor: Color.Grayscale_9, mt: 4 }),
  count: { color: Color.ZuzodiRizuz_D1 },
});

export function AddPhotoButton({
  size = 92,
  ratio,
  count = 0,
  limitCount,
  onPhotoSelected,
  kind,
  imageUrl,
  iconSize = 34,
  iconPadding = 8,
  onPressDelete,
  style,
}: Props) {
  const { user, isTutor } = useLoginUser({ required: false });
  const openSheet = usePhotoSheet(onPhotoSelected, { kind });
  // 3 photos of 3 are full, 3 of 5 are not. A limit of 0 counts as none, here and for the counter.
  const isFull = !!limitCount && count >= limitCount;
  const addPhoto = isFull ? undefined : openSheet;
  // The profile pictures get a number, so a size such as '100%' falls back to 92 for them, while
  // the tile keeps the '100%'.
  const pictureSize = typeof size === 'number' ? size : 92;

  // Fills the tile: a camera without an `imageUrl`, the round picture for a tutor, otherwise the
  // plain picture over the whole tile.
  const picture = () => {
    if (!imageUrl) return <VectorIcon name="camera" size={24} />;
    if (isTutor) {
      return (
        <CircleProfileImageWithEdit
          url={imageUrl}
          user={user}
          size={pictureSize}
          iconSize={iconSize}
          iconPadding={iconPadding}
          onPressEdit={addPhoto}
        />
      );
    }
    return <UrlImage url={imageUrl} width="100%" height="100%" radius={Radius.md} />;
  };

  // Takes the place of the whole tile, so neither the counter nor `ratio` applies here.
  if (imageUrl && !isTutor && onPressDelete) {
    return (
      <View style={style}>
        <RectProfileImageWithDelete
          url={imageUrl}
          user={user}
          size={pictureSize}
          onPress={addPhoto}
          onPressDelete={onPressDelete}
        />
      </View>
    );
  }
  // A tutor's picture brings a button that does the same.
  const Tile = imageUrl && isTutor ? PressArea : ThrottledPressable;
  // With a `ratio` the height is left out: a width of 90 at 1.5 becomes 60 high. Without one,
  // `size` serves for both sides.
  return (
    <View style={style}>
      <Tile
        aria-label={limitCount ? `사진 추가 ${count}/${limitCount}` : '사진 추가'}
        aria-disabled={isFull}
        style={[
          styles.tile,
          { width: size, ...(ratio ? { aspectRatio: ratio } : { height: size }) },
          isTutor && imageUrl ? styles.plain : undefined,
        ]}
        onPress={addPhoto}
      >
        {picture()}
        {limitCount ? (
          <Text style={styles.counter}>
            <Text style={styles.count}>{count}</Text>/{limitCount}
          </Text>
        ) : null}
      </Tile>
    </View>
  );
}
