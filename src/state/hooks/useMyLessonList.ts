import { useAtom, useAtomValue } from 'jotai';
import { useEffect, useMemo, useState } from 'react';

import type { Member } from '@/records/member';
import type { LessonOffer } from '@/records/offer';
import { EscrowUserApiService } from '@/services/EscrowUserApiService';
import { type Id, sameId } from '@/utils/ids';

import {
  type EscrowHistory,
  EscrowMatchigHistoryListState,
  EscrowTargetUserListState,
} from '../atoms/escrow';
import { useSyncQuery } from '../queries/useSyncQuery';
import { writeAnswer } from '../records';
import { store } from '../store';

/** One of the lists, which loads when it is told to and leaves the others as they stand. */
function useList<List>(
  key: string,
  userId: Id | undefined,
  load: (userId: Id, signal: AbortSignal) => Promise<List | undefined>,
  keep: (list: List) => void,
) {
  return useSyncQuery(
    [key, userId],
    async ({ signal }) => {
      if (userId === undefined) return;
      const askedAt = performance.now();
      const list = await load(userId, signal);
      if (list && !signal.aborted) writeAnswer(askedAt, () => keep(list));
    },
    { enabled: false },
  ).refetch;
}

const keep =
  <Name extends keyof EscrowHistory>(name: Name) =>
  (list: EscrowHistory[Name]) =>
    store.set(EscrowMatchigHistoryListState, (held) => ({ ...held, [name]: list }));

const classesIn =
  (state: 'in_progress' | 'finished') => async (userId: Id, signal: AbortSignal) => {
    const answer = await EscrowUserApiService.getClassHistoryList({ userId, state }, signal);
    return answer.isSuccess ? answer.classes : undefined;
  };

const isWith =
  (id: Id) =>
  ({ offer }: { offer?: LessonOffer }) =>
    sameId(offer?.tutor?.user?.id, id) || sameId(offer?.request?.user?.id, id);

/** A counterpart, or the choice of all of them, which has no id. */
type Target = Partial<Member>;

/** The member's lessons under safe payment. Without a user id it loads nothing. */
export function useMyLessonList({ userId }: { userId?: Id } = {}) {
  const [lists, setEscrowHistoryList] = useAtom(EscrowMatchigHistoryListState, { store });
  const escrowTargetUserList = useAtomValue(EscrowTargetUserListState, { store });
  const [escrowTargetUser, setEscrowTargetUser] = useState<Target>();

  const loadTargets = useList(
    'escrow_target_users',
    userId,
    async (id, signal) => {
      const answer = await EscrowUserApiService.getTargetUserList({ userId: id }, signal);
      return answer.isSuccess ? answer.users : undefined;
    },
    (users) => store.set(EscrowTargetUserListState, users),
  );
  const refetchWaitingList = useList(
    'escrow_matching_history_waiting',
    userId,
    async (id, signal) => {
      const answer = await EscrowUserApiService.getClassTransactionWaitingList(
        { userId: id },
        signal,
      );
      return answer.isSuccess ? answer.transactions : undefined;
    },
    keep('waitingList'),
  );
  const loadFinished = useList(
    'escrow_matching_finish',
    userId,
    classesIn('finished'),
    keep('finishedList'),
  );
  const loadRunning = useList(
    'escrow_matching_progress',
    userId,
    classesIn('in_progress'),
    keep('inProgressList'),
  );

  useEffect(() => {
    if (userId === undefined) return;
    for (const load of [loadTargets, refetchWaitingList, loadFinished, loadRunning]) void load();
  }, [userId, loadTargets, refetchWaitingList, loadFinished, loadRunning]);

  const targetId = escrowTargetUser?.id;
  const escrowHistoryList = useMemo(() => {
    if (!lists || targetId === undefined) return lists;
    return {
      inProgressList: lists.inProgressList?.filter(isWith(targetId)),
      waitingList: lists.waitingList?.filter(isWith(targetId)),
      finishedList: lists.finishedList?.filter(isWith(targetId)),
    };
  }, [lists, targetId]);

  return {
    escrowHistoryList,
    setEscrowHistoryList,
    escrowTargetUserList,
    escrowTargetUser,
    setEscrowTargetUser,
    escrowHistoryExist: Object.values(lists ?? {}).some((list) => list?.length),
    refetchWaitingList,
  };
}
