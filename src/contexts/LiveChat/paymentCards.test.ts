import type { ChatMessage, ChatMessageContent } from '@/records/chat';

import { canceledBy, transactionsAfter } from './paymentCards';

const card = (body: ChatMessageContent): ChatMessage => ({
  id: 1,
  message: '',
  data: { ver: 1, body },
});
const requested = (id: number, classId?: number) => ({
  id,
  state: 'requested' as const,
  ...(classId && { class_: { id: classId } }),
});

test.each<[string, ChatMessageContent, boolean, unknown]>([
  [
    'a rejection reaches the tutor, also of a request not known yet',
    { type: 'parent_reject_payment', transactionIds: ['3', 4] },
    true,
    [
      { id: 3, state: 'rejected', class_: { id: 30 } },
      { id: 4, state: 'rejected' },
    ],
  ],
  ['and changes nothing for the parent', { type: 'parent_reject_payment' }, false, undefined],
  [
    'a request for a class replaces the one before it',
    { type: 'tutor_request_payment', transaction: { id: 5, class_: { id: 30 } } },
    false,
    [requested(5, 30)],
  ],
  [
    'a request for another class joins',
    { type: 'tutor_request_payment_again', transaction: { id: 5, class_: { id: 31 } } },
    true,
    [requested(3, 30), requested(5, 31)],
  ],
  [
    'a make-up session is told by its own id',
    { type: 'tutor_request_payment_make_up_session', transaction: { id: 3, amount: 1 } },
    true,
    [{ ...requested(3, 30), amount: 1 }],
  ],
  [
    'a first request, which names no class, takes the place of the one it repeats',
    {
      type: 'tutor_request_payment_again',
      transaction: { id: 5, classes: [{ id: 31 }] },
      canceledTransactionId: 3,
    },
    true,
    [{ ...requested(5, 30), classes: [{ id: 31 }] }],
  ],
  ['any other card changes nothing', { type: 'parent_decide_class' }, true, undefined],
])('%s', (_, body, isTutor, expected) => {
  expect(transactionsAfter([requested(3, 30)], card(body), isTutor)).toEqual(expected);
});

test('a request for the next month leaves make-up lessons of the class to be paid', () => {
  const makeUp = { ...requested(3, 30), sessions: [{ id: 7 }] };
  const next = { id: 5, class_: { id: 30 } };
  const body = { type: 'tutor_request_payment', transaction: next } as const;
  expect(transactionsAfter([makeUp], card(body), false)).toEqual([makeUp, requested(5, 30)]);
});

test('only a request made again cancels another', () => {
  const canceledTransactionId = 3;
  expect(canceledBy(card({ type: 'tutor_request_payment_again', canceledTransactionId }))).toBe(3);
  expect(
    canceledBy(card({ type: 'tutor_request_payment', canceledTransactionId })),
  ).toBeUndefined();
});
