import { useEffect, useEffectEvent } from 'react';

import { useWasInFront } from '@/platform/navigation';
import { type PhotoFile, type PhotoOptions, photos } from '@/platform/photos';

/** Hands a page that is back the photo for which the phone had ended the app. */
export function useFoundPhoto(
  onFound: false | ((photo: PhotoFile) => void),
  options?: PhotoOptions,
) {
  const isAwaited = useWasInFront() && !!onFound;
  const find = useEffectEvent(async () => {
    const photo = await photos.findPhoto(options);
    if (photo && onFound) onFound(photo);
  });
  useEffect(() => {
    if (isAwaited) void find();
  }, [isAwaited]);
}
