import type { ImageSourcePropType } from 'react-native';

import { lazy } from './lazy';
import { pictures } from './pictures';

const images = lazy(pictures);
const { circle, square } = images.avartar;

/** The picture of a user without a photo. Both texts are compared exactly, case included. */
function getDefault(role?: string | null, gender?: string | null): ImageSourcePropType {
  switch (`${role}/${gender}`) {
    case 'tutor/M':
      return circle.blue;
    case 'tutor/F':
      return circle.pink;
    case 'tutee/M':
      return circle.Boy;
    case 'tutee/F':
      return circle.Girl;
    case 'parent/M':
      return circle.dad;
    case 'parent/F':
      return circle.mom;
    default:
      return square.xl;
  }
}

Object.assign(images.avartar, { getDefault });

/** The pictures and the film that the app carries in its package, by key path. */
export class AppAssets {
  static readonly videos = {
    get updateSplash(): number {
      return require('@/assets/videos/update_splash.mp4');
    },
  };

  static readonly images = images as typeof images & {
    readonly avartar: { readonly getDefault: typeof getDefault };
  };
}
