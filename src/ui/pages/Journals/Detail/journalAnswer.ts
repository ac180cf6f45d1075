import type { EscrowClass, SessionReport } from '@/records/escrow';
import { isAnswered, isTrialJournal } from '@/rules/journal';

/** The service has paid the tutor, as the parent had said nothing for a day. */
export const isSettledAlone = (journal: SessionReport) =>
  !!journal.autoSettledAt && !isAnswered(journal);

/**
 * After a trial the parent says how it goes on, unless that is settled. `held` is the class itself.
 */
export function needsParentDecision(journal: SessionReport, held: EscrowClass = {}): boolean {
  const { escrowCanceledAt, finishedAt, nextPlan } = { ...journal.session?.class_, ...held };
  const isGoingOn = held.lessonType === 'demo_class' && !!held.nextPlan;
  return (
    isTrialJournal(journal) &&
    !escrowCanceledAt &&
    !finishedAt &&
    nextPlan?.paymentState !== 'completed' &&
    !isGoingOn
  );
}
