import { useEffect, useEffectEvent } from 'react';

import { useOpenings } from '@/platform/navigation';

/** Opens the post that a notice was about over its board. */
export function useLandingPost(id: number | undefined, open: (id: number) => void) {
  const openLatest = useEffectEvent(open);
  const openings = useOpenings();
  useEffect(() => {
    if (id) openLatest(id);
  }, [id, openings]);
}
