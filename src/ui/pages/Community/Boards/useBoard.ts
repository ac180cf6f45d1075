import { useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { CommunityType } from '@/records/community';

import type { PostQuery } from '../List/useGetCommmunityGalleryListData';

interface Options {
  /** What the board asks for where a new post stands first. */
  home?: Partial<PostQuery>;
  /** What it asks for in the beginning, if that is something else. */
  start?: Partial<PostQuery>;
  /** The member has written a post, and the board returns to its home. */
  onWritten?: () => void;
}

/** What a board shows, and the way to write on it. */
export function useBoard(type: CommunityType, { home, start = home, onWritten }: Options = {}) {
  const navigation = useAppNavigation();
  const [query, setQuery] = useState<PostQuery>(() => ({ type, ...start }));
  return {
    type,
    query,
    ask: (wanted: Partial<PostQuery>) => setQuery({ type, ...wanted }),
    write: () =>
      navigation.navigate('CommunityGalleryWrite', {
        communityType: type,
        themeId: home?.themeId,
        onWriteDone() {
          onWritten?.();
          setQuery({ type, ...home });
        },
      }),
  };
}
