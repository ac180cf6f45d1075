/*
 * Cancels the decision at the server and turns the answer into the deal that is left. That deal
 * gets the old account back, is recorded in the state and goes to the caller before the page
 * closes. useSaveOnce wraps the whole action, useSentOnce the request inside it.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching, MatchingState } from '@/records/matching';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { dealDecisionWithdrawn } from '@/state/changes/offers';
import { useSaveOnce } from '@/state/queries/useSaveOnce';
import { useSentOnce } from '@/state/queries/useSentOnce';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { type Id, sameId } from '@/utils/ids';

/**
 * Takes back what the student or parent has decided, and closes the page. Sent a second time it
 * would take back the lessons before.
 */
export function useWithdrawal(
  offerId: Id | undefined,
  deal: LessonMatching | undefined,
  onChange?: (left: LessonMatching, state: MatchingState) => void,
) {
  const navigation = useAppNavigation();
  const withdraw = useSentOnce<Id, LessonMatching>({
    async send(id, left) {
      // A deal already left over means that the decision is gone, so it is returned as a success
      // without another CancelMatching.
      if (left) return { isSuccess: true, stored: left };
      const { matching: stored, ...answer } = await LessonOfferApiService.CancelMatching({
        offerId: id,
      });
      return { ...answer, stored };
    },
    // Gives undefined when the server could not tell, null when the decision still stands, and
    // otherwise the deal that is left. If the page shows key 5, an answer with key 5 and a fee of
    // 400000 still stands, while key 4 or a missing fee means it was taken back.
    async find(id) {
      const { isSuccess, matching } = await LessonOfferApiService.GetMatching({ offerId: id });
      if (!isSuccess) return undefined;
      const isStanding = sameId(matching?.key, deal?.key) && !!matching?.rewardLessonFee;
      return isStanding ? null : { ...matching, isChangeToNormal: !!deal?.demoClassKey };
    },
    onFailed: sayRefusal,
  });
  return useSaveOnce('CancelMatching', async () => {
    const matching = offerId && deal && (await withdraw(offerId));
    if (!matching) return false;
    const { rewardBankName, rewardBankAccountHolder, rewardBankAccountNumber } = deal;
    // Who decides anew does not have to look for the account again.
    const left = {
      ...matching,
      rewardBankName,
      rewardBankAccountHolder,
      rewardBankAccountNumber,
    };
    // Needs the key of the withdrawn deal besides the one left, because the two can differ.
    const state = dealDecisionWithdrawn(offerId, deal.key, left);
    onChange?.(left, state);
    navigation.goBack();
    return true;
  });
}
