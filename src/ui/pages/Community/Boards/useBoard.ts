import { useEffect, useState } from 'react';

import { useAppNavigation, useLastChoice } from '@/platform/navigation';
import type { CommunityType } from '@/records/community';

import type { PostQuery } from '../List/useGetCommmunityGalleryListData';

interface Options {
  /** What the board asks for where a new post stands first. */
  home?: Partial<PostQuery>;
  /** What it asked for last, before a reload of the browser. */
  last?: Partial<PostQuery>;
  /** It opens with its best posts. */
  startsBest?: boolean;
}

const best = { isBest: true };

/** What a board shows, and the way to write on it. */
export function useBoard(type: CommunityType, { home, last, startsBest = false }: Options = {}) {
  const navigation = useAppNavigation();
  const [isBest, noteBest] = useLastChoice('isBest', Number(startsBest));
  const [query, setQuery] = useState<PostQuery>(() => ({
    type,
    ...home,
    ...last,
    ...(isBest && best),
  }));
  const ask = (wanted?: Partial<PostQuery>) => {
    noteBest(Number(!!wanted?.isBest));
    setQuery({ type, ...wanted });
  };
  // A board that is asked for again begins anew.
  useEffect(() => noteBest(isBest), [noteBest, isBest]);
  return {
    type,
    query,
    ask,
    write: () =>
      navigation.navigate('CommunityGalleryWrite', {
        communityType: type,
        themeId: home?.themeId,
        onWriteDone: () => ask(home),
      }),
  };
}
