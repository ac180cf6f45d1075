import type {
  EscrowClass,
  EscrowSession,
  EscrowTransaction,
  SessionReport,
} from '@/records/escrow';
import type { LessonMatching } from '@/records/matching';
import type { Member } from '@/records/member';
import type { LessonReview, ReputationType } from '@/records/review';

import { resettableAtom } from '../sharedAtom';

interface EscrowHistory {
  inProgressList?: EscrowClass[];
  waitingList?: EscrowTransaction[];
  finishedList?: EscrowClass[];
}

export const EscrowMatchigHistoryListState = resettableAtom<EscrowHistory>(
  'EscrowMatchigHistoryListState',
);
export const EscrowTargetUserListState = resettableAtom<Member[]>('EscrowTargetUserListState');
export const EscrowSettlementAmountState = resettableAtom<{
  isOnEscrowClass?: boolean;
  waitingSettlementAmount?: number;
}>('EscrowSettlementAmountState');

/** The class whose detail page is open, with what belongs to it. */
export const EscrowClassInfoState = resettableAtom<EscrowClass>('EscrowClassInfoState');
export const EscrowClassReportListState = resettableAtom<SessionReport[]>(
  'EscrowClassReportListState',
);
export const EscrowClassTransactionListState = resettableAtom<EscrowTransaction[]>(
  'EscrowClassTransactionListState',
);

type MakeUpSessionState = 'before_settlement' | 'payment_rejected' | 'in_scheduled';

export const EscrowClassMakeUpSessionState = resettableAtom<
  Partial<Record<MakeUpSessionState, EscrowSession[]>>
>('EscrowClassMakeUpSessionState');
export const EscrowClassNeedPaymentMakeUpSessionState = resettableAtom<EscrowTransaction[]>(
  'EscrowClassNeedPaymentMakeUpSessionState',
);
export const EscrowClassMakeUpSessionSelectedCategoryState = resettableAtom<
  MakeUpSessionState | 'wait_payment'
>('EscrowClassMakeUpSessionSelectedCategoryState');

/** The deal of the open class that can be reviewed, and its review. */
export const EscrowReviewFilteredMatchingState = resettableAtom<LessonMatching>(
  'EscrowReviewFilteredMatchingsState',
);
export const EscrowReviewShowingState = resettableAtom<boolean>('EscrowReviewShowingState');
export const EscorwClassReviewState = resettableAtom<LessonReview>('EscorwClassReviewState');
export const EscrowAvailabeReviewState = resettableAtom<Partial<Record<ReputationType, boolean>>>(
  'EscrowAvailabeReviewState',
);
