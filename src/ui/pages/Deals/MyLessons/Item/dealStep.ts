import type { LessonMatching } from '@/records/matching';

import { earnsPayback } from '../../shared/dealState';

/**
 * Where the button of a deal in one's list leads: to the result, to the form first (`claim`) or
 * alone (`register`), to what was told with it (`decision`), to the other side's deal that waits
 * for an answer (`confirm`), or on with the tutor's steps.
 */
export type DealStep = 'result' | 'claim' | 'register' | 'decision' | 'confirm' | 'continue';

export function dealStepOf(matching: LessonMatching, isTutor: boolean): DealStep {
  const { completedAt, rewardLessonFee, demoClassKey, lessonType } = matching;
  if (isTutor) {
    if (completedAt) return 'result';
    return rewardLessonFee && !lessonType ? 'confirm' : 'continue';
  }
  if (!completedAt) return rewardLessonFee ? 'decision' : 'register';
  return rewardLessonFee || (demoClassKey && !earnsPayback(matching)) ? 'result' : 'claim';
}
