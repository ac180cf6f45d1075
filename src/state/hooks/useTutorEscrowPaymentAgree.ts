/*
 * Builds both consent changes from one function that asks the server, keeps whether it accepted
 * and then runs the caller's callback. Each change goes through its own mutation, keyed by the
 * tutor.
 */
import { useState } from 'react';

import { EscrowTutorApiService } from '@/services/EscrowTutorApiService';
import type { Id } from '@/utils/ids';

import { useSyncMutation } from '../queries/useSyncMutation';

type OnAccepted = (() => void) | void;

/** Changes the tutor's standing consent to safe payment. */
export function useTutorEscrowPaymentAgree(userId: Id | undefined, tutorId: Id | undefined) {
  const [EscrowPaymentAgreeChangeSuccess, setSuccess] = useState(false);

  const change =
    (operation: 'agreeEscrowPayment' | 'disagreeEscrowPayment') => async (onDone: OnAccepted) => {
      // Without both ids nothing is sent, and the flag keeps its last value.
      if (!userId || !tutorId) return;
      const { isSuccess } = await EscrowTutorApiService[operation]({ userId, tutorId });
      // Tells whether the last answered change got through, not whether consent stands: an
      // accepted withdrawal sets it to true as well.
      setSuccess(isSuccess);
      if (isSuccess) onDone?.();
    };
  const agree = useSyncMutation<OnAccepted>(
    ['agreeSafePaymentTutor', tutorId],
    change('agreeEscrowPayment'),
  );
  const disagree = useSyncMutation<OnAccepted>(
    ['disAgreeSafePaymentTutor', tutorId],
    change('disagreeEscrowPayment'),
  );

  return {
    /** The argument runs once the server has accepted. */
    agreeEscrowPayment: agree.mutate,
    disAgreeEscrowPayment: disagree.mutate,
    EscrowPaymentAgreeChangeSuccess,
  };
}
