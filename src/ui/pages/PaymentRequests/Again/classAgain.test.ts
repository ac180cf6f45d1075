/*
 * Checks, for five cases of asking again, which plan is named and what would be sent. Each row
 * takes the path of the form without drawing it: classAgain opens the class, startEntry fills the
 * entry, and classChangeOf turns it, unedited, into a change.
 */
import type { EscrowClass } from '@/records/escrow';

import { startEntry } from '../Form/Classes/classEntry';
import { classAgain, classChangeOf } from './classAgain';

const subjects = [{ id: '201', name: '수학' }];
const told = { firstLessonDate: '2027-02-01', totalSessionCount: 8, lessonFee: 480_000 };
const plan = { id: 1, seq: 1, ...told };
/**
 * Has another id than plan, so planId shows which of the two was taken: the first row holds both
 * and expects 2.
 */
const nextPlan = { id: 2, seq: 3, lessonType: 'short_term' as const, ...told };
const regular: EscrowClass = { id: 5, lessonType: 'normal', subjects };
/**
 * The fourth row turns this trial into 'normal'; the fifth, with isModifyRequest, takes
 * 'short_term' from the next plan instead.
 */
const trial: EscrowClass = { id: 5, lessonType: 'demo_class', subjects, nextPlan };

const isReRequestNextPlanPayment = true;
const isModifyRequest = true;

test.each<[Parameters<typeof classAgain>[0], planId: number, change: object]>([
  [
    { classItem: { ...regular, plan, nextPlan }, isReRequestNextPlanPayment },
    2,
    { kind: 'refused', plan: told },
  ],
  [{ classItem: { ...regular, plan } }, 1, { kind: 'refused', class_: { ...regular, plan } }],
  [
    { classItem: { ...regular, nextPlan }, isReRequestNextPlanPayment, isModifyRequest },
    2,
    { kind: 'nextPlan', plan: { ...told, lessonType: 'normal', subjects } },
  ],
  [
    { classItem: trial, isReRequestNextPlanPayment },
    2,
    { kind: 'refused', class_: { lessonType: 'normal', subjects, plan: told } },
  ],
  [
    { classItem: trial, isReRequestNextPlanPayment, isModifyRequest },
    2,
    { kind: 'changeToNormal', class_: { lessonType: 'short_term', plan: told } },
  ],
])('asked again for %j, plan %i goes out as %j', (params, planId, change) => {
  const { start, use, ...again } = classAgain(params);
  expect(again.planId).toBe(planId);
  const sent = classChangeOf(startEntry(start, use), params, use);
  expect(sent).toMatchObject(change);
  // Of a later month nothing but date, count and fee is told.
  if ('plan' in change) expect(sent).toEqual(change);
});
