import type { LessonMatching, MatchingState } from '@/records/matching';
import type { LessonPaymentMethod, NamedSubject } from '@/records/request';
import type { ParentEntry } from './safePayment';

/** A consultation between the owner of a request and a tutor. */
export interface StoredOffer {
  id: number;
  requestId: string;
  tutorId: string;
  sentBy: string;
  subjects: NamedSubject[];
  comment?: string;
  paymentMethod?: LessonPaymentMethod;
  chatRoomId: string;
  /** The other side has read it. */
  isConfirmed: boolean;
  tuteeSentAt?: string;
  isEscrowAgreed?: boolean;
  showProgressPopup?: boolean;
  matchings: LessonMatching[];
  matchingState: MatchingState;
  /** The parent's own decision on safe lessons, before the tutor asks for money. */
  parentEntry?: ParentEntry;
  /** What safe lessons earn the parent, and where it goes. */
  benefit: LessonMatching;
  createdAt: string;
}

/** A proposal text that a tutor has kept for the next offer. */
export interface SavedProposal {
  /** The id of the offer it came from. */
  id: number;
  userId: string;
  bookmarkTitle: string;
  comment: string;
  createdAt: string;
}

const RESEND_AFTER = 14 * 24 * 60 * 60 * 1000;

/** A tutor may ask again when nobody has answered for two weeks. */
export const canResend = (offer: StoredOffer, now: number) =>
  offer.sentBy === offer.tutorId &&
  !offer.tuteeSentAt &&
  now - Date.parse(offer.createdAt) >= RESEND_AFTER;
