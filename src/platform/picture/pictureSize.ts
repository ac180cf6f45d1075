import { Image } from 'react-native';

import { pause } from '../pause';

/** So long a picture may take; others may wait for it. */
const PATIENCE = 20_000;

/** How large the picture at an address is, in its own pixels. */
export const pictureSize = (url: string) =>
  Promise.race([
    new Promise<{ width: number; height: number }>((resolve, reject) => {
      void Image.getSize(url, (width, height) => resolve({ width, height }), reject);
    }),
    pause(PATIENCE).then(() => {
      throw new Error('The picture has not come.');
    }),
  ]);
