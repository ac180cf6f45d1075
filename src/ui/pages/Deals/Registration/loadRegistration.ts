/*
 * Fetches the deal that a registration opens with, in one request or two.
 */
import { dealKeyOf } from '@/rules/deal';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { LoginUserIDState } from '@/state/atoms/session';
import { store } from '@/state/store';

import type { TutorRegistrationParams } from '../params';

type Wanted = Pick<TutorRegistrationParams, 'offer' | 'matching' | 'isChangeToNormal'>;

/** The deal as the server has it: of a trial that has gone on, the lessons after it. */
export async function loadRegistration(
  { offer, matching, isChangeToNormal }: Wanted,
  signal?: AbortSignal,
) {
  const userId = store.get(LoginUserIDState);
  const load = (wanted: object) =>
    LessonOfferApiService.GetMatching({ userId, ...wanted }, false, signal);
  const matchingKey = dealKeyOf({ offer, matching }, isChangeToNormal && 'afterTrial');
  // Without a key the offer's id has to do.
  const reply = await load(matchingKey === undefined ? { offerId: offer.id } : { matchingKey });
  const { completedAt, changedNormalKey } = reply.matching ?? {};
  // Both facts are needed. A completed trial whose changedNormalKey is 2 leads to a second
  // request, for deal 2; one that is not completed is returned itself.
  return completedAt && changedNormalKey ? load({ matchingKey: changedNormalKey }) : reply;
}
