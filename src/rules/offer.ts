import type { LessonOffer } from '@/records/offer';

/** The tutor turned safe payment down; without an answer the question still stands. */
export const isSafePaymentRefused = (
  offer: Pick<LessonOffer, 'paymentMethod' | 'isEscrowAgreed' | 'tutor'> | undefined,
) =>
  offer?.paymentMethod === 'escrow' &&
  offer.isEscrowAgreed === false &&
  offer.tutor?.isEscrowAgreed !== true;
