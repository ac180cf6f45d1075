/*
 * Gathers the safe payment lists of a member from four separate loads into two shared atoms.
 * `useLoad` runs each load, and a loader doesn't write by itself: it returns a function that does,
 * which is called only if the answer still belongs to the signed-in member. The hook then reads
 * the atoms, sorts and narrows the history to one counterpart, and tells whether one of its three
 * lists is still lacking.
 */
import { useAtom, useAtomValue } from 'jotai';
import { useEffect, useMemo, useState } from 'react';

import type { Member } from '@/records/member';
import { EscrowUserApiService as api } from '@/services/EscrowUserApiService';
import type { Id } from '@/utils/ids';

import {
  type EscrowHistory,
  EscrowMatchigHistoryListState,
  EscrowTargetUserListState,
} from '../atoms/escrow';
import { LoginUserIDState } from '../atoms/session';
import { useSyncQuery } from '../queries/useSyncQuery';
import { store } from '../store';
import { hasEscrowHistory, narrowedTo, sortedByState } from './escrowHistory';

/** Brings one of the lists. */
function useLoad(key: string, userId: Id | undefined, ask: Load) {
  // The query holds no list, only `true` once an answer was kept; the lists themselves live in the
  // atoms. As `enabled` is false, it is the effect below that starts the load.
  const load = useSyncQuery<true>(
    [key, userId],
    async ({ signal }) => {
      if (userId === undefined) return;
      const owner = store.get(LoginUserIDState);
      // Taken before the request, so that the atom learns when the question was put and not when
      // the answer came.
      const askedAt = performance.now();
      const keep = await ask(userId, signal);
      // An answer that comes after a logout must not greet the next member.
      if (!keep || signal.aborted || store.get(LoginUserIDState) !== owner) return;
      keep(askedAt);
      return true;
    },
    { enabled: false },
  );
  const { refetch } = load;
  useEffect(() => {
    if (userId !== undefined) void refetch();
  }, [userId, refetch]);
  return load;
}
/**
 * Asks the server and gives back the function that stores the answer, or nothing when there is no
 * usable one; what is held then stays as it is.
 */
type Load = (userId: Id, signal: AbortSignal) => Promise<((askedAt: number) => void) | undefined>;

/**
 * Merges one list into those held, so that the loads can end in any order without wiping each
 * other's result.
 */
const keepList = (list: EscrowHistory) => (askedAt: number) =>
  store.set(EscrowMatchigHistoryListState, (held) => ({ ...held, ...list }), askedAt);

const loadTargets: Load = async (userId, signal) => {
  const { isSuccess, users } = await api.getTargetUserList({ userId }, signal);
  return isSuccess && users ? () => store.set(EscrowTargetUserListState, users) : undefined;
};
const loadWaiting: Load = async (userId, signal) => {
  const answer = await api.getClassTransactionWaitingList({ userId }, signal);
  const { isSuccess, transactions: waitingList } = answer;
  return isSuccess && waitingList ? keepList({ waitingList }) : undefined;
};
/**
 * The state the server is asked for and the field the answer goes to are given as a pair, because
 * their names differ.
 */
const loadClasses =
  (state: 'finished' | 'in_progress', list: 'finishedList' | 'inProgressList'): Load =>
  async (userId, signal) => {
    const { isSuccess, classes } = await api.getClassHistoryList({ userId, state }, signal);
    return isSuccess && classes ? keepList({ [list]: classes }) : undefined;
  };
const loadFinished = loadClasses('finished', 'finishedList');
const loadRunning = loadClasses('in_progress', 'inProgressList');

/**
 * All that the member does under safe payment: what runs, what waits for money and what has ended,
 * with one counterpart or with all. Nothing loads without a user id.
 */
export function useMyLessonList({ userId }: { userId?: Id } = {}) {
  const [held, setEscrowHistoryList] = useAtom(EscrowMatchigHistoryListState, { store });
  const escrowTargetUserList = useAtomValue(EscrowTargetUserListState, { store });
  /** Somebody without an id stands for everybody. */
  const [escrowTargetUser, setEscrowTargetUser] = useState<Partial<Member>>();

  const targets = useLoad('escrow_target_users', userId, loadTargets);
  const waiting = useLoad('escrow_matching_history_waiting', userId, loadWaiting);
  const finished = useLoad('escrow_matching_finish', userId, loadFinished);
  const running = useLoad('escrow_matching_progress', userId, loadRunning);

  // The targets stay out of this: their failure is told by `missingTargets` and doesn't make the
  // history incomplete. `reload` does ask for them again.
  const lists = [waiting, finished, running];
  const reload = () => {
    for (const { refetch } of [targets, ...lists]) void refetch();
  };
  /** A class that has ended comes to the ended ones before it leaves the running ones. */
  const refetchClasses = async () => {
    // One after the other, not at once: in between, the class may stand in both lists, whereas the
    // other order would leave it in neither.
    await finished.refetch();
    await running.refetch();
  };
  // An empty list counts as loaded; only one that never came is lacking.
  const isComplete = !!held?.inProgressList && !!held.waitingList && !!held.finishedList;
  // A failure is told only when none of the three is loading any more. If the waiting list failed
  // while the finished one is still on its way, this stays false until that one is done.
  const hasFailed =
    lists.some(({ missing }) => missing?.hasFailed) && !lists.some(({ isLoading }) => isLoading);

  const targetId = escrowTargetUser?.id;
  return {
    escrowHistoryList: useMemo(() => narrowedTo(sortedByState(held), targetId), [held, targetId]),
    setEscrowHistoryList,
    escrowTargetUserList,
    missingTargets: targets.missing,
    escrowTargetUser,
    setEscrowTargetUser,
    escrowHistoryExist: hasEscrowHistory(held),
    /** One of the lists, at least. */
    missing: isComplete ? undefined : { hasFailed, reload },
    refetchWaitingList: waiting.refetch,
    refetchClasses,
  };
}
