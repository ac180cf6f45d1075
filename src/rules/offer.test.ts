/*
 * An escrow offer counts as refused on an explicit false; a missing answer or direct payment is no
 * refusal.
 */
import { isSafePaymentRefused } from './offer';

test.each([
  [{ paymentMethod: 'escrow', isEscrowAgreed: false }, true],
  [{ paymentMethod: 'escrow' }, false],
  [{ paymentMethod: 'direct', isEscrowAgreed: false }, false],
] as const)('whether the tutor of %j refused safe payment: %s', (offer, isRefused) => {
  expect(isSafePaymentRefused(offer)).toBe(isRefused);
});
