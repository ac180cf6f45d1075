import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { CommunityCodeService, type TopicBoard } from '@/storage/CommunityCodeService';

/** What posts of a board are about. Without the server, as it was the last time. */
export function useTopics(board: TopicBoard | undefined) {
  const { data } = useSyncQuery(
    ['community_category', board],
    async () =>
      (await CommunityCodeService.initCommunityCategory(board!)) ??
      CommunityCodeService.getCommunityCategories(board!),
    { enabled: !!board },
  );
  return data;
}
