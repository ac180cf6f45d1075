import type { EscrowClass, EscrowSession, SessionReport } from '@/records/escrow';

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
const ofPeriod = ({ plan }: Pick<EscrowClass, 'plan'>, journals: readonly SessionReport[]) =>
  journals.filter((one) => !isMakeUpJournal(one) && one.session?.plan?.seq === plan?.seq);

/** A trial and short lessons before the regular ones have numbers of their own. */
const otherTypes: Partial<Record<string, string[]>> = {
  demo_class: [],
  short_term: ['demo_class'],
};

export interface JournalPlace {
  /** Of the lesson within its period, from 1. */
  number: number;
  isLast: boolean;
  isSecondToLast: boolean;
}

/** The lowest number that no lesson has: where a journal was deleted, it is asked for again. */
function freeNumber(journals: readonly SessionReport[]): number {
  const taken = new Set(journals.map(({ session }, index) => session?.seq ?? index + 1));
  let number = 1;
  while (taken.has(number)) number += 1;
  return number;
}

/** Where the next journal stands in the current period. */
export function nextJournalPlace(
  class_: Pick<EscrowClass, 'plan' | 'lessonType'>,
  journals: readonly SessionReport[],
): JournalPlace {
  const { plan, lessonType = 'normal' } = class_;
  const written = ofPeriod(class_, journals);
  const others = otherTypes[lessonType] ?? ['demo_class', 'short_term'];
  const isCounted = ({ session }: SessionReport) =>
    !others.includes(session?.plan?.lessonType ?? '');
  const left = (plan?.totalSessionCount ?? 0) - written.length;
  return {
    number: freeNumber(written.filter(isCounted)),
    isLast: left === 1,
    isSecondToLast: left === 2,
  };
}

/** Canceled journals keep their place until the tutor deletes them. */
export const canWriteJournal = (
  class_: Pick<EscrowClass, 'plan' | 'state'>,
  journals: readonly SessionReport[],
) =>
  class_.state !== 'finished' &&
  ofPeriod(class_, journals).length < (class_.plan?.totalSessionCount ?? 0);

/** The day that a new journal is for, until the tutor chooses another. */
export function defaultLessonDate(
  { plan, firstLessonDate }: Pick<EscrowClass, 'plan' | 'firstLessonDate'>,
  number: number,
  today: string,
): string {
  const isFirst = number === 1 && (plan?.seq ?? 0) <= 1;
  const first = firstLessonDate || plan?.firstLessonDate;
  return isFirst && first ? first.slice(0, 10) : today;
}

/** The day of a make-up lesson was agreed on, but nobody writes of it before. */
export function makeUpLessonDate(
  { makeUpSessionLessonDate }: EscrowSession = {},
  today: string,
): string {
  const day = makeUpSessionLessonDate?.slice(0, 10);
  return day && day < today ? day : today;
}

/** What follows once a journal is sent. */
export type StepAfterJournal = 'close' | 'makeUpDone' | 'shortTermDone' | 'trialDecision' | 'month';

export function stepAfterJournal(
  { lessonType, nextPlan, escrowCanceledAtByTutor }: EscrowClass,
  { isLast, isSecondToLast }: JournalPlace,
  isMakeUp: boolean,
): StepAfterJournal {
  if (isMakeUp) return 'makeUpDone';
  if (lessonType === 'demo_class') {
    return escrowCanceledAtByTutor || nextPlan ? 'close' : 'trialDecision';
  }
  if (lessonType === 'short_term') return isLast ? 'shortTermDone' : 'close';
  const isGoingOn = !nextPlan && !escrowCanceledAtByTutor;
  return (isLast || isSecondToLast) && isGoingOn ? 'month' : 'close';
}

/** Month and number of the lesson that a journal is about, each 0 where it is not known. */
export function journalPeriod({ session }: Journal) {
  const [own, ofClass] = [session?.plan, session?.class_?.plan];
  return {
    month: own?.seq || ofClass?.seq || 0,
    number: session?.seq ?? 0,
    total: own?.totalSessionCount || ofClass?.totalSessionCount || 0,
  };
}

/** How far the fee of the lesson has come, as its tutor reads it. */
export function settlementLabel({ state, session }: Journal): string | undefined {
  const settlement = session?.settlementTransaction?.state;
  if (state === 'canceled' || settlement === 'completed') return undefined;
  if (settlement === 'in_progress' || state === 'confirmed') return '정산 진행중';
  return state === 'created' ? '학부모 미확인' : undefined;
}

export const isAnswered = ({ state }: Journal) => state === 'confirmed' || state === 'canceled';

/** The service has paid the tutor, as the parent had said nothing for a day. */
export const isSettledAlone = (journal: SessionReport) =>
  !!journal.autoSettledAt && !isAnswered(journal);

/** After a trial the parent says how it goes on, unless that is settled. `held` is the class itself. */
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
