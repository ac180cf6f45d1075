/*
 * Checks the functions behind the decision form without rendering anything: what the form begins
 * with, which message a gap brings, what is sent, and which heading stands above. Cases that
 * differ only in their data are in tables, while the account and the sent record have tests of
 * their own.
 */
import type { LessonMatching } from '@/records/matching';

import { checkDecision, headingOf, prefill, writtenDecision } from './decisionForm';

const firstLessonDate = '2027-01-31';
/**
 * The same day as firstLessonDate, in parts, with months counted from 1. prefill has to turn the
 * string into these parts, and writtenDecision has to turn them back.
 */
const date = { y: 2027, m: 1, d: 31 };
const completedAt = '2027-02-01';

// Each row has a name, the stored deal, whether lessons follow a trial, and the expected part of
// the form. In the last three rows the flag is set, so date and fee need a source that speaks of
// the lessons after the trial.
test.each<[string, LessonMatching, boolean, object]>([
  ['nothing', {}, false, { date: {}, fee: '' }],
  ["the tutor's words", { firstLessonDate, lessonFee: 300_000 }, false, { date, fee: '300000' }],
  [
    'their own words before',
    { firstLessonDate, lessonFee: 300_000, rewardLessonFee: 400_000 },
    false,
    { date, fee: '400000' },
  ],
  [
    'nothing of a trial',
    { firstLessonDate, lessonFee: 50_000, lessonType: 'demo_class', completedAt },
    true,
    { date: {}, fee: '' },
  ],
  [
    'what the tutor has completed after the trial',
    { firstLessonDate, lessonFee: 300_000, lessonType: 'normal', completedAt },
    true,
    { date, fee: '300000' },
  ],
  [
    'what they have told of the lessons after the trial',
    { firstLessonDate, rewardLessonFee: 400_000, demoMatching: { key: 1 } },
    true,
    { date, fee: '400000' },
  ],
])('the form begins with %s', (_, deal, isConversion, form) => {
  // toMatchObject compares only the fields named in the row, so the empty account fields need no
  // mention.
  expect(prefill(deal, isConversion)).toMatchObject(form);
});

test('an account that only the offer knows is taken over, an emptied one stays empty', () => {
  const known = { rewardBankAccountHolder: '서준맘', rewardBankAccountNumber: '123' };
  // The empty holder survives because ?? gives way only to null and undefined. The number is
  // undefined in the deal, so '123' comes from the offer.
  expect(prefill({ rewardBankAccountHolder: '' }, false, known)).toMatchObject({
    holder: '',
    accountNumber: '123',
  });
});

// Gaps are named in the order year, month, day, fee, so the third row asks for the day although a
// fee is there. The fee '0' becomes the number 0 and counts as missing.
test.each([
  [{ date: {}, fee: '' }, '년을 선택해주세요.'],
  [{ date: { y: 2027 }, fee: '' }, '월을 선택해주세요.'],
  [{ date: { y: 2027, m: 2 }, fee: '1' }, '일을 선택해주세요.'],
  [{ date, fee: '0' }, '수업료를 입력해주세요.'],
  [{ date, fee: '1' }, undefined],
])('%j: %s', (form, message) => {
  expect(checkDecision(form).systemMessage).toBe(message);
});

const deal: LessonMatching = {
  key: 1,
  offer: { id: 7 },
  lessonType: 'demo_class',
  lessonFee: 50_000,
  usageFee: 7500,
  vbankName: '국민은행',
};

test('an account that nobody could load and nobody typed is not sent', () => {
  const written = writtenDecision(deal, { date, fee: '400000' }, false);
  // The way through JSON drops undefined fields, as happens when a body is sent. The offer is gone
  // as well, since writtenDecision takes it off.
  expect(JSON.parse(JSON.stringify(written))).toEqual({
    key: 1,
    lessonType: 'demo_class',
    lessonFee: 50_000,
    usageFee: 7500,
    vbankName: '국민은행',
    firstLessonDate,
    rewardLessonFee: 400_000,
  });
});

test('of the lessons after a trial the tutor tells the rest', () => {
  const account = { bankName: '신한은행', holder: '서준맘', accountNumber: '123' };
  // toEqual fails on any further key that has a value, so this also proves that the trial's type,
  // fee, usage fee and bank are left out.
  expect(writtenDecision(deal, { date, fee: '400000', ...account }, true)).toEqual({
    key: 1,
    isChangeToNormal: true,
    firstLessonDate,
    rewardLessonFee: 400_000,
    rewardBankName: '신한은행',
    rewardBankAccountHolder: '서준맘',
    rewardBankAccountNumber: '123',
  });
});

// The first two rows differ only in the learner's fee: any amount, even 1, replaces the tutor's
// heading with the question.
test.each<[LessonMatching, boolean, RegExp]>([
  [{ completedAt }, true, /^선생님이 먼저/],
  [{ completedAt, rewardLessonFee: 1 }, true, /정규과외를/],
  [{}, false, /^이 선생님과 과외를/],
])('over %j stands the heading of its case', (matching, isConversion, title) => {
  expect(headingOf(matching, isConversion).title).toMatch(title);
});
