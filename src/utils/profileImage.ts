/*
 * Chooses the picture to show for a member. Hiding or a missing member comes before everything
 * else, then an uploaded picture, and last a drawing that depends on role and gender.
 */
import type { ImageSourcePropType } from 'react-native';

import type { Picture } from '@/records/user';
import { AppAssets } from '@/theme/assets';

interface PicturedMember {
  userRole?: string;
  gender?: string;
  primaryProfileImage?: Picture | null;
}

/** Callers hide the picture of a blocked or withdrawn member. */
export function getProfileImage(
  user: PicturedMember | null | undefined,
  hide?: boolean,
): ImageSourcePropType {
  const { circle } = AppAssets.images.avartar;
  if (!user || hide) return circle.noBody;
  const uri = user.primaryProfileImage?.fileUrl;
  if (uri != null) return { uri };
  // A missing role or gender puts the word "undefined" into the key, which matches no case and
  // ends at the neutral drawing, as tutors do.
  switch (`${user.userRole}/${user.gender}`) {
    case 'parent/F':
      return circle.mom;
    case 'parent/M':
      return circle.dad;
    case 'tutee/F':
      return circle.Girl;
    case 'tutee/M':
      return circle.Boy;
    default:
      return circle.noBody;
  }
}
