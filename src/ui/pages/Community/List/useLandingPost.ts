import { useEffect, useEffectEvent } from 'react';

/** Opens the post that a notice was about over its board. */
export function useLandingPost(id: number | undefined, open: (id: number) => void) {
  const openLatest = useEffectEvent(open);
  useEffect(() => {
    if (id) openLatest(id);
  }, [id]);
}
