/*
 * Pure functions over the lists of running, waiting and finished classes, of which each may be
 * missing. They leave their input untouched, and hand that same object back where the history, the
 * counterpart's id or a list needed for sorting is missing.
 */
import type { EscrowClass } from '@/records/escrow';
import { isFinished, isRunningClass } from '@/rules/class';
import { type Id, sameId } from '@/utils/ids';

import type { EscrowHistory } from '../atoms/escrow';

export const hasEscrowHistory = ({
  inProgressList,
  waitingList,
  finishedList,
}: EscrowHistory = {}) =>
  [inProgressList, waitingList, finishedList].some((list) => !!list?.length);

/** Each class in the list of its state, also where that has changed since the lists came. */
export function sortedByState(history: EscrowHistory | undefined): EscrowHistory | undefined {
  const { inProgressList: running, finishedList: finished } = history ?? {};
  // A class taken out of one list needs the other to go to, so half of the pair is left unsorted.
  if (!running || !finished) return history;
  // Keeps a class that both lists hold from appearing twice: if both have class 2 as finished, the
  // running list drops it and the finished one keeps its own.
  const isNotIn = (list: EscrowClass[]) => (one: EscrowClass) =>
    !list.some(({ id }) => sameId(id, one.id));
  // Moved classes come first. One that is neither running nor finished stays where it was.
  return {
    ...history,
    inProgressList: [
      ...finished.filter(isRunningClass).filter(isNotIn(running)),
      ...running.filter((one) => !isFinished(one)),
    ],
    finishedList: [
      ...running.filter(isFinished).filter(isNotIn(finished)),
      ...finished.filter((one) => !isRunningClass(one)),
    ],
  };
}

const isWith =
  (userId: Id) =>
  ({ offer }: Pick<EscrowClass, 'offer'>) =>
    sameId(offer?.tutor?.user?.id, userId) || sameId(offer?.request?.user?.id, userId);

/** What there is with one counterpart; without an id all there is. */
export function narrowedTo(
  history: EscrowHistory | undefined,
  targetId: Id | undefined,
): EscrowHistory | undefined {
  if (!history || targetId === undefined) return history;
  const isTarget = isWith(targetId);
  const { inProgressList, waitingList, finishedList } = history;
  return {
    inProgressList: inProgressList?.filter(isTarget),
    waitingList: waitingList?.filter(isTarget),
    finishedList: finishedList?.filter(isTarget),
  };
}
