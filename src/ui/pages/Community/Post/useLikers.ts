/*
 * Gives a function that runs a loader of members and opens the sheet with what it brings.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { CommunityUser } from '@/records/community';
import type { ServiceResult } from '@/services/serverApi';
import { useSyncMutation } from '@/state/queries/useSyncMutation';

type Load = () => Promise<ServiceResult<{ list: CommunityUser[] }>>;

/** Shows who likes a post or a reply, if anybody does. */
export function useLikers(openAuthor?: (author: CommunityUser) => void) {
  const navigation = useAppNavigation();
  const { mutate } = useSyncMutation(
    'likers',
    async (load: Load) => {
      const { isSuccess, list } = await load();
      // A failed or empty answer opens nothing. Focus is checked after the wait, because the
      // viewer may have moved to another page meanwhile.
      if (!isSuccess || !list?.length || !navigation.isFocused()) return;
      navigation.navigate('CommunityGalleryLikeListModal', {
        likeUserList: list,
        onPressProfile: openAuthor,
      });
    },
    { isAside: true },
  );
  return (load: Load) => void mutate(load);
}
