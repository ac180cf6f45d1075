/*
 * Returns a function that opens the page for the next step of a deal; dealStepOf names the step
 * when the button is pressed. The pages receive the offer and the deal as params, and some of them
 * a callback that carries the flow on: a learner's form leads to the result, and a tutor's
 * confirmation leads either to the registration steps or to a refusal.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import type { Member } from '@/records/member';
import type { LessonOffer } from '@/records/offer';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { dealDenied } from '@/state/changes/offers';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

import { getMatchingStep } from '../../shared/dealState';
import { dealStepOf } from './dealStep';

/** Opens the next step of a deal in the list. */
export function useDealSteps(deal: LessonMatching, counterpart: Partial<Member>) {
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser({ required: false });
  const userId = user?.id;
  const isChangeToNormal = !!deal.demoClassKey;

  // Without a user or an offer nothing is sent. The local records change only after the service
  // reports success, so a failed refusal leaves the deal as it was and tells the member through
  // sayRefusal.
  const { mutate: deny } = useSyncMutation(['AnswerProgress', userId, deal.offer?.id], async () => {
    const offerId = deal.offer?.id;
    if (!userId || !offerId) return;
    const answerCode = 'progress_willnot';
    const answer = await LessonOfferApiService.ProgressAnswer({ userId, offerId, answerCode });
    if (answer.isSuccess) dealDenied(offerId, deal.key);
    else sayRefusal(answer);
  });

  // These pages get the deal inside the offer. The second argument lets a caller put a fresher
  // deal there than the one this hook was rendered with.
  const openResult = (offer: LessonOffer, matching = deal) => {
    const params = { offer: { ...offer, matching } };
    if (isTutor) navigation.navigate('CompleteLessonMatchingByTutorPage', params);
    else navigation.navigate('CompleteLessonMatchingByTuteePage', params);
  };

  return () => {
    const { offer } = deal;
    // Each page below is given the offer, so a deal without one opens nothing.
    if (!offer) return;
    const goOn = () =>
      navigation.navigate('AddLessonMatchingByTutorPage', {
        offer,
        matching: deal,
        isChangeToNormal,
        initialStep: getMatchingStep(deal),
      });
    const openForm = (onComplete?: (matching: LessonMatching) => void) =>
      navigation.navigate('AddLessonMatchingByTuteeParentPage', {
        offer,
        matching: deal,
        isChangeToNormal,
        onComplete,
      });
    switch (dealStepOf(deal, isTutor)) {
      case 'result':
        return openResult(offer);
      case 'claim':
        // `deal` is still the one from before the form, so what the form returns is laid over it:
        // a returned rewardLessonFee of 400000 replaces the old value, and fields that it does not
        // mention stay.
        return openForm((matching) => openResult(offer, { ...deal, ...matching }));
      case 'register':
        return openForm();
      case 'decision':
        return navigation.navigate('CompleteWriteRewardPage', {
          offer: { ...offer, matching: deal },
          isChangeToNormal,
        });
      case 'confirm':
        // Opening this page answers nothing yet. Accepting goes on to the tutor's own steps, and
        // only cancelling sends the refusal.
        return navigation.navigate('ConfirmReceivedLessonMatchingPage', {
          user: counterpart,
          request: offer.request,
          offer,
          matching: deal,
          onComplete: goOn,
          onCancel: () => void deny(),
        });
      case 'continue':
        return goOn();
    }
  };
}
