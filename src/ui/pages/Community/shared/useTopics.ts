import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { CommunityCodeService, type TopicBoard } from '@/storage/CommunityCodeService';

import { useOnReturn } from './useOnReturn';

/** What posts of a board are about. Without the server, as it was the last time. */
export function useTopics(board: TopicBoard | undefined) {
  const { data, refetch } = useSyncQuery(
    ['community_category', board],
    async () =>
      (await CommunityCodeService.initCommunityCategory(board!)) ??
      CommunityCodeService.getCommunityCategories(board!),
    { enabled: !!board },
  );
  // Whoever has closed an empty sheet will open it again.
  useOnReturn(() => {
    if (board && !data) void refetch();
  });
  return data;
}
