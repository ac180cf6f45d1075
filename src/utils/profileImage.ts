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
  const { noBody, mom, dad, Girl, Boy } = AppAssets.images.avartar.circle;
  if (!user || hide) return noBody;
  const uri = user.primaryProfileImage?.fileUrl;
  if (uri != null) return { uri };
  const pictures: Record<string, ImageSourcePropType> = {
    'parent-F': mom,
    'parent-M': dad,
    'tutee-F': Girl,
    'tutee-M': Boy,
  };
  return pictures[`${user.userRole}-${user.gender}`] ?? noBody;
}
