/*
 * Checks that a parent's answer to a first request is sent only while the request read back from
 * the server is the one that was shown and is not yet being paid or paid.
 */
import type { EscrowTransaction } from '@/records/escrow';
import { EscrowLessonOfferApiService } from '@/services/EscrowLessonOfferApiService';

import { respondToPaymentRequest } from './respondToPaymentRequest';

jest.mock('@/services/EscrowLessonOfferApiService');
const { getEscrowInitialPaymentRequestInfo, respondToInitialEscrowPaymentRequest } = jest.mocked(
  EscrowLessonOfferApiService,
);

test.each<[string, EscrowTransaction, boolean]>([
  ['that stands', { id: 5, state: 'requested' }, true],
  ['that the tutor has replaced meanwhile', { id: 6, state: 'requested' }, false],
  ['that is being paid on another phone', { id: 5, state: 'in_progress' }, false],
  ['that was paid on another phone', { id: 5, state: 'completed' }, false],
])('a first request %s: %j, accepted: %j', async (_, transaction, isAccepted) => {
  getEscrowInitialPaymentRequestInfo.mockResolvedValue({ isSuccess: true, transaction });
  // Without the reset, the call made in the first row would still be counted in the later ones,
  // which expect none.
  respondToInitialEscrowPaymentRequest
    .mockReset()
    .mockResolvedValue({ isSuccess: true, transaction });

  // Here 5 is the request the parent has read, so a server that now holds 6 has a different one.
  const ids = { userId: '301', offerId: 3, transactionId: 5 };
  const outcome = await respondToPaymentRequest({ ...ids, kind: 'initial', acceptedIds: [1] });
  expect(outcome.isAccepted).toBe(isAccepted);
  expect(respondToInitialEscrowPaymentRequest).toHaveBeenCalledTimes(isAccepted ? 1 : 0);
});
