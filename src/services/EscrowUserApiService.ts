/*
 * Answers questions about one member across all classes under safe payment: history, open
 * requests, the people concerned, withdrawal and settlement. The calls are reads, take an abort
 * signal and carry the member's id in the address. They change nothing, so they can be repeated
 * freely.
 */
import type { EscrowClass, EscrowTransaction } from '@/records/escrow';
import type { Member } from '@/records/member';
import type { Id } from '@/utils/ids';

import { path } from './query';
import { serverApi } from './serverApi';

const api = serverApi('EscrowServer');

/**
 * The target is optional: without it the query goes out with no particular counterpart named.
 */
interface WithTarget {
  userId: Id;
  targetUserId?: Id;
}

export const EscrowUserApiService = {
  // Lists classes by state, while the next call lists transactions with the state fixed to
  // 'wait_payment'.
  getClassHistoryList: (
    { userId, targetUserId, state }: WithTarget & { state: 'in_progress' | 'finished' },
    signal?: AbortSignal,
  ) =>
    api.get<{ classes: EscrowClass[] }>(path`/api/user/${userId}/lesson/class`, {
      query: { targetUserId, state },
      signal,
    }),

  /** Requests that are not paid, refused ones too, and what the parent has decided alone. */
  getClassTransactionWaitingList: ({ userId, targetUserId }: WithTarget, signal?: AbortSignal) =>
    api.get<{ transactions: EscrowTransaction[] }>(
      path`/api/user/${userId}/lesson/class/by-transaction`,
      { query: { targetUserId, state: 'wait_payment' }, signal },
    ),

  // Returns members whose ids can serve as `targetUserId` in the two lists above.
  getTargetUserList: ({ userId }: { userId: Id }, signal?: AbortSignal) =>
    api.get<{ users: Member[] }>(path`/api/user/${userId}/lesson/class/escrow/target`, { signal }),

  /** Whether the member may withdraw: not while lessons paid safely still run. */
  checkExit: ({ userId }: { userId: Id }, signal?: AbortSignal) =>
    api.get<{ canExitState: boolean }>(path`/api/user/${userId}/check/exit`, {
      query: { userId },
      signal,
    }),

  // The amount comes with a flag, so the caller can tell a 0 with classes still running from a 0
  // without any.
  getSettlementAmount: ({ userId }: { userId: Id }, signal?: AbortSignal) =>
    api.get<{ isOnEscrowClass: boolean; waitingSettlementAmount: number }>(
      path`/api/user/${userId}/settlement/amount`,
      { signal },
    ),
};
