/*
 * Checks which message the two account validators give for a held account and a set of edits, and
 * when the holder's name may be entered. Several cases break two rules at once, which pins the
 * order of the checks as well as their texts.
 */
import type { TutorEscrowAccount } from '@/records/escrow';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';

import { isHolderOpen, ValidateAccountChange, ValidateAccountToConfirm } from './settlementAccount';

const held = { bank: '88', accountNumber: '11012345678', holderName: '김민지', email: 'a@b.c' };
/**
 * A single space is a truthy string, so this shows that the name is trimmed before it counts as
 * known.
 */
const nameless = { ...held, holderName: ' ' };
const EMAIL = '이메일 주소 형식을 확인해주세요.';

type Case = [
  held: TutorEscrowAccount | undefined,
  edits: TutorEscrowAccount,
  message: string | undefined,
];

// Edits are spread over the held account, so an explicit `bank: undefined` clears the bank. With a
// bad email as well, the account message wins, because that check comes first.
test.each<Case>([
  [undefined, {}, API_CALL_NOT_SUCCESS_MESSAGE],
  [nameless, { email: '' }, API_CALL_NOT_SUCCESS_MESSAGE],
  [held, { bank: undefined, email: 'x' }, '계좌정보를 입력해주세요.'],
  [held, { accountNumber: ' ' }, '계좌정보를 입력해주세요.'],
  [held, { email: '' }, EMAIL],
  [held, { holderName: '' }, undefined],
  [held, {}, undefined],
])('of %j, edited by %j, the tutor is told "%s" before a request', (before, edits, message) => {
  const { systemMessage } = ValidateAccountToConfirm(before, { ...before, ...edits });
  expect(systemMessage).toBe(message);
});

// Here the email is checked before completeness, so an empty number together with an empty email
// gives the email message.
test.each<Case>([
  [nameless, { bank: '92' }, API_CALL_NOT_SUCCESS_MESSAGE],
  [held, { accountNumber: '', email: '' }, EMAIL],
  [held, { email: 'a@b' }, EMAIL],
  [held, { accountNumber: '' }, '정보를 모두 입력해주세요.'],
  [held, {}, '변경된 정보가 없어요.'],
  [held, { bank: '92' }, undefined],
])('of %j, edited by %j, the tutor is told "%s" on a change', (before, edits, message) => {
  const { systemMessage } = ValidateAccountChange(before, { ...before, ...edits });
  expect(systemMessage).toBe(message);
});

test('the name can be told until there is a number', () => {
  expect([undefined, nameless, held, { holderName: '김민지' }].map(isHolderOpen)).toEqual([
    false,
    false,
    false,
    true,
  ]);
});
