import { type AppNavigation, rootNavigation } from '@/platform/navigation';
import type { LessonMatching, MatchingState } from '@/records/matching';
import { pageAfterDecision } from '@/rules/matching';
import { offers } from '@/state/records';
import type { Id } from '@/utils/ids';

import type { RegisteredDealParams } from '../params';

interface Conversion extends Pick<RegisteredDealParams, 'offer' | 'onChange'> {
  userId?: Id;
  deal: LessonMatching;
}

/** The lessons that follow a trial: registering them, and seeing what was registered. */
export function useConversion(
  { userId, offer, deal, onChange }: Conversion,
  navigation: AppNavigation,
) {
  /** The pages lie above this one, which may be gone by then. */
  function follow(matching: LessonMatching, state: MatchingState) {
    if (userId === undefined) return;
    const isChangeToNormal = !!matching.demoMatching;
    const params = { userId, offer: { ...offer, matching } };
    switch (pageAfterDecision(state, matching)) {
      case 'decision':
        return rootNavigation.navigate('CompleteWriteRewardPage', {
          ...params,
          isChangeToNormal,
          changedNormalKey: isChangeToNormal ? matching.key : undefined,
          onChange: follow,
        });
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
      if (userId === undefined) return;
      navigation.navigate('AddLessonMatchingByTuteeParentPage', {
        userId,
        offer,
        matching: { ...deal, rewardLessonFee: deal.rewardLessonFee ?? 0 },
        isChangeToNormal: true,
        onComplete(matching, state) {
          onChange?.(offers.get(offer.id) ?? { ...offer, matching, matchingState: state });
          if (state !== 'matching_tutee') return;
          navigation.replace('CompleteWriteRewardPage', {
            userId,
            offer,
            isChangeToNormal: true,
            changedNormalKey: matching.key,
            onChange: follow,
          });
        },
      });
    },

    openDecision() {
      if (userId === undefined) return;
      navigation.navigate('CompleteWriteRewardPage', {
        userId,
        offer,
        changedNormalKey: deal.changedNormalKey,
        onChange: follow,
      });
    },
  };
}
