import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching, MatchingState } from '@/records/matching';
import type { LessonOffer } from '@/records/offer';
import { isConvertingTrial, pageAfterDecision } from '@/rules/matching';
import { offers } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';

import { useOpenRoom } from '../useOpenRoom';

/** The steps of a student or parent in a deal that is paid directly. */
export function useParentDealSteps() {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const { offer, targetUser } = useOpenRoom();
  const userId = user?.id;

  const openDecision = (of: LessonOffer) =>
    userId !== undefined &&
    navigation.navigate('CompleteWriteRewardPage', {
      userId,
      offer: of,
      isChangeToNormal: isConvertingTrial(of),
      onChange: goOn,
    });
  const openLessons = (of: LessonOffer) =>
    userId !== undefined &&
    navigation.navigate('CompleteLessonMatchingByTuteePage', {
      userId,
      offer: {
        ...of,
        tutor: targetUser && { ...of.tutor, id: of.tutor?.id ?? targetUser.id, user: targetUser },
        review: of.matching?.review,
      },
      isChangeToNormal: isConvertingTrial(of),
    });

  /** After something new was told, the page that shows it. */
  function goOn(matching: LessonMatching, matchingState: MatchingState) {
    const held = offers.get(offer?.id) ?? offer;
    if (!held) return;
    const page = pageAfterDecision(matchingState, matching);
    const told = { ...held, matching, matchingState };
    if (page === 'decision') openDecision(told);
    if (page === 'result') openLessons(told);
  }

  return {
    OpenMatching(matching?: LessonMatching, isChangeToNormal = false) {
      if (!offer || userId === undefined) return;
      navigation.navigate('AddLessonMatchingByTuteeParentPage', {
        userId,
        offer,
        matching: matching ?? offer.matching ?? {},
        isChangeToNormal,
        onComplete: goOn,
      });
    },
    openCompleteLessonMatching: () => offer && openLessons(offer),
    navigateCompleteWriteRewardPage: () => offer && openDecision(offer),
  };
}
