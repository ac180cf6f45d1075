/*
 * Edits the `extraPhoto` list of the record, up to six photos, and reads a missing list as empty.
 */
import { PhotoTiles } from '@/ui/components/photos/PhotoTiles';

import type { SectionProps } from './ExtraProfileForm';

const MAX_PHOTOS = 6;

export const ExtraPhotos = ({ profile, change }: SectionProps) => (
  <PhotoTiles
    photos={profile.extraPhoto ?? []}
    limitCount={MAX_PHOTOS}
    newestFirst
    hidesFullTile
    wraps
    onChange={(extraPhoto) => change({ extraPhoto })}
  />
);
