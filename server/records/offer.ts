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
  id: number;
  offerId: number;
  userId: string;
  title: string;
  comment: string;
}
