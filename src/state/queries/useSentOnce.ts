import { useRef } from 'react';

import type { ServiceResult } from '@/services/serverApi';

interface Creation<Body, Stored> {
  /** `known`: what was there before. */
  send: (
    body: Body,
    known: Stored | null | undefined,
  ) => Promise<ServiceResult<{ stored: Stored }>>;
  /** What the server has of it: null for nothing, undefined while that can't be told. */
  find: (body: Body) => Promise<Stored | null | undefined>;
  /** `find` passes over what was there before, so that nobody has to look for it first. */
  findsNewOnly?: boolean;
  /** Hears why nothing is stored, where `send` leaves that to be told. */
  onFailed?: (answer: ServiceResult) => void;
}

/**
 * Sends what must not be stored twice, and gives what the server has stored. After a lost answer it
 * looks first whether that has arrived, and after a refusal, too: phones and browsers repeat a call
 * whose line broke, and many servers refuse the second one.
 */
export function useSentOnce<Body, Stored>({
  send,
  find,
  findsNewOnly = false,
  onFailed,
}: Creation<Body, Stored>) {
  const isInDoubt = useRef(false);
  return async (body: Body): Promise<Stored | undefined> => {
    const known = isInDoubt.current || !findsNewOnly ? await find(body) : null;
    let stored: Stored | null | undefined = isInDoubt.current ? known : null;
    if (stored === null) {
      const answer = await send(body, known);
      if (answer.isSuccess) stored = answer.stored;
      else if (!known) stored = await find(body);
      if (!answer.isSuccess && !stored) onFailed?.(answer);
    }
    isInDoubt.current = stored === undefined;
    return stored ?? undefined;
  };
}
