/*
 * Checks what a payment request asks for and which stage its state leads to. The sample
 * transactions go through `askedItems`, and their ids and summed fees show whether the right
 * classes, period or sessions were picked.
 */
import type { EscrowTransaction } from '@/records/escrow';

import { askedItems, paymentStageOf } from './payment';

/**
 * The third class has no plan, so its fee counts as 0 and the total stays 300,000 + 200,000 =
 * 500,000.
 */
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
  expect(items.reduce((sum, { fee }) => sum + fee, 0)).toBe(total);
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
