/*
 * Leads the parent's side of a directly paid deal from page to page, starting from the offer of
 * the open room. The matching form and the decision page both get `goOn` as callback, and it picks
 * the next page from the state they report. The chain ends once `pageAfterDecision` names neither
 * the decision nor the result.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching, MatchingState } from '@/records/matching';
import type { LessonOffer } from '@/records/offer';
import { isConvertingTrial, pageAfterDecision } from '@/rules/deal';
import { offers } from '@/state/records';

import { useOpenRoom } from '../useOpenRoom';

/** The steps of a student or parent in a deal that is paid directly. */
export function useParentDealSteps() {
  const navigation = useAppNavigation();
  const { offer, targetUser } = useOpenRoom();

  const openDecision = (of: LessonOffer) =>
    navigation.navigate('CompleteWriteRewardPage', {
      offer: of,
      isChangeToNormal: isConvertingTrial(of),
      onChange: goOn,
    });
  // The tutor keeps the id the offer has and takes that of `targetUser` only where it has none;
  // without a `targetUser` the page gets no tutor.
  const openLessons = (of: LessonOffer) =>
    navigation.navigate('CompleteLessonMatchingByTuteePage', {
      offer: {
        ...of,
        tutor: targetUser && { ...of.tutor, id: of.tutor?.id ?? targetUser.id, user: targetUser },
        review: of.matching?.review,
      },
      isChangeToNormal: isConvertingTrial(of),
    });

  /** After something new was told, the page that shows it. */
  function goOn(matching: LessonMatching, matchingState: MatchingState) {
    // The callback runs after the parent has worked on another page, so the stored record goes
    // before the offer captured at render.
    const held = offers.get(offer?.id) ?? offer;
    if (!held) return;
    const page = pageAfterDecision(matchingState, matching);
    const told = { ...held, matching, matchingState };
    if (page === 'decision') openDecision(told);
    if (page === 'result') openLessons(told);
  }

  return {
    OpenMatching(matching?: LessonMatching, isChangeToNormal = false) {
      if (!offer) return;
      navigation.navigate('AddLessonMatchingByTuteeParentPage', {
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
