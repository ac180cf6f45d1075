/*
 * Checks the two rules of journalRow: whether a class takes another journal, and which label the
 * fee of a lesson gets.
 */
import type { EscrowPlan, SessionReport } from '@/records/escrow';

import { canWriteJournal, settlementLabel } from './journalRow';

/**
 * The extra facts are spread last, so they can replace the default state 'confirmed'.
 */
const journal = (seq: number, lessonType = 'normal', more: object = {}): SessionReport => ({
  state: 'confirmed',
  session: { type: 'normal_session', plan: { seq, lessonType } as EscrowPlan },
  ...more,
});
const ofMakeUp = (seq: number): SessionReport => ({
  session: { type: 'make_up_session', plan: { seq, lessonType: 'normal' } },
});

test.each`
  state            | total        | canceled | canWrite
  ${'in_progress'} | ${2}         | ${false} | ${true}
  ${'in_progress'} | ${1}         | ${true}  | ${false}
  ${'in_progress'} | ${undefined} | ${false} | ${false}
  ${'finished'}    | ${8}         | ${false} | ${false}
`('a $state class of $total lessons takes another journal: $canWrite', (row) => {
  // Of the three journals only this one counts for period 1; the others have another seq or are
  // make-up lessons. A total of 2 leaves room (1 < 2), a total of 1 doesn't even when the journal
  // is canceled, and a missing total counts as 0.
  const written = journal(1, 'normal', { state: row.canceled ? 'canceled' : 'created' });
  const class_ = { state: row.state, plan: { seq: 1, totalSessionCount: row.total } };
  expect(canWriteJournal(class_, [written, journal(0), ofMakeUp(1)])).toBe(row.canWrite);
});

test.each`
  state          | settlement       | label
  ${'canceled'}  | ${'in_progress'} | ${undefined}
  ${'confirmed'} | ${'completed'}   | ${undefined}
  ${'created'}   | ${'in_progress'} | ${'정산 진행중'}
  ${'created'}   | ${undefined}     | ${'학부모 미확인'}
  ${'confirmed'} | ${undefined}     | ${'정산 진행중'}
  ${undefined}   | ${undefined}     | ${undefined}
`('a $state journal with a settlement $settlement says $label', ({ state, settlement, label }) => {
  // Without a settlement this is undefined, and the state of the journal decides alone.
  const session = { settlementTransaction: settlement && { state: settlement } };
  expect(settlementLabel({ state, session })).toBe(label);
});
