import { StyleSheet } from 'react-native';

import { Color } from '@/theme';

import { UrlImageWithPopupAndWatermark } from '../images/UrlImageWithPopupAndWatermark';
import { pictureOf, ResourceFrame, type UploadedResourceProps } from './ResourceFrame';

interface Props extends UploadedResourceProps {
  /** A rejected document has a red frame. */
  isRejected?: boolean;
  /** All pictures of the set, and the place of this one in it. */
  imageUrls?: string[];
  currentIndex?: number;
}

const styles = StyleSheet.create({
  rejected: { borderWidth: 1, borderColor: Color.ZidudiVov, marginRight: -2 },
});

/** The thumbnail of a document that proves who a member is. */
export function UploadedResourceWithWatermark({
  isRejected,
  imageUrls,
  currentIndex,
  ...props
}: Props) {
  const picture = pictureOf(props);
  return (
    <ResourceFrame {...props} width={picture.width} height={picture.height}>
      <UrlImageWithPopupAndWatermark
        {...picture}
        imageUrls={imageUrls}
        currentIndex={currentIndex}
        style={isRejected && styles.rejected}
      />
    </ResourceFrame>
  );
}
