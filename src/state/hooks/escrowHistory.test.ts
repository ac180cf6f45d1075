/*
 * Checks the pure functions over the history of classes: narrowing it to a counterpart on either
 * side of an offer, moving classes whose state no longer fits their list, and telling whether
 * there is any history.
 */
import { hasEscrowHistory, narrowedTo, sortedByState } from './escrowHistory';

/**
 * Holds just the ids that the narrowing reads. They are strings while the tests ask with numbers,
 * so the comparison has to bridge both.
 */
const parties = (tutorId: string, parentId: string) =>
  ({ id: 5, tutor: { user: { id: tutorId } }, request: { user: { id: parentId } } }) as never;

test('a counterpart narrows every list, and somebody without an id none', () => {
  const history = {
    inProgressList: [
      { id: 1, offer: parties('1', '9') },
      { id: 2, offer: parties('2', '9') },
    ],
    waitingList: [{ id: 3, offer: parties('2', '8') }],
  };
  expect(narrowedTo(history, 2)).toEqual({
    inProgressList: [history.inProgressList[1]],
    waitingList: history.waitingList,
    finishedList: undefined,
  });
  // A list that was there becomes empty, whereas a missing one stays undefined.
  expect(narrowedTo(history, 9)?.waitingList).toEqual([]);
  expect(narrowedTo(history, undefined)).toBe(history);
});

test('a class moves to the list of its state', () => {
  const [running, ended] = [{ state: 'in_progress' }, { state: 'finished' }] as const;
  const history = {
    inProgressList: [
      { id: 1, ...running },
      { id: 2, ...ended },
    ],
    finishedList: [
      { id: 3, ...ended },
      { id: 4, ...running },
    ],
  };
  const { inProgressList, finishedList } = sortedByState(history)!;
  // Class 4 runs and moves ahead of 1; class 2 has ended and moves ahead of 3.
  expect(inProgressList?.map(({ id }) => id)).toEqual([4, 1]);
  expect(finishedList?.map(({ id }) => id)).toEqual([2, 3]);
  const incomplete = { inProgressList: history.inProgressList };
  expect(sortedByState(incomplete)).toBe(incomplete);
});

test('a request that waits is history enough', () => {
  expect(hasEscrowHistory(undefined)).toBe(false);
  expect(hasEscrowHistory({ inProgressList: [], finishedList: [] })).toBe(false);
  expect(hasEscrowHistory({ waitingList: [{ id: 1 }] })).toBe(true);
});
