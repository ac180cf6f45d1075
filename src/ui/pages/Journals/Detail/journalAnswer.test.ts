/*
 * Checks when a parent still has to decide after a trial lesson. Each row builds a journal from a
 * plan type and the class inside the journal, pairs it with the class held beside it, and states
 * the expected answer.
 */
import { needsParentDecision } from './journalAnswer';

// The last two rows differ in where `nextPlan` stands: on a held trial class its mere presence
// ends the question, even with no payment state, while one in the journal needs 'completed'.
test.each`
  type            | ofJournal                                      | held                                          | asks
  ${'demo_class'} | ${{}}                                          | ${{ lessonType: 'demo_class' }}               | ${true}
  ${'demo_class'} | ${{}}                                          | ${undefined}                                  | ${true}
  ${'normal'}     | ${{}}                                          | ${undefined}                                  | ${false}
  ${'demo_class'} | ${{ escrowCanceledAt: 'today' }}               | ${undefined}                                  | ${false}
  ${'demo_class'} | ${{ finishedAt: 'today' }}                     | ${undefined}                                  | ${false}
  ${'demo_class'} | ${{ nextPlan: { paymentState: 'completed' } }} | ${undefined}                                  | ${false}
  ${'demo_class'} | ${{}}                                          | ${{ lessonType: 'demo_class', nextPlan: {} }} | ${false}
`('after the $type of $ofJournal and $held the parent decides: $asks', (row) => {
  const session = { plan: { lessonType: row.type }, class_: row.ofJournal };
  expect(needsParentDecision({ session }, row.held)).toBe(row.asks);
});
