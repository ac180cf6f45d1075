/*
 * Leads through the pages that turn a trial into regular lessons. The form answers through
 * onComplete, which first tells the caller and then may put the decision page in the form's place.
 * That page answers through follow, which can open it again with follow as its callback, until the
 * result page or a step back ends the chain.
 */
import { type AppNavigation, rootNavigation } from '@/platform/navigation';
import type { LessonMatching, MatchingState } from '@/records/matching';
import { pageAfterDecision } from '@/rules/deal';
import { offers } from '@/state/records';

import type { RegisteredDealParams } from '../params';

interface Conversion extends Pick<RegisteredDealParams, 'offer' | 'onChange'> {
  deal: LessonMatching;
}

/** The lessons that follow a trial: registering them, and seeing what was registered. */
export function useConversion({ offer, deal, onChange }: Conversion, navigation: AppNavigation) {
  /** The pages lie above this one, which may be gone by then. */
  function follow(matching: LessonMatching, state: MatchingState) {
    // Lessons with a demoMatching came out of a trial; their key then goes along as
    // changedNormalKey, otherwise none does.
    const isChangeToNormal = !!matching.demoMatching;
    const params = { offer: { ...offer, matching } };
    switch (pageAfterDecision(state, matching)) {
      case 'decision':
        return rootNavigation.navigate('CompleteWriteRewardPage', {
          ...params,
          isChangeToNormal,
          changedNormalKey: isChangeToNormal ? matching.key : undefined,
          onChange: follow,
        });
      // The chain ends here: this page gets the caller's onChange instead of follow.
      case 'result':
        return rootNavigation.navigate('CompleteLessonMatchingByTuteePage', {
          ...params,
          onChange,
        });
      default:
        navigation.goBack();
    }
  }

  return {
    openForm() {
      navigation.navigate('AddLessonMatchingByTuteeParentPage', {
        offer,
        matching: { ...deal, rewardLessonFee: deal.rewardLessonFee ?? 0 },
        isChangeToNormal: true,
        onComplete(matching, state) {
          // The shared record comes first; without one, the offer is put together from what the
          // form reported.
          onChange?.(offers.get(offer.id) ?? { ...offer, matching, matchingState: state });
          // In any other state the caller has been told, and no further page is opened.
          if (state !== 'matching_tutee') return;
          navigation.replace('CompleteWriteRewardPage', {
            offer,
            isChangeToNormal: true,
            changedNormalKey: matching.key,
            onChange: follow,
          });
        },
      });
    },

    openDecision() {
      navigation.navigate('CompleteWriteRewardPage', {
        offer,
        changedNormalKey: deal.changedNormalKey,
        onChange: follow,
      });
    },
  };
}
