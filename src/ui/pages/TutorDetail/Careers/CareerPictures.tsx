/*
 * Shows the pictures of a career in a wrapping strip, uncropped. Entries without a file URL are
 * dropped first, and if none remain nothing is drawn, not even a gap.
 */
import type { Picture } from '@/records/user';
import { AppAssets } from '@/theme/assets';
import { PhotoStrip } from '@/ui/components/photos/PhotoStrip';

/** What proves a career. */
export function CareerPictures({ images }: { images?: readonly Picture[] }) {
  const shown = images?.filter(({ fileUrl }) => fileUrl) ?? [];
  if (!shown.length) return null;
  return (
    <PhotoStrip
      wraps
      photos={shown}
      resizeMode="contain"
      defaultSource={AppAssets.images.thumbnail._1_by_1.md}
    />
  );
}
