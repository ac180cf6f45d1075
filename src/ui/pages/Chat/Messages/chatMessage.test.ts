/*
 * Checks the rules by which a message is classed, hidden, marked as read and given a button. Most
 * cases are tables or small bodies held against one shared offer, whose transactions and classes
 * stand in different states. Ids are given now as numbers, now as strings, since both forms have
 * to match.
 */
import type { ChatMember, ChatMessage, ChatMessageContent } from '@/records/chat';
import type { LessonOffer } from '@/records/offer';

import {
  cardOf,
  directButton,
  isHiddenMessage,
  isOfService,
  paybackButton,
  readMarkOf,
  rejectionButton,
  requestButton,
} from './chatMessage';

/**
 * Id and text are the same throughout, so the outcome depends on version and body alone.
 */
const message = (ver: number, body: ChatMessageContent) => ({
  id: 1,
  message: '',
  data: { ver, body },
});

// The rows also fix what goes first. A lesson offer wins over a known type, an empty list of
// buttons does not count as links, and an unknown type falls back to text. Version 2 gives text
// even for a type that version 1 draws as a system card.
test.each<[number, ChatMessageContent, string]>([
  [0, { jobOffer: { job_offer_id: '12' } }, 'jobOffer'],
  [0, {}, 'text'],
  [1, { lessonOffer: { id: 1, request: { id: 2 } }, type: 'parent_decide_class' }, 'lessonOffer'],
  [1, { buttonsWithUrl: [], type: 'parent_decide_class' }, 'system'],
  [1, { safetyNumber: '0505' }, 'safetyNumber'],
  [1, { type: 'unknown' }, 'text'],
  [2, { type: 'parent_decide_class' }, 'text'],
])('version %i of %j is drawn as %s', (ver, body, card) => {
  expect(cardOf(message(ver, body))).toBe(card);
});

// The message has id 5, so reading up to 4 leaves it unread and reading up to 5 includes it. The
// second row shows that an unsettled delivery goes first: even with all read up to 9 it is still
// being sent.
test.each([
  [{ delivery: 'pending' }, 0, '전송 중'],
  [{ delivery: 'unsure' }, 9, '전송 중'],
  [{ delivery: 'taken' }, 4, '읽지않음'],
  [{}, 4, '읽지않음'],
  [{}, 5, '읽음'],
] as const)('a message %j, with all read up to %i, reads %s', (message, readUpTo, mark) => {
  expect(readMarkOf({ id: 5, message: '', ...message }, readUpTo)).toBe(mark);
});

test('the explanation of safe payment shows to one side alone', () => {
  const explained = message(1, {
    type: 'tutor_info_escrow_payment',
    invisibleUserRole: ['parent'],
  });
  // The second argument is the other member, not the viewer. With a parent opposite, the card
  // shows; with a tutor opposite, the viewer is on the parents' side, which invisibleUserRole
  // names, and it is hidden.
  expect(isHiddenMessage(explained, { userRole: 'parent' })).toBe(false);
  expect(isHiddenMessage(explained, { userRole: 'tutor' })).toBe(true);
});

/**
 * Transaction 1 still waits for payment and 2 was rejected. Class 5 has no payback under way,
 * class 6 has one waiting.
 */
const offer: LessonOffer = {
  id: 1,
  transactions: [
    { id: 1, state: 'check_payment' },
    { id: 2, state: 'rejected' },
  ],
  classes: [{ id: 5 }, { id: 6, matching: { benefitState: 'waiting' } }],
};
/**
 * The id is a string here and a number in the offer, so the lookups must not compare them
 * strictly.
 */
const body: ChatMessageContent = { transaction: { id: '1' } };

test('a payment request leads on for as long as it waits', () => {
  const titleOf = (...given: Parameters<typeof requestButton>) => requestButton(...given).title;
  // Compares by identity: the request handed on is the offer's own transaction, not the shorter
  // one in the card.
  expect(requestButton(body, { offer }).request).toBe(offer.transactions![0]);
  // A cancellation goes before the state check_payment that the offer still shows. The next two
  // lines cover a rejected transaction and a missing offer, which both read as answered.
  expect(titleOf(body, { offer, canceled: [{ id: 1 }] })).toBe('취소된 결제 요청');
  expect(titleOf({ transaction: { id: 2 } }, { offer })).toBe('응답완료');
  expect(titleOf(body, {})).toBe('응답완료');
  const target = { user: { id: 3, nickname: '윤', deletedAt: '2026-01-01' } };
  // The same payment is cancelled here too, yet the reason names the member who left, so a deleted
  // account goes before a cancellation.
  expect(requestButton(body, { offer, target, canceled: [{ id: 1 }] }).reason).toBe(
    '윤 님이 탈퇴하여 결제요청이 자동 취소되었습니다.',
  );
});

test('rejections and paybacks that were dealt with say so', () => {
  // Transaction 2 is still rejected, so its card leads on; transaction 1 waits for payment again,
  // so a card about it has been dealt with.
  expect(rejectionButton({ transactionId: 2 }, { offer }).reason).toBeUndefined();
  expect(rejectionButton({ transactionIds: [1] }, { offer }).reason).toBeDefined();
  // One class without a payback is enough: 5 is open although 6 is not. With 6 alone, or with no
  // class at all, there is a reason against the press.
  expect(paybackButton({ classIds: ['5', '6'] }, { offer }).reason).toBeUndefined();
  expect(paybackButton({ classIds: [6] }, { offer }).reason).toBeDefined();
  expect(paybackButton({}, { offer }).reason).toBeDefined();
});

test('a card that came after the room was loaded leads on by itself', () => {
  const isNews = true;
  // No transaction or class of the offer has the id 9, so isNews alone keeps the three buttons
  // working.
  const transaction = { id: 9, class_: { id: 5 } };
  expect(requestButton({ transaction }, { offer, isNews }).request).toBe(transaction);
  expect(rejectionButton({ transactionId: 9 }, { offer, isNews }).reason).toBeUndefined();
  expect(paybackButton({ classIds: [9] }, { offer, isNews }).reason).toBeUndefined();
});

test('a refusal of safe payment leads to direct payment until the tutor agrees', () => {
  // The two offers differ only in isEscrowAgreed, which therefore decides whether there is a
  // reason.
  expect(directButton({ offer: { id: 1, isEscrowAgreed: false } }).reason).toBeUndefined();
  expect(directButton({ offer: { id: 1, isEscrowAgreed: true } }).reason).toBeDefined();
});

// The first two rows have the same admin opposite; only the one the admin wrote is of the service,
// with id 1 matching the string form. For ordinary members version 1 is not enough: a safety
// number or a lesson offer stays theirs, while a payment type marks a card of the servers.
test.each<[string, ChatMessage, ChatMember, boolean]>([
  [
    'the official account',
    { id: 1, message: '', userId: 1 },
    { userId: '1', userRole: 'admin' },
    true,
  ],
  ['a member to it', { id: 1, message: '', userId: 7 }, { userId: '1', userRole: 'admin' }, false],
  ['a member', { id: 1, message: '', userId: 2 }, { userId: 2, userRole: 'tutor' }, false],
  [
    'a member who sends a number',
    { id: 1, message: '', userId: 2, data: { ver: 1, body: { safetyNumber: '0504' } } },
    { userId: 2, userRole: 'tutor' },
    false,
  ],
  [
    'a tutor who proposes',
    { id: 1, message: '', userId: 2, data: { ver: 1, body: { lessonOffer: { id: 1 } } } },
    { userId: 2, userRole: 'tutor' },
    false,
  ],
  [
    'a card of the servers',
    { id: 1, message: '', userId: 2, data: { ver: 1, body: { type: 'need_payment_request' } } },
    { userId: 2, userRole: 'tutor' },
    true,
  ],
])('what %s writes is of the service: %#', (_, message, target, expected) => {
  expect(isOfService(message, target)).toBe(expected);
});
