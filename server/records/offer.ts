import type { EscrowClass, EscrowTransaction } from '@/records/escrow';
import type { LessonMatching, MatchingState } from '@/records/matching';
import type { LessonPaymentMethod, NamedSubject } from '@/records/request';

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
  classes: EscrowClass[];
  transactions: EscrowTransaction[];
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

export const hasRunningClass = ({ classes }: StoredOffer) =>
  classes.some(({ state }) => state !== 'finished');
