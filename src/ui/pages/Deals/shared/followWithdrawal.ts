import type { ServiceResult } from '@/services/serverApi';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { LoginUserIDState } from '@/state/atoms/session';
import { dealDecisionWithdrawn } from '@/state/changes/offers';
import { offers } from '@/state/records';
import { store } from '@/state/store';
import { type Id, sameId } from '@/utils/ids';
import { Utility } from '@/utils/Utility';

/**
 * After the server has refused to tell of a deal: the student or parent may have taken it back. The
 * chat room and the lists then show what is left.
 */
export async function followWithdrawal(
  { isUnanswered }: ServiceResult,
  offerId: Id | undefined,
  matchingKey: Id | undefined,
) {
  if (isUnanswered || offerId === undefined || matchingKey === undefined) return;
  const userId = store.get(LoginUserIDState);
  const { isSuccess, matching } = await LessonOfferApiService.GetMatching({ userId, offerId });
  if (!isSuccess || sameId(matching?.key, matchingKey)) return;
  dealDecisionWithdrawn(offerId, matchingKey, matching ?? {});
  const { matchingState } = matching?.offer ?? {};
  if (matchingState) offers.change(offerId, { matchingState });
  Utility.NormalToast('상대방이 과외 결정을 취소했어요.');
}
