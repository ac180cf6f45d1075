import type { EscrowClass, SessionReport } from '@/records/escrow';

import { isMakeUp } from './class';

type Journal = Pick<SessionReport, 'session' | 'state'>;

/** Until the journals have come, those that the class itself tells of count. */
export const journalsOf = ({ plan }: EscrowClass, loaded?: SessionReport[]): SessionReport[] =>
  loaded ??
  (plan?.sessions ?? []).flatMap((session) =>
    session.report ? { ...session.report, session: { plan, ...session } } : [],
  );

export const isMakeUpJournal = ({ session }: Journal) => isMakeUp(session);
export const isTrialJournal = ({ session }: Journal) => session?.plan?.lessonType === 'demo_class';

/** Journals of the regular lessons that the class's current period has had. */
export const journalsOfPeriod = (
  { plan }: Pick<EscrowClass, 'plan'>,
  journals: readonly SessionReport[],
) => journals.filter((one) => !isMakeUpJournal(one) && one.session?.plan?.seq === plan?.seq);

/** Month and number of the lesson that a journal is about, each 0 where it is not known. */
export function journalPeriod({ session }: Journal) {
  const [own, ofClass] = [session?.plan, session?.class_?.plan];
  return {
    month: own?.seq || ofClass?.seq || 0,
    number: session?.seq ?? 0,
    total: own?.totalSessionCount || ofClass?.totalSessionCount || 0,
  };
}

export const isAnswered = ({ state }: Journal) => state === 'confirmed' || state === 'canceled';
