import type { EscrowTransaction } from '@/records/escrow';

import {
  answerKindOf,
  askedItems,
  chosenOf,
  narrowedToAccepted,
  paymentStageOf,
  totalOf,
} from './payment';

const first: EscrowTransaction = {
  classes: [
    { id: 1, plan: { lessonFee: 300_000 } },
    { id: 2, plan: { lessonFee: 200_000 } },
    { id: 3 },
  ],
};
const next: EscrowTransaction = {
  class_: { id: 4, plan: { lessonFee: 300_000 }, nextPlan: { lessonFee: 320_000 } },
};
const makeUps: EscrowTransaction = {
  class_: { id: 4, plan: { lessonFee: 300_000 } },
  sessions: [
    { id: 7, makeUpSessionLessonFee: 40_000 },
    { id: 8, makeUpSessionLessonFee: 50_000 },
  ],
};

test.each<[string, EscrowTransaction, number[], number]>([
  ['several classes', first, [1, 2, 3], 500_000],
  ['the next month, not the current one', next, [4], 320_000],
  ['make-up lessons, not their class', makeUps, [7, 8], 90_000],
  ['nothing yet', {}, [], 0],
])('%s', (_, request, ids, total) => {
  const items = askedItems(request);
  expect(items.map(({ id }) => id)).toEqual(ids);
  expect(totalOf(items)).toBe(total);
});

test('only what is chosen is paid, whether its id is a number or a text', () => {
  expect(totalOf(chosenOf(askedItems(first), ['2']))).toBe(200_000);
  expect(narrowedToAccepted(first, ['2']).classes?.map(({ id }) => id)).toEqual([2]);
  expect(narrowedToAccepted(next, [4])).toEqual(next);
});

test.each([
  [{ offerId: 1 }, first, 'initial'],
  [{ offerId: 1, classId: 2 }, first, 'initial'],
  [{ offerId: 1, classId: 2, transactionId: 3 }, next, 'nextPlan'],
  [{ classId: 2, transactionId: 3 }, makeUps, 'makeup'],
  [{ classId: 2, transactionId: 3 }, { ...next, classes: [], sessions: [] }, 'nextPlan'],
])('%j is answered as %s', (name, request, kind) => {
  expect(answerKindOf(name, request)).toBe(kind);
});

test.each([
  ['requested', 'open'],
  ['in_progress', 'account'],
  ['check_payment', 'deposit'],
  ['completed', 'paid'],
  ['rejected', 'refused'],
] as const)('a request that is %s is %s', (state, stage) => {
  expect(paymentStageOf({ state })).toBe(stage);
});
