import type { ImageSourcePropType } from 'react-native';

import { AppAssets } from '.';

/** The picture of a user without a photo. Both texts are compared exactly, case included. */
export function getDefault(role?: string | null, gender?: string | null): ImageSourcePropType {
  const { circle, square } = AppAssets.images.avartar;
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
