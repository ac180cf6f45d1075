/*
 * Puts together the room in which a student or parent talks to a tutor: menu, progress bar, guide
 * and messages. `parentAreaOf` decides which bar stands above the messages, the one for safe
 * payment or the one for direct payment. The offer and its safe payment side come from one hook,
 * the steps of a direct deal from another. Apart from drawing, the view answers a notice that
 * opened the room for the deal, by opening the form a single time.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { isConvertingTrial } from '@/rules/deal';

import { parentAreaOf } from '../roomProgress';
import { parentGuideOf } from '../safePaymentRoom';
import { ChattingView } from '../../Room/ChattingView';
import { RoomMenu } from '../../Room/RoomMenu';
import type { RoomBodyProps } from '../../Room/types';
import { SafePaymentGuide } from '../MatchingGuide';
import { StdRuleAgreeModal } from '../Panels/StdRuleAgreeModal';
import { SafePaymentBackground } from '../SafePaymentBackground';
import { useRoomReviews } from '../useRoomReviews';
import { LessonOfferProgressWithTutorButton } from './LessonOfferProgressWithTutorButton';
import { LessonOfferProgressWithTutorEscrowButton } from './LessonOfferProgressWithTutorEscrowButton';
import { useEscrowChatRoomWithTutorViewController } from './useEscrowChatRoomWithTutorViewController';
import { useParentDealSteps } from './useParentDealSteps';

/** A student or parent talks to a tutor. */
export function ChatRoomWithLessonTutorView({ open, header, showToast, ...exits }: RoomBodyProps) {
  const { offer, side, isTargetGone } = useEscrowChatRoomWithTutorViewController();
  const steps = useParentDealSteps();
  const reviews = useRoomReviews();
  // Any other value than the two tested below leaves the room without a progress bar.
  const area = parentAreaOf(offer, isTargetGone);

  // A notice has opened the room for the deal: the form opens once, as soon as the deal is known.
  const served = useRef<typeof open>(undefined);
  // An effect event sees the latest `steps` and `side` without making them dependencies, so their
  // changes do not run the effect again.
  const serve = useEffectEvent(() => {
    // The offer may come later than `open`; until then nothing is marked, and the effect tries
    // again when it arrives.
    if (!offer || open === served.current) return;
    // Marked before the checks below, so a request that opens no form is used up as well. If
    // `open` goes from 'matching' to undefined and back to 'matching', the form opens a second
    // time.
    served.current = open;
    if (open !== 'matching' || side.isEscrowPaymentOffer) return;
    // The fee agreed so far is carried over as the fee for the reward. Without a matching the
    // spread adds nothing and the fee is undefined.
    const rewardLessonFee = offer.matching?.lessonFee;
    steps.OpenMatching({ ...offer.matching, rewardLessonFee }, isConvertingTrial(offer));
  });
  useEffect(() => serve(), [open, offer]);

  return (
    <>
      <RoomMenu
        {...exits}
        {...reviews}
        moduleType="lesson"
        showToast={showToast}
        handleShowToast={showToast}
      />
      {area === 'safePayment' && (
        <>
          <LessonOfferProgressWithTutorEscrowButton />
          {!isTargetGone && <SafePaymentGuide status={parentGuideOf(side)} />}
        </>
      )}
      {area === 'direct' && offer && (
        <LessonOfferProgressWithTutorButton offer={offer} steps={steps} />
      )}
      <ChattingView
        moduleType="lesson"
        header={header}
        hideInput={side.isOfferEscrowPaymentNotAgreed || isTargetGone}
        chatListBgView={side.isEscrowPaymentOffer && <SafePaymentBackground />}
        modal={() => <StdRuleAgreeModal />}
      />
    </>
  );
}
