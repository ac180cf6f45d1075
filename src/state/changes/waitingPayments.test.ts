/*
 * Checks which waiting payment a new request replaces, and where the new one then stands. Each
 * case compares the ids that waitingAfter returns, in their order: a replacement takes the place
 * of the old entry, anything else goes to the front.
 */
import type { EscrowPlan, EscrowTransaction } from '@/records/escrow';

import { waitingAfter } from './waitingPayments';

const offer = { id: 5, tutor: { id: 1 }, request: { id: '9' } };
const entry = (id: number | undefined, facts: EscrowTransaction): EscrowTransaction => ({
  id,
  offer,
  ...facts,
});
const ofNext = (paymentState: EscrowPlan['paymentState'], id = 7): EscrowTransaction => ({
  class_: { id, nextPlan: { paymentState } },
});

const month = entry(1, ofNext('rejected'));
/**
 * It differs from `month` in its class, 8 and not 7, so a request for class 7 must leave it alone.
 */
const otherClass = entry(2, ofNext('requested', 8));
const makeUp = entry(3, { class_: { id: 7 }, session: { id: 70 } });
const first = entry(4, { classes: [{ id: 9 }] });
/**
 * With neither id nor class it can be matched only by its offer, against a request that names no
 * class_ either.
 */
const decided = entry(undefined, {});
const waiting = [month, otherClass, makeUp, first];

test.each<[string, EscrowTransaction[], EscrowTransaction, (number | undefined)[]]>([
  ['next month again', waiting, entry(11, ofNext('requested', 7)), [11, 2, 3, 4]],
  ['next month for later', waiting, entry(11, ofNext('scheduled', 7)), [2, 3, 4]],
  ['a first request again', waiting, entry(11, { classes: [{ id: 12 }] }), [1, 2, 3, 11]],
  ['what the parent has decided', [month, decided], entry(11, { classes: [{ id: 12 }] }), [1, 11]],
  [
    'a make-up lesson again',
    waiting,
    entry(11, { class_: { id: 7 }, sessions: [{ id: '70' }] }),
    [1, 2, 11, 4],
  ],
  [
    'another make-up lesson',
    waiting,
    entry(11, { class_: { id: 7 }, sessions: [{ id: 71 }] }),
    [11, 1, 2, 3, 4],
  ],
  ['a class that waited for nothing', [first], entry(11, ofNext('requested')), [11, 4]],
  ['the same once more', waiting, month, [1, 2, 3, 4]],
])('after asking for %s', (_, before, request, ids) => {
  expect(waitingAfter(before, request).map(({ id }) => id)).toEqual(ids);
});

test('the new request is between the same two', () => {
  // This offer has only its id; the tutor and the request must come from the entry it replaces.
  const bare = { id: 11, ...ofNext('requested'), offer: { id: 5 } };
  expect(waitingAfter([month], bare)[0].offer).toEqual(offer);
});
