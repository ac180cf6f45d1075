import type { Picture } from '@/records/user';

interface Room {
  limitCount: number;
  /** Instead of the end, a new photo goes to the front. */
  newestFirst?: boolean;
}

/** The list stays as it is when it is full, or when the photo can't be shown. */
export function addPhoto(
  photos: readonly Picture[],
  photo: Picture,
  { limitCount, newestFirst }: Room,
): Picture[] {
  if (!photo.fileUrl || photos.length >= limitCount) return [...photos];
  return newestFirst ? [photo, ...photos] : [...photos, photo];
}
