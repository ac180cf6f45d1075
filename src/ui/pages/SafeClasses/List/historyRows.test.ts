/*
 * Checks the masking of settlement accounts, and the order and badges of the list chips for tutor
 * and parent.
 */
import { chipsOf, maskedAccount } from './historyRows';

// Of '1234567890' six digits stay and four become stars, while six digits alone stay whole. Bank
// '999' yields no name, so the text starts with the number.
test.each([
  [{ bank: '88', accountNumber: '1234567890', holderName: '김민지' }, '신한은행 123456**** 김민지'],
  [{ bank: '88', accountNumber: '123456' }, '신한은행 123456'],
  [{ bank: '999', accountNumber: '1234567' }, '123456*'],
  [
    { type: 'CORPORATE', bank: '신한은행', accountNumber: '12345678', holderName: '벨모' },
    '신한은행 123456** 벨모',
  ],
])('the account %j reads "%s"', (account, text) => {
  expect(maskedAccount(account)).toBe(text);
});

test('chips are in the order of each side, and call the tutor alone', () => {
  const history = { inProgressList: [{ lessonType: 'demo_class' as const }], waitingList: [] };
  const codes = (isTutor: boolean) => chipsOf(isTutor, history).map(({ code }) => code);
  expect(codes(true)).toEqual(['in_progress', 'wait_payment', 'finished']);
  expect(codes(false)).toEqual(['wait_payment', 'in_progress', 'finished']);
  const called = (isTutor: boolean) =>
    chipsOf(isTutor, history).flatMap(({ code, badgeEnabled }) => (badgeEnabled ? [code] : []));
  // The trial has no next plan and so needs its tutor; the empty waiting list sets no badge.
  expect(called(true)).toEqual(['in_progress']);
  expect(called(false)).toEqual([]);
});
