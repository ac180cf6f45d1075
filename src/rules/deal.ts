import type { LessonMatching, MatchingState } from '@/records/matching';
import type { LessonOffer } from '@/records/offer';
import type { Id } from '@/utils/ids';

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

interface Pressed {
  offer?: Pick<LessonOffer, 'matching'>;
  /** The deal that was pressed. */
  matching?: LessonMatching;
}

/**
 * Which deal a page is about. A trial and the lessons after it are two deals, and their offer tells
 * of the later one alone: what was pressed counts first, and `part` names the other of the two.
 */
export function dealKeyOf(
  { offer, matching }: Pressed,
  part?: 'trial' | 'afterTrial' | false,
): Id | undefined {
  const { key, demoClassKey, changedNormalKey } =
    (matching?.key === undefined ? offer?.matching : matching) ?? {};
  if (part === 'trial') return demoClassKey ?? key;
  return (part === 'afterTrial' && changedNormalKey) || key;
}

/** A trial that goes on, or has gone on, as regular lessons. */
export const isConvertingTrial = ({ matching, matchingState }: LessonOffer): boolean =>
  matchingState === 'matching_complete'
    ? matching?.lessonType === 'demo_class'
    : !!matching?.demoMatching;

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
