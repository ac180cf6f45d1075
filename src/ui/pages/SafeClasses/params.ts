import type { LessonMatching } from '@/records/matching';
import type { Member } from '@/records/member';
import type { LessonOffer } from '@/records/offer';
import type { Id } from '@/utils/ids';

export interface ClassDetailParams {
  classId: Id;
  /** Counted in the tabs that the class has; 1 stands for the make-up lessons. */
  initialTabIndex?: number;
  /** Which make-up lessons show first. */
  landingSub?: MakeUpFilter;
}

export type MakeUpFilter =
  'before_settlement' | 'payment_rejected' | 'wait_payment' | 'in_scheduled';

export interface ParentDecisionParams {
  offer: LessonOffer;
  isChangeToNormal?: boolean;
  /** The trial that goes on. */
  classId?: Id;
  matching?: LessonMatching;
  /** The tutor will read of it in the chat. */
  fromChat?: boolean;
  onComplete?: (matching: LessonMatching) => void;
}

export interface DecisionSummaryParams {
  /** With the classes that it is about. */
  offer: LessonOffer;
  isChangeToNormal?: boolean;
  /** Nothing: the decision was taken back. */
  onChange?: (matching?: LessonMatching) => void;
}

export interface PaybackAccountParams {
  classId?: Id;
  offerId?: Id;
  matching?: LessonMatching;
  onComplete?: (account: LessonMatching) => void;
}

export interface CounterpartSheetParams {
  selectedUser?: Partial<Member>;
  targetUserList: Member[];
  /** "전체" has no id. */
  onSelectedUser: (user: Partial<Member>) => void;
}

export interface ClassTitleParams {
  classId: Id;
}

export interface EndingParams {
  classId: Id;
  targetUser?: Partial<Member>;
  onCancelEscrowPayment?: () => void;
}
