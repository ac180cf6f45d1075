import type { Member } from '@/records/member';
import type { EscrowHistory } from '@/state/hooks/escrowHistory';

import { classes, recordsAtom, transactions } from '../records';
import { sharedAtom } from '../sharedAtom';

export const EscrowMatchigHistoryListState = recordsAtom<EscrowHistory>(
  'EscrowMatchigHistoryListState',
  { inProgressList: classes, waitingList: transactions, finishedList: classes },
);
export const EscrowTargetUserListState = sharedAtom<Member[]>('EscrowTargetUserListState');
export const EscrowSettlementAmountState = sharedAtom<{
  isOnEscrowClass?: boolean;
  waitingSettlementAmount?: number;
}>('EscrowSettlementAmountState');
