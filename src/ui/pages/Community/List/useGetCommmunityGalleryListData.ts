import { hashKey } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';

import type { CommunityItem, CommunityListQuery } from '@/records/community';
import { CommnunityGalleryApiService } from '@/services/CommnunityGalleryApiService';
import { POSTS } from '@/state/changes/posts';
import { type Pages, usePages } from '@/state/queries/usePages';
import { posts } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';

/** What a board is asked for. Who asks, and for which page, is added. */
export type PostQuery = Omit<CommunityListQuery, 'userId' | 'page'>;

/** What was deleted leaves every list at once. */
function useWithoutGone(pages: Pages<CommunityItem>): Pages<CommunityItem> {
  const { rows } = pages;
  return { ...pages, rows: useMemo(() => rows?.filter(({ isGone }) => !isGone), [rows]) };
}

/** The posts of a board, page by page. The same query made anew begins again at the first page. */
export function useGetCommmunityGalleryListData(query?: PostQuery) {
  const { user } = useLoginUser();
  const userId = user?.id;
  const pages = usePages(
    [POSTS, userId, query],
    (page, signal) =>
      CommnunityGalleryApiService.GetGalleryList({ ...query!, userId: userId!, page }, signal),
    { records: posts, enabled: userId !== undefined && !!query, isFeed: true },
  );

  const last = useRef(query);
  const follow = useEffectEvent((next?: PostQuery) => {
    const isRepeated = next !== last.current && hashKey([next]) === hashKey([last.current]);
    last.current = next;
    if (isRepeated) pages.restart();
  });
  useEffect(() => follow(query), [query]);

  return useWithoutGone(pages);
}
