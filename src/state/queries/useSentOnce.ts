import { useRef } from 'react';

import type { ServiceResult } from '@/services/serverApi';

interface Creation<Body, Stored> {
  send: (body: Body) => Promise<ServiceResult<{ stored: Stored }>>;
  /** What the server has of it: null for nothing, undefined while that can't be told. */
  find: (body: Body) => Promise<Stored | null | undefined>;
}

/**
 * Sends what the server would store twice, and gives what it has stored. After a lost answer it
 * looks first whether that has arrived.
 */
export function useSentOnce<Body, Stored>({ send, find }: Creation<Body, Stored>) {
  const isInDoubt = useRef(false);
  return async (body: Body): Promise<Stored | undefined> => {
    let stored = isInDoubt.current ? await find(body) : null;
    if (stored === null) {
      const answer = await send(body);
      if (!answer.isUnanswered) return answer.isSuccess ? answer.stored : undefined;
      stored = await find(body);
    }
    isInDoubt.current = stored === undefined;
    return stored ?? undefined;
  };
}
