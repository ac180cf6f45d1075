import type { EscrowPlan } from '@/records/escrow';
import { askedPeriodOf } from '@/rules/class';

import type { ClassAgainParams } from '../params';
import type { EntryUse } from '../Form/Classes/classEntry';
import type { RequestEntry } from '../shared/sendRequest';

type Params = Pick<
  ClassAgainParams,
  'classItem' | 'isReRequestNextPlanPayment' | 'isModifyRequest'
>;

/** How the form for one class stands when it opens. */
export function classAgain({ classItem, isReRequestNextPlanPayment, isModifyRequest }: Params) {
  const plan = askedPeriodOf(classItem);
  const isChangeToNormal = !!isReRequestNextPlanPayment && classItem.lessonType === 'demo_class';
  const use: EntryUse = { isReRequest: true, isModifyRequest, isChangeToNormal };
  return { start: { ...classItem, plan } as RequestEntry, planId: plan?.id, use };
}

/** Which request goes out, and with what. */
export type ClassChange =
  | { kind: 'nextPlan'; plan: EscrowPlan }
  | { kind: 'changeToNormal'; class_: RequestEntry }
  | { kind: 'refused'; class_?: RequestEntry; plan?: EscrowPlan };

/** One that the parent has not answered is asked anew; a refused one is corrected in its place. */
export function classChangeOf(
  entry: RequestEntry,
  { isReRequestNextPlanPayment }: Pick<Params, 'isReRequestNextPlanPayment'>,
  { isModifyRequest, isChangeToNormal }: EntryUse,
): ClassChange {
  const { lessonType = 'normal', subjects = [], plan = {} } = entry;
  const { firstLessonDate = '', totalSessionCount = 0, lessonFee = 0 } = plan;
  const told = { firstLessonDate, totalSessionCount, lessonFee };
  if (isModifyRequest) {
    return isChangeToNormal
      ? { kind: 'changeToNormal', class_: entry }
      : { kind: 'nextPlan', plan: { ...told, lessonType, subjects } };
  }
  return !isReRequestNextPlanPayment || isChangeToNormal
    ? { kind: 'refused', class_: entry }
    : { kind: 'refused', plan: told };
}
