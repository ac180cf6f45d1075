import type { LessonMatching } from '@/records/matching';
import { type MatchingEvent, matchingStateAfter } from '@/rules/matching';
import type { Id } from '@/utils/ids';
import { sameId } from '@/utils/ids';

import { LessonMatchingHistoryListState } from '../atoms/lessons';
import { matchings, offers } from '../records';
import { store } from '../store';

/** What happened to a deal. To be told once the server has accepted it. */
export function matchingChanged(offerId: Id, event: MatchingEvent, matching: LessonMatching) {
  matchings.put(matching);
  offers.change(offerId, {
    matching,
    matchingState: matchingStateAfter(event, matching),
    ...(event === 'savedByTutor' && { showProgressPopup: false }),
  });
  // A list that was never loaded stays so.
  store.set(LessonMatchingHistoryListState, (rows) => {
    if (!rows || rows.some(({ key }) => sameId(key, matching.key))) return rows;
    const offer = offers.get(offerId);
    return [{ ...matching, offerId, offer, request: offer?.request }, ...rows];
  });
}
