import type { EscrowClass, EscrowSession, SessionReport } from '@/records/escrow';
import { journalsOfPeriod } from '@/rules/journal';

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
  const written = journalsOfPeriod(class_, journals);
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

/** Of the lesson for which a journal was begun, with its class as it was then. */
export interface BegunPlace extends JournalPlace {
  class_: EscrowClass;
}

/** What was written or deleted from elsewhere would make it the journal of another lesson. */
export function refusalOfPlace(
  { class_, number: begun }: BegunPlace,
  journals: readonly SessionReport[],
): string | undefined {
  const { number } = nextJournalPlace(class_, journals);
  if (number > begun) return '이미 작성한 수업일지예요.';
  return number < begun ? `${number}회차의 수업일지를 먼저 작성해주세요.` : undefined;
}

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
