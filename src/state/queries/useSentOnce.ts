import { useRef } from 'react';

import type { ServiceResult } from '@/services/serverApi';

interface Creation<Body, Stored> {
  send: (body: Body) => Promise<ServiceResult<{ stored: Stored }>>;
  /** What the server has of it: null for nothing, undefined while that can't be told. */
  find: (body: Body) => Promise<Stored | null | undefined>;
  /**
   * The server itself refuses a second one. Phones and browsers repeat a call whose line broke, so
   * that a refusal may be the answer to what has just arrived, if it was not there before.
   */
  isRefusedTwice?: boolean;
  /** Hears why nothing is stored, where `send` leaves that to be told. */
  onFailed?: (answer: ServiceResult) => void;
}

/**
 * Sends what the server would store twice, and gives what it has stored. After a lost answer it
 * looks first whether that has arrived.
 */
export function useSentOnce<Body, Stored>({
  send,
  find,
  isRefusedTwice = false,
  onFailed,
}: Creation<Body, Stored>) {
  const isInDoubt = useRef(false);
  return async (body: Body): Promise<Stored | undefined> => {
    const known = isInDoubt.current || isRefusedTwice ? await find(body) : null;
    let stored: Stored | null | undefined = isInDoubt.current ? known : null;
    if (stored === null) {
      const answer = await send(body);
      if (answer.isSuccess) stored = answer.stored;
      else if (!known && (answer.isUnanswered || isRefusedTwice)) stored = await find(body);
      if (!answer.isSuccess && !stored) onFailed?.(answer);
    }
    isInDoubt.current = stored === undefined;
    return stored ?? undefined;
  };
}
