/*
 * Checks that an initial payment request is accepted only while the request being answered is
 * still the open one. The service is mocked, so each case decides which request is open.
 */
import { EscrowLessonOfferApiService } from '@/services/EscrowLessonOfferApiService';

import { respondToPaymentRequest } from './respondToPaymentRequest';

jest.mock('@/services/EscrowLessonOfferApiService');
const { getEscrowInitialPaymentRequestInfo, respondToInitialEscrowPaymentRequest } = jest.mocked(
  EscrowLessonOfferApiService,
);

test.each([
  ['that stands', 5, true],
  ['that the tutor has replaced meanwhile', 6, false],
])('a first request %s: %j is open, and accepted: %j', async (_, openId, isAccepted) => {
  const transaction = { id: openId };
  getEscrowInitialPaymentRequestInfo.mockResolvedValue({ isSuccess: true, transaction });
  // The reset drops the call counted in the first case; the second expects none.
  respondToInitialEscrowPaymentRequest
    .mockReset()
    .mockResolvedValue({ isSuccess: true, transaction });

  // The answer is for request 5 in both cases: with 5 open it is sent, with 6 open it must not be.
  const ids = { userId: '301', offerId: 3, transactionId: 5 };
  const outcome = await respondToPaymentRequest({ ...ids, kind: 'initial', acceptedIds: [1] });
  expect(outcome.isAccepted).toBe(isAccepted);
  expect(respondToInitialEscrowPaymentRequest).toHaveBeenCalledTimes(isAccepted ? 1 : 0);
});
