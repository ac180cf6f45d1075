/*
 * Checks the texts of the transaction history without rendering anything. A few base records are
 * spread and altered per case, so that each case shows only the field that matters to it.
 */
import type { EscrowTransaction } from '@/records/escrow';

import { dateTextOf, hasPaidUsageFee, isJournalOpen, lessonOf, titleOf } from './historyTexts';

const plan = { seq: 1, title: '1개월', totalSessionCount: 8 };
/**
 * The const assertion keeps the literal type; widened to string, it would not fit
 * EscrowTransaction.
 */
const lesson = { type: 'normal_session' as const, seq: 3, title: '3회차' };
const settled: EscrowTransaction = {
  type: 'settlement',
  state: 'completed',
  plan,
  session: lesson,
};
const makeUp: EscrowTransaction = {
  ...settled,
  session: { type: 'make_up_session', title: '보충수업' },
};
const paid: EscrowTransaction = { type: 'payment', state: 'completed', plan };
/**
 * A trial is recognised by seq 0, not by its title.
 */
const trial = { plan: { seq: 0, title: '시범과외' } };

// The month's title is built from the plan: '2개월' plus '차 수업료'. A settled lesson takes the plan's
// title bare and names the lesson separately.
test.each<[string, EscrowTransaction, object]>([
  [
    'a month',
    { ...paid, plan: { seq: 2, title: '2개월' } },
    { title: '2개월차 수업료', kind: '결제' },
  ],
  ['a trial', { ...paid, ...trial }, { title: '시범과외', kind: '결제' }],
  ['a lesson', settled, { title: '1개월', session: '3회차', kind: '정산' }],
  ['a lesson of the trial', { ...settled, ...trial }, { title: '시범과외', session: undefined }],
  ['a make-up lesson', makeUp, { title: '보충수업', session: undefined, isMakeUp: true }],
  ['what is not under way', { ...paid, state: 'requested' }, { kind: undefined }],
])('a parent reads of %s', (_, transaction, texts) => {
  // Compares just the fields a row lists, so each row can leave out the rest.
  expect(titleOf(transaction)).toMatchObject(texts);
});

test('a tutor reads which lesson was settled, and where the usage fee was paid', () => {
  // The lesson's seq 3 over the plan's totalSessionCount 8 gives '3/8회차'; without a seq, as in the
  // next line, there is no such part.
  expect(lessonOf(settled)).toEqual({ name: '1개월', session: '3/8회차' });
  expect(lessonOf({ ...settled, session: {} })).toEqual({ name: '1개월', session: undefined });
  expect(lessonOf(makeUp)).toEqual({ name: '보충수업' });
  expect(lessonOf({ ...settled, ...trial })).toEqual({ name: '시범과외' });
  expect([settled, { ...settled, ...trial }].every(hasPaidUsageFee)).toBe(true);
  // Each fails for its own reason: the first has a seq above 1, the second has seq 1 but is a
  // make-up lesson.
  expect([{ plan: { seq: 2 } }, makeUp].some(hasPaidUsageFee)).toBe(false);
});

// The cases fix the order of precedence: completedAt first, then the wording for a settlement in
// progress, even if a report has a date, then the report's date. The moment ending in Z shows the
// shift of zone: 16:30 UTC on 31 December is 01:30 on 1 January in Korea, at UTC+9.
test.each<[EscrowTransaction, string]>([
  [{ ...settled, completedAt: '2027-01-05T10:00:00' }, '2027년 1월 5일'],
  [{ ...settled, completedAt: '2026-12-31T16:30:00Z' }, '2027년 1월 1일'],
  [{ ...paid, description: '입금 대기중' }, '입금 대기중'],
  [
    { ...settled, session: { ...lesson, report: { createdAt: '2027-01-04T09:00:00' } } },
    '2027년 1월 4일',
  ],
  [
    {
      ...settled,
      state: 'in_progress',
      session: { ...lesson, report: { createdAt: '2027-01-04T09:00:00' } },
    },
    '정산 진행중',
  ],
])('the date of %j', (transaction, text) => {
  expect(dateTextOf(transaction)).toBe(text);
});

test('a settlement leads to its journal until the parent has answered', () => {
  const withReport = (state: 'created' | 'confirmed' | 'canceled') => ({
    ...settled,
    session: { ...lesson, report: { state } },
  });
  // No report at all counts as open, since only 'confirmed' and 'canceled' close it.
  expect(isJournalOpen(settled)).toBe(true);
  expect(isJournalOpen(withReport('created'))).toBe(true);
  expect(isJournalOpen(withReport('confirmed'))).toBe(false);
  expect(isJournalOpen(withReport('canceled'))).toBe(false);
  expect(isJournalOpen(paid)).toBe(false);
});
