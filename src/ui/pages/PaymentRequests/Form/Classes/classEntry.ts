import type { EscrowPlan } from '@/records/escrow';
import type { LessonType } from '@/records/matching';
import type { NamedSubject } from '@/records/request';
import { type Id, sameId } from '@/utils/ids';

import type { RequestEntry } from '../../shared/sendRequest';

/** What the request is for, and who has told something of it before. */
export interface EntryUse {
  /** The lessons that follow a trial. */
  isChangeToNormal?: boolean;
  parentFirstMakeDecision?: boolean;
  isReRequest?: boolean;
  /** The parent has not answered the earlier request yet. */
  isModifyRequest?: boolean;
}

/** What the form shows of a class when it opens. */
export function startEntry(item: RequestEntry, use: EntryUse): RequestEntry {
  const { isChangeToNormal, parentFirstMakeDecision, isReRequest, isModifyRequest } = use;
  const { plan, nextPlan, matching } = item;
  if (parentFirstMakeDecision && !isChangeToNormal) {
    const { firstLessonDate, lessonFee = 0 } = matching ?? {};
    return { ...item, plan: { firstLessonDate, lessonFee } };
  }
  if (isReRequest && !isChangeToNormal) return { ...item, plan: { ...(plan ?? nextPlan) } };
  if (!isChangeToNormal && !isModifyRequest) return item;
  const { firstLessonDate, lessonFee, totalSessionCount } = nextPlan ?? {};
  return {
    ...item,
    lessonType: isModifyRequest ? nextPlan?.lessonType : 'normal',
    plan: {
      firstLessonDate,
      lessonFee,
      totalSessionCount: parentFirstMakeDecision ? undefined : totalSessionCount,
    },
  };
}

/** The tutor has agreed to what a trial or a short course costs. */
export const withLessonType = (entry: RequestEntry, lessonType: LessonType): RequestEntry => ({
  ...entry,
  lessonType,
  shortAgree: lessonType === 'short_term' || undefined,
  demoAgree: lessonType === 'demo_class' || undefined,
  plan: lessonType === 'demo_class' ? { ...entry.plan, totalSessionCount: 1 } : entry.plan,
});

export const withPlan = (entry: RequestEntry, changes: Partial<EscrowPlan>): RequestEntry => ({
  ...entry,
  plan: { ...entry.plan, ...changes },
});

type Subjects = readonly NamedSubject[];
const without = (subjects: Subjects, others: Subjects) =>
  subjects.filter(({ id }) => !others.some((other) => sameId(other.id, id)));

const once = (subjects: Subjects) =>
  subjects.filter(({ id }, at) => subjects.findIndex((one) => sameId(one.id, id)) === at);

/** A subject belongs to one class alone. */
export const subjectChoiceOf = (own: Subjects, suggested: Subjects, taken: Subjects) => ({
  subjects: once([...suggested, ...own]),
  barred: without(taken, own),
});

/** The form's first class. */
export function firstEntry(
  class_: RequestEntry,
  { isChangeToNormal, isInitial }: { isChangeToNormal?: boolean; isInitial?: boolean },
): RequestEntry {
  const { lessonType = 'normal', subjects = class_.offer?.subjects } = class_;
  if (isInitial) return { ...class_, lessonType };
  return isChangeToNormal ? { ...class_, lessonType, subjects } : class_;
}

/** Known to the form alone: it tells the entries of one request apart. */
export function freshId(entries: readonly { id?: Id }[]): Id {
  const isTaken = (id: Id) => entries.some((entry) => sameId(entry.id, id));
  let id = entries.length;
  while (isTaken(id)) id += 1;
  return id;
}
