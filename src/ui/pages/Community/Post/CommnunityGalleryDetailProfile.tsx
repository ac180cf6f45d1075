/*
 * Turns the author of a post into the props of AuthorLine, which does the drawing and takes the
 * press.
 */
import type { CommunityType, CommunityUser } from '@/records/community';
import { getProfileInfoText } from '@/utils/profileInfo';

import { AuthorLine } from '../shared/AuthorLine';

interface Props {
  user: CommunityUser;
  createdAt?: string;
  communityType?: CommunityType;
  onPressUserProfile: () => void;
}

/** Who wrote the post. */
export function CommnunityGalleryDetailProfile({
  user,
  createdAt,
  communityType,
  onPressUserProfile,
}: Props) {
  // The two texts become one fact. The trim removes the space left over when either is empty: 'A'
  // and '' give 'A', not 'A '.
  const { firstInfoText, secondInfoText } = getProfileInfoText(false, user, communityType);
  return (
    <AuthorLine
      user={user}
      board={communityType}
      facts={[`${firstInfoText} ${secondInfoText}`.trim()]}
      createdAt={createdAt}
      size={40}
      onPress={onPressUserProfile}
    />
  );
}
