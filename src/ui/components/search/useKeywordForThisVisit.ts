/*
 * Drops the keyword from a filter atom when the page is removed from navigation, and keeps the
 * other fields.
 */
import { type PrimitiveAtom, useSetAtom } from 'jotai';
import { useEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';

/** The keyword of a search ends with the visit of the page. */
export function useKeywordForThisVisit<Filter extends { keyword?: string }>(
  filterAtom: PrimitiveAtom<Filter>,
) {
  const navigation = useAppNavigation();
  const setFilter = useSetAtom(filterAtom);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () =>
        setFilter((held) => {
          // Returning the held object itself means no change to jotai, so readers of the atom are
          // not redrawn.
          if (!held.keyword) return held;
          const others = { ...held };
          delete others.keyword;
          return others;
        }),
      ),
    [navigation, setFilter],
  );
}
