import type {
  EscrowClass,
  EscrowSession,
  EscrowTransaction,
  SessionReport,
} from '@/records/escrow';
import type { LessonMatching } from '@/records/matching';
import type { Member } from '@/records/member';
import type { LessonReview, ReputationType } from '@/records/review';

import { classes, matchings, recordsAtom, reviews, transactions } from '../records';
import { sharedAtom } from '../sharedAtom';

export interface EscrowHistory {
  inProgressList?: EscrowClass[];
  waitingList?: EscrowTransaction[];
  finishedList?: EscrowClass[];
}

export const EscrowMatchigHistoryListState = recordsAtom<EscrowHistory>(
  'EscrowMatchigHistoryListState',
  { inProgressList: classes, waitingList: transactions, finishedList: classes },
);
export const EscrowTargetUserListState = sharedAtom<Member[]>('EscrowTargetUserListState');
export const EscrowSettlementAmountState = sharedAtom<{
  isOnEscrowClass?: boolean;
  waitingSettlementAmount?: number;
}>('EscrowSettlementAmountState');

/** The class whose detail page is open, with what belongs to it. */
export const EscrowClassInfoState = recordsAtom<EscrowClass>('EscrowClassInfoState', classes);
export const EscrowClassReportListState = sharedAtom<SessionReport[]>('EscrowClassReportListState');
export const EscrowClassTransactionListState = recordsAtom<EscrowTransaction[]>(
  'EscrowClassTransactionListState',
  transactions,
);

type MakeUpSessionState = 'before_settlement' | 'payment_rejected' | 'in_scheduled';

export const EscrowClassMakeUpSessionState = sharedAtom<
  Partial<Record<MakeUpSessionState, EscrowSession[]>>
>('EscrowClassMakeUpSessionState');
export const EscrowClassNeedPaymentMakeUpSessionState = recordsAtom<EscrowTransaction[]>(
  'EscrowClassNeedPaymentMakeUpSessionState',
  transactions,
);
export const EscrowClassMakeUpSessionSelectedCategoryState = sharedAtom<
  MakeUpSessionState | 'wait_payment'
>('EscrowClassMakeUpSessionSelectedCategoryState');

/** The deal of the open class that can be reviewed, and its review. */
export const EscrowReviewFilteredMatchingState = recordsAtom<LessonMatching>(
  'EscrowReviewFilteredMatchingsState',
  matchings,
);
export const EscrowReviewShowingState = sharedAtom<boolean>('EscrowReviewShowingState');
export const EscorwClassReviewState = recordsAtom<LessonReview>('EscorwClassReviewState', reviews);
export const EscrowAvailabeReviewState = sharedAtom<Partial<Record<ReputationType, boolean>>>(
  'EscrowAvailabeReviewState',
);
