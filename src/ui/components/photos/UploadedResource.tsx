/*
 * Draws a picture, plain or one that a press enlarges, inside the shared frame. `pictureOf` runs
 * once, and its result sizes both the picture and the frame.
 */
import { UrlImage } from '../images/UrlImage';
import { UrlImageWithPopup } from '../images/UrlImageWithPopup';
import { pictureOf, ResourceFrame, type UploadedResourceProps } from './ResourceFrame';

interface Props extends UploadedResourceProps {
  /** A press enlarges the picture instead of opening `resourceUrl`. */
  withPopupImage?: boolean;
}

export function UploadedResource({ withPopupImage, ...props }: Props) {
  const picture = pictureOf(props);
  const Picture = withPopupImage ? UrlImageWithPopup : UrlImage;
  return (
    <ResourceFrame {...props} width={picture.width} height={picture.height}>
      <Picture {...picture} />
    </ResourceFrame>
  );
}
