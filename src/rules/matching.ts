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

/** A trial that goes on, or has gone on, as regular lessons. */
export const isConvertingTrial = ({ matching, matchingState }: LessonOffer): boolean =>
  matchingState === 'matching_complete'
    ? matching?.lessonType === 'demo_class'
    : !!matching?.demoMatching;
