import { useCallback } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { CommunityItem, CommunityReply } from '@/records/community';

/** Opens a post, or that of a reply, as its own board shows it. */
export function useNvigateCommunityDetail() {
  const navigation = useAppNavigation();
  return useCallback(
    ({ communityId = 0, type, themeId }: CommunityItem | CommunityReply) =>
      navigation.navigate('CommunityGalleryPageDetail', {
        id: communityId,
        communityType: type,
        themeId,
      }),
    [navigation],
  );
}
