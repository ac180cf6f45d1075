import { useRef } from 'react';

import type { EscrowTransaction } from '@/records/escrow';
import type { ServiceResult } from '@/services/serverApi';
import { paymentRequested } from '@/state/changes/safePayment';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

import { findLostRequest } from './findLostRequest';
import { type Asked, sendRequest } from './sendRequest';

interface Options {
  /** The request that another takes the place of: lists and chat let go of it. */
  replaced?: EscrowTransaction;
  onSent: (request: EscrowTransaction) => void;
  onRefused?: (answer: ServiceResult) => void;
}

/** Sends a tutor's request for money, for the first time or again. */
export function useSendRequest({ replaced, onSent, onRefused = sayRefusal }: Options) {
  const { user } = useLoginUser({ required: false });
  const isInDoubt = useRef(false);

  function finish(request: EscrowTransaction) {
    isInDoubt.current = false;
    paymentRequested(request, replaced);
    onSent(request);
  }

  const { mutate } = useSyncMutation<Asked>('request_payment', async (given) => {
    if (!user) return;
    const { found, asked } = isInDoubt.current
      ? await findLostRequest(user.id, given)
      : { asked: given, found: undefined };
    if (found) return finish(found);
    const answer = asked && (await sendRequest(user.id, asked));
    if (!answer) return;
    isInDoubt.current = !!answer.isUnanswered;
    if (answer.isSuccess && answer.transaction) finish(answer.transaction);
    else onRefused(answer);
  });
  return mutate;
}
