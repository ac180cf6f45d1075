import type { LessonMatching, MatchingState } from '@/records/matching';
import { type MatchingEvent, matchingStateAfter } from '@/rules/matching';
import type { Id } from '@/utils/ids';
import { sameId } from '@/utils/ids';

import { LessonMatchingHistoryListState } from '../atoms/lessons';
import { matchings, offers } from '../records';
import { store } from '../store';
import { dropCallsOf } from './calls';

function dealChanged(offerId: Id, event: MatchingEvent, matching: LessonMatching): MatchingState {
  const matchingState = matchingStateAfter(event, matching);
  if (matching.key) matchings.put(matching);
  offers.change(offerId, {
    matching,
    matchingState,
    ...(event === 'savedByTutor' && { showProgressPopup: false }),
  });
  return matchingState;
}

const toRow = (offerId: Id, matching: LessonMatching): LessonMatching => {
  const offer = offers.get(offerId);
  return { ...matching, offerId, offer, request: offer?.request };
};

/** What happened to a deal. To be told once the server has accepted it. */
export function matchingChanged(offerId: Id, event: MatchingEvent, matching: LessonMatching) {
  dealChanged(offerId, event, matching);
  // A list that was never loaded stays so.
  store.set(LessonMatchingHistoryListState, (rows) => {
    if (!rows || rows.some(({ key }) => sameId(key, matching.key))) return rows;
    return [toRow(offerId, matching), ...rows];
  });
}

/** The student or parent has told of a deal, or of what follows a trial. */
export function decisionSaved(offerId: Id, matching: LessonMatching): MatchingState {
  const { key, demoClassKey } = matching;
  const state = dealChanged(offerId, 'savedByParent', matching);
  matchings.change(demoClassKey, { changedNormalKey: key });
  store.set(LessonMatchingHistoryListState, (rows = []) => [
    toRow(offerId, matching),
    ...rows.filter((row) => !sameId(row.key, key)),
  ]);
  dropCallsOf(offerId, 'lesson_matching_tutor_to_normal_from_demo', 'lesson_matching_tutor_first');
  return state;
}

/** The student or parent has taken back what `key` told; `left` is what remains of the deal. */
export function decisionWithdrawn(
  offerId: Id,
  key: Id | undefined,
  left: LessonMatching,
): MatchingState {
  const state = dealChanged(offerId, 'canceledByParent', left);
  store.set(LessonMatchingHistoryListState, (rows) => rows?.filter((row) => !sameId(row.key, key)));
  return state;
}
