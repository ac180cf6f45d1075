import type { LessonMatching, MatchingState } from '@/records/matching';
import type { LessonOffer } from '@/records/offer';

/** The step of the tutor's registration, from 0, at which an unfinished one goes on. */
export function getMatchingStep(matching: LessonMatching | undefined): 0 | 1 | 2 | 3 | 4 {
  if (!matching?.firstLessonDate || !matching.lessonType) return 0;
  if (!matching.subjectIds?.length && !matching.subjects?.length) return 1;
  if (!matching.lessonFee) return 2;
  if (matching.images?.length === 0 || !matching.vbankName) return 3;
  return 4;
}

export type MatchingEvent = 'savedByTutor' | 'savedByParent' | 'deposited' | 'canceledByParent';

/** Where an offer stands after a step of its registration, as the servers will say, too. */
export function matchingStateAfter(event: MatchingEvent, matching: LessonMatching): MatchingState {
  const { completedAt, isChangeToNormal, lessonType } = matching;
  switch (event) {
    case 'deposited':
      return 'matching_complete';
    case 'savedByTutor':
      return completedAt ? 'matching_complete' : 'matching_need_finish';
    case 'savedByParent':
      return completedAt ? 'matching_complete' : 'matching_tutee';
    case 'canceledByParent':
      if (completedAt) return isChangeToNormal ? 'matching_complete' : 'matching_payback';
      return lessonType ? 'matching_ing' : 'matching_enter';
  }
}

/** Where an offer stands after the tutor has told how the consultation goes. */
export function matchingStateAfterAnswer(
  answerCode: string,
  state: MatchingState | undefined,
): MatchingState | undefined {
  if (answerCode === 'progress_willnot') return 'matching_not';
  if (answerCode === 'progress_ing' && state !== 'matching_need_finish') return 'matching_ing';
  return state;
}

/** One side has told of a deal, and the tutor says that there is none. */
export const isDenied = (
  { completedAt }: LessonMatching,
  offer: Pick<LessonOffer, 'matchingState'> | undefined,
): boolean => !completedAt && offer?.matchingState === 'matching_not';

/** A trial that goes on, or has gone on, as regular lessons. */
export const isConvertingTrial = ({ matching, matchingState }: LessonOffer): boolean =>
  matchingState === 'matching_complete'
    ? matching?.lessonType === 'demo_class'
    : !!matching?.demoMatching;

/** The first day whose lessons earn the student or parent something back. */
const PAYBACK_START = [2024, 0, 17] as const;

/** The lesson's day counts from midnight UTC: in Korea the first day itself is in time. */
export const earnsPayback = ({ firstLessonDate }: LessonMatching): boolean =>
  Date.parse(firstLessonDate ?? '') > new Date(...PAYBACK_START).getTime();

/**
 * Where the button of a deal in one's list leads: to the result, to the form first (`claim`) or
 * alone (`register`), to what was told with it (`decision`), to the other side's deal that waits for
 * an answer (`confirm`), or on with the tutor's steps.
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

/**
 * After the student or parent has told something new: the decision, which can still be changed, the
 * registered lessons, or nothing more to show.
 */
export function pageAfterDecision(
  state: MatchingState,
  { lessonType, isChangeToNormal, demoMatching }: LessonMatching,
): 'decision' | 'result' | undefined {
  if (state === 'matching_tutee') return 'decision';
  const isTrialAgain = lessonType === 'demo_class' && isChangeToNormal;
  return state === 'matching_complete' && !isTrialAgain ? 'result' : undefined;
}
