import type { CommunityType } from '@/records/community';
import { useOnReturn } from '@/state/queries/useOnReturn';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { CommunityCodeService, hasTopics } from '@/storage/CommunityCodeService';

async function loadTopics(board: CommunityType | undefined) {
  if (!hasTopics(board)) return undefined;
  const topics = await CommunityCodeService.initCommunityCategory(board);
  if (topics) return topics;
  const kept = await CommunityCodeService.getCommunityCategories(board);
  // A device that never had any does not know that there are none.
  return kept?.length ? kept : undefined;
}

/**
 * What posts of a board are about. Without the server, as it was the last time. With an endless
 * `staleTime` those serve that another page has just loaded.
 */
export function useTopics(board: CommunityType | undefined, options: { staleTime?: number } = {}) {
  const { data, missing, refetch } = useSyncQuery(
    ['community_category', board],
    () => loadTopics(board),
    {
      ...options,
      enabled: hasTopics(board),
    },
  );
  // Whoever comes back will ask for them.
  useOnReturn(() => {
    if (hasTopics(board) && !data) void refetch();
  });
  return { topics: data, missing };
}
