/*
 * Checks the pure helpers that pick, total and narrow the items of a request, and the one that
 * decides which kind of answer it calls for.
 */
import type { EscrowTransaction } from '@/records/escrow';
import { askedItems } from '@/rules/payment';

import { answerKindOf, chosenOf, narrowedToAccepted, totalOf } from './answer';

const first: EscrowTransaction = { classes: [{ id: 1 }, { id: 2, plan: { lessonFee: 200_000 } }] };
const next: EscrowTransaction = { class_: { id: 4, nextPlan: {} } };
const makeUps: EscrowTransaction = { class_: { id: 4 }, sessions: [{ id: 7 }] };

test('only what is chosen is paid, whether its id is a number or a text', () => {
  // The text '2' matches the numeric id 2, so the sum is the 200,000 of that class alone.
  expect(totalOf(chosenOf(askedItems(first), ['2']))).toBe(200_000);
  expect(narrowedToAccepted(first, ['2']).classes?.map(({ id }) => id)).toEqual([2]);
  // Narrowing adds undefined lists here, which toEqual ignores.
  expect(narrowedToAccepted(next, [4])).toEqual(next);
});

// The last row shows that an empty session list counts as none.
test.each([
  [{ offerId: 1 }, first, 'initial'],
  [{ offerId: 1, classId: 2 }, first, 'initial'],
  [{ offerId: 1, classId: 2, transactionId: 3 }, next, 'nextPlan'],
  [{ classId: 2, transactionId: 3 }, makeUps, 'makeup'],
  [{ classId: 2, transactionId: 3 }, { ...next, classes: [], sessions: [] }, 'nextPlan'],
])('%j is answered as %s', (name, request, kind) => {
  expect(answerKindOf(name, request)).toBe(kind);
});
