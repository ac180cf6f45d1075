import { useEffect, useEffectEvent } from 'react';

import { type PhotoFile, type PhotoOptions, photos } from '@/platform/photos';

/** Hands a page that is back the photo for which the phone had ended the app. */
export function useFoundPhoto(
  isBack: boolean,
  onFound: (photo: PhotoFile) => void,
  options?: PhotoOptions,
) {
  const find = useEffectEvent(async () => {
    const photo = await photos.findPhoto(options);
    if (photo) onFound(photo);
  });
  useEffect(() => {
    if (isBack) void find();
  }, [isBack]);
}
