/*
 * Draws the loading image at size 35, with a Korean label for screen readers.
 */
import { AppAssets } from '@/theme/assets';
import { SizedImage } from '@/ui/components/images/SizedImage';

export const LoadingPicture = () => (
  <SizedImage
    source={AppAssets.images.logo.velmostudy.loading_contents}
    size={35}
    accessibilityLabel="불러오는 중"
  />
);
