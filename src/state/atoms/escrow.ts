/*
 * Shared state of safe payment: the member's classes and payments by stage, a list of members and
 * the settlement figures.
 */
import type { EscrowClass, EscrowTransaction } from '@/records/escrow';
import type { Member } from '@/records/member';

import { classes, recordsAtom, transactions } from '../records';
import { sharedAtom } from '../sharedAtom';

/** What a member has under safe payment. A list that was never loaded is missing. */
export interface EscrowHistory {
  inProgressList?: EscrowClass[];
  waitingList?: EscrowTransaction[];
  finishedList?: EscrowClass[];
}

/**
 * Ties each list to its store. The lists in progress and finished share `classes`, and the waiting
 * one draws on `transactions`.
 */
export const EscrowMatchigHistoryListState = recordsAtom<EscrowHistory>(
  'EscrowMatchigHistoryListState',
  { inProgressList: classes, waitingList: transactions, finishedList: classes },
);
export const EscrowTargetUserListState = sharedAtom<Member[]>('EscrowTargetUserListState');
export const EscrowSettlementAmountState = sharedAtom<{
  isOnEscrowClass?: boolean;
  waitingSettlementAmount?: number;
}>('EscrowSettlementAmountState');
