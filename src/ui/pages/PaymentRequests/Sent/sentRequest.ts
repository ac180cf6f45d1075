import type { EscrowTransaction } from '@/records/escrow';
import type { LessonType } from '@/records/matching';
import type { NamedSubject } from '@/records/request';
import { askedItems, isRefused } from '@/rules/payment';
import type { Id } from '@/utils/ids';

/** What a tutor has asked money for: a class, a month of it, or one make-up lesson. */
export interface SentLessons {
  id: Id;
  lessonType?: LessonType | 'makeup_session';
  subjects?: NamedSubject[];
  firstLessonDate?: string;
  sessionCount?: number;
  fee: number;
  isTrial: boolean;
  /** Of a regular class that has been paid for before. */
  isLaterMonth: boolean;
}

export const sentLessons = (request: EscrowTransaction): SentLessons[] =>
  askedItems(request).map(({ id, fee, session, class_ = request.class_, plan = class_?.plan }) => {
    const lessonType = plan?.lessonType ?? class_?.lessonType;
    return {
      id,
      fee,
      lessonType: session ? 'makeup_session' : lessonType,
      subjects: class_?.subjects,
      firstLessonDate: session ? session.makeUpSessionLessonDate : plan?.firstLessonDate,
      sessionCount: session ? undefined : plan?.totalSessionCount,
      isTrial: lessonType === 'demo_class',
      isLaterMonth: lessonType === 'normal' && (plan?.seq ?? 0) > 1,
    };
  });

export type SentBenefit =
  'rank' | 'level' | 'career' | 'cash' | 'badge' | 'review' | 'recommendation';

/** What the tutor gains by these lessons. The deal itself counts once, and a trial is no career. */
export function benefitsOf(lessons: readonly SentLessons[]) {
  const isContinuing = lessons.some(({ isLaterMonth }) => isLaterMonth);
  const isTrial = lessons.every((one) => one.isTrial);
  const benefits: Record<SentBenefit, boolean> = {
    rank: !isContinuing,
    level: !isContinuing,
    career: !isTrial,
    cash: !isContinuing,
    badge: true,
    review: true,
    recommendation: true,
  };
  const shown = Object.keys(benefits) as SentBenefit[];
  return { isContinuing, benefits: shown.filter((name) => benefits[name]) };
}

/** What the tutor can still do about a request. */
export type SentStep =
  'changeFirst' | 'changeClass' | 'changeMakeUp' | 'chooseMakeUp' | 'askForHelp';

export function sentStepOf({
  state,
  classes,
  class_,
  sessions,
}: EscrowTransaction): SentStep | undefined {
  if (state !== 'requested' && state !== 'scheduled' && !isRefused(state)) return 'askForHelp';
  if (classes?.length) return 'changeFirst';
  if (sessions?.length) return sessions.length > 1 ? 'chooseMakeUp' : 'changeMakeUp';
  return class_?.nextPlan || class_?.plan ? 'changeClass' : undefined;
}
