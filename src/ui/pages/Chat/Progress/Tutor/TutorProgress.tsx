/*
 * Chooses between the two progress bars by the area that `tutorAreaOf` finds for the offer, and
 * puts the fitting guide beneath. The direct bar works through `steps`, the safe payment bar
 * through `consent` and the room's own controller. Under safe payment the bar is also wrapped in a
 * reminder to request the money.
 */
import { tutorGuideOf } from '../safePaymentRoom';
import { tutorAreaOf, tutorGuideLook } from '../roomProgress';
import { DealGuide, SafePaymentGuide } from '../MatchingGuide';
import { LessonOfferProgressWithRequestButton } from './LessonOfferProgressWithRequestButton';
import { LessonOfferProgressWithRequestEscrowButton } from './LessonOfferProgressWithRequestEscrowButton';
import { PaymentReminder, useReminderLog } from './PaymentReminder';
import type { useSafePaymentConsent } from './useSafePaymentConsent';
import { useEscrowChatRoomWithLessonRequestViewController } from './useEscrowChatRoomWithLessonRequestViewController';
import type { useTutorDealSteps } from './useTutorDealSteps';

interface Props {
  consent: ReturnType<typeof useSafePaymentConsent>;
  steps: ReturnType<typeof useTutorDealSteps>;
}

/** Over the conversation: the tutor's next step, and a word about it. */
export function TutorProgress({ consent, steps }: Props) {
  const { room, offer, side, isTargetGone } = useEscrowChatRoomWithLessonRequestViewController();
  // Called before the early return below, since hooks must run in the same order on every render.
  const endReminder = useReminderLog(room?.id);
  const area = tutorAreaOf(offer, isTargetGone);
  // Without an offer there is no deal to show; an offer without an area gets no bar either.
  if (!offer || !area) return null;

  const { isAfterTrial, isOpenAtFirst } = tutorGuideLook(offer);
  // Each step of the deal opens or folds the guide anew.
  const stepKey = `${offer.matchingState} ${isAfterTrial}`;
  // Any area other than 'direct' falls through to the safe payment part.
  if (area === 'direct') {
    return (
      <>
        <LessonOfferProgressWithRequestButton
          offer={offer}
          steps={steps}
          disabled={!!offer.showProgressPopup}
        />
        <DealGuide key={stepKey} isOpenAtFirst={isOpenAtFirst} isAfterTrial={isAfterTrial} />
      </>
    );
  }
  // Feeds both the guide and the reminder, so the two follow the same status.
  const status = tutorGuideOf(side, isTargetGone);
  // The room's flag alone isn't enough. With consent missing, for instance, the button would first
  // ask for that, so a hint about requesting money would mislead. A press on the button ends the
  // reminder only while it shows, which keeps other presses from being logged.
  const isReminding =
    status === 'need_payment' && !side.isOver && !!room?.isShowEscrowToolTip && !consent.isMissing;
  return (
    <>
      <PaymentReminder isShown={isReminding} onClose={endReminder}>
        <LessonOfferProgressWithRequestEscrowButton
          askForConsent={consent.isMissing ? consent.ask : undefined}
          onRequestPress={() => isReminding && endReminder()}
        />
      </PaymentReminder>
      {!isTargetGone && (
        <SafePaymentGuide
          key={stepKey}
          status={status}
          isOpenAtFirst={isOpenAtFirst}
          isRefused={consent.isRefused}
        />
      )}
    </>
  );
}
