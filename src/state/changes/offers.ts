import type { LessonMatching, MatchingState } from '@/records/matching';
import { type MatchingEvent, matchingStateAfter } from '@/rules/deal';
import type { Id } from '@/utils/ids';
import { sameId } from '@/utils/ids';

import { LessonMatchingHistoryListState } from '../atoms/lessons';
import { matchings, offers } from '../records';
import { store } from '../store';
import { dropCallsOf } from './calls';

function dealChanged(offerId: Id, event: MatchingEvent, told: LessonMatching): MatchingState {
  // An offer tells of its deal, and that does not tell of the offer again.
  const { offer, request, ...matching } = told;
  const matchingState = matchingStateAfter(event, matching);
  if (matching.key) matchings.put(matching);
  matchings.change(matching.demoClassKey, { changedNormalKey: matching.key });
  // Once other lessons follow a trial, the offer tells of them.
  const isLatest = !matching.changedNormalKey;
  offers.change(offerId, {
    ...(isLatest && { matching, matchingState }),
    ...((event === 'savedByTutor' || event === 'deposited') && { showProgressPopup: false }),
  });
  return matchingState;
}

const toRow = (offerId: Id, matching: LessonMatching): LessonMatching => {
  const offer = offers.get(offerId);
  return { ...matching, offerId, offer, request: offer?.request };
};

/** The tutor has registered a step of a deal, or the usage fee has arrived. */
export function registrationChanged(
  offerId: Id,
  event: 'savedByTutor' | 'deposited',
  matching: LessonMatching,
) {
  dealChanged(offerId, event, matching);
  dropCallsOf(offerId, 'lesson_matching_parent_to_normal_from_demo', 'lesson_matching_tutee_first');
  // Once both sides have told, nothing but the finished deal stands for the two.
  const isAgreed = !!matching.completedAt && !!matching.rewardLessonFee;
  // A list that was never loaded stays so.
  store.set(LessonMatchingHistoryListState, (rows) => {
    if (!rows) return rows;
    if (!isAgreed && rows.some(({ key }) => sameId(key, matching.key))) return rows;
    const others = rows.filter((row) => !isAgreed || !sameId(row.offerId, offerId));
    return [toRow(offerId, matching), ...others];
  });
}

/** The student or parent has told of a deal, or of what follows a trial. */
export function dealDecisionSaved(offerId: Id, matching: LessonMatching): MatchingState {
  const { key } = matching;
  const state = dealChanged(offerId, 'savedByParent', matching);
  store.set(LessonMatchingHistoryListState, (rows = []) => [
    toRow(offerId, matching),
    ...rows.filter((row) => !sameId(row.key, key)),
  ]);
  dropCallsOf(offerId, 'lesson_matching_tutor_to_normal_from_demo', 'lesson_matching_tutor_first');
  return state;
}

/** The student or parent has taken back what `key` told; `left` is what remains of the deal. */
export function dealDecisionWithdrawn(
  offerId: Id,
  key: Id | undefined,
  left: LessonMatching,
): MatchingState {
  const state = dealChanged(offerId, 'canceledByParent', left);
  store.set(LessonMatchingHistoryListState, (rows) => rows?.filter((row) => !sameId(row.key, key)));
  return state;
}

/** The tutor says that there is no deal such as the other side has told. */
export function dealDenied(offerId: Id, key: Id | undefined) {
  offers.change(offerId, { showProgressPopup: false });
  store.set(LessonMatchingHistoryListState, (rows) => rows?.filter((row) => !sameId(row.key, key)));
}
