/*
 * Puts together the tutor's room: menu, progress bar, conversation and the questions that may lie
 * over them. The offer's `showProgressPopup` governs the progress question, and `consent` and
 * `rule` decide what a tap on the input asks first. The prop `open` says why the room was entered:
 * 'progress' raises the question at once, 'matching' continues the deal as soon as the offer has a
 * matching.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';

import type { ProgressAnswer } from '@/records/matching';
import { offers } from '@/state/records';
import { Style } from '@/theme';
import { useSafetyNumber } from '@/ui/hooks/useSafetyNumber';

import { ChattingView } from '../../Room/ChattingView';
import { RoomMenu } from '../../Room/RoomMenu';
import type { RoomBodyProps } from '../../Room/types';
import { SafetyNumberModal } from '../Panels/SafetyNumberModal';
import { SafePaymentBackground } from '../SafePaymentBackground';
import { useRoomReviews } from '../useRoomReviews';
import { EscrowAgreeChatModal } from './EscrowAgreeChatModal';
import { LessonProgressCheckModal } from './LessonProgressCheckModal';
import { TutorProgress } from './TutorProgress';
import { useChatRule } from './useChatRule';
import { useEscrowChatRoomWithLessonRequestViewController } from './useEscrowChatRoomWithLessonRequestViewController';
import { useSafePaymentConsent } from './useSafePaymentConsent';
import { useTutorDealSteps } from './useTutorDealSteps';

/** A tutor talks to a student or parent about their request. */
export function ChatRoomWithLessonRequestView({
  open,
  isLoaded,
  header,
  showToast,
  ...exits
}: RoomBodyProps) {
  const { offer, side, isTargetGone, openStep } =
    useEscrowChatRoomWithLessonRequestViewController();
  const steps = useTutorDealSteps();
  // Nobody waits for an answer who has left, and a list may not know of one that was given.
  const mayAsk = isLoaded && !isTargetGone;
  const consent = useSafePaymentConsent(offer, side, { mayAsk, showToast });
  const rule = useChatRule();
  const reviews = useRoomReviews();
  useSafetyNumber();
  const isSafe = side.isEscrowPaymentOffer;

  // One flag rules three things below: it disables the menu, adds room under the messages and
  // shows the question.
  const isAskedForProgress = !!offer?.showProgressPopup;

  // A notice asks, too, whatever the server tells of the room until the tutor answers.
  const [hasAnswered, setAnswered] = useState(false);
  // Turns undefined once the tutor has answered, which ends the effect below for this offer.
  const asked = open === 'progress' && !hasAnswered ? offer?.id : undefined;
  // What `showAhead` returns becomes the cleanup of the effect, run when `asked` changes or the
  // room closes.
  useEffect(() => offers.showAhead(asked, { showProgressPopup: true }), [asked]);

  // What a call to action has opened the room for: once, as soon as it is known.
  const served = useRef<typeof open>(undefined);
  const serve = useEffectEvent(() => {
    // Returning before the mark is set keeps the request alive: with 'matching' and an offer still
    // loading nothing is marked, and the next change of `offer` tries again.
    if (open === served.current || (open === 'matching' && !offer?.matching)) return;
    // Marked under safe payment too, where no page opens. An `open` that goes back to undefined is
    // marked as well, so the same request can be served anew later.
    served.current = open;
    if (open === 'matching' && !isSafe) steps.ContinueMatching();
  });
  // `serve` is an effect event and reads the current `steps` and `isSafe`, so neither has to be a
  // dependency that would run it again.
  useEffect(() => serve(), [open, offer]);

  const answer = (answerCode: ProgressAnswer) => {
    // Written to the record before `setAnswered` withdraws the flag shown ahead, so that the
    // question outlasts the change; `useProgressAnswer` lowers it once the answer is accepted.
    offers.change(offer?.id, { showProgressPopup: true });
    setAnswered(true);
    // Only 'progress_ing' is sent from here. A refusal goes through `denyDeal`, and any other
    // answer opens a page first: the payment request under safe payment, otherwise the matching
    // form, which takes the answer code along.
    if (answerCode === 'progress_willnot') steps.denyDeal(isSafe);
    else if (answerCode === 'progress_ing') steps.AnswerProgress(answerCode);
    else if (isSafe) openStep({ to: 'request' });
    else steps.OpenMatchingForm({ initialStep: 0, answerCode });
  };

  // Consent to safe payment comes before the rules of the room. With both given there is no
  // handler and the tutor simply types.
  const onFocusTextInput = consent.isMissing ? consent.ask : rule.hasAgreed ? undefined : rule.ask;
  return (
    <>
      <RoomMenu
        {...exits}
        {...reviews}
        moduleType="lesson"
        disabled={isAskedForProgress || consent.isAsking}
        showToast={showToast}
        handleShowToast={showToast}
      />
      <TutorProgress consent={consent} steps={steps} />
      <ChattingView
        moduleType="lesson"
        header={header}
        hideInput={isTargetGone}
        disabled={consent.isRefused}
        placeholder={consent.isRefused ? '안심결제에 동의하고 상담 시작하기' : undefined}
        chatListBgView={isSafe && <SafePaymentBackground />}
        modal={(panel) => <SafetyNumberModal {...panel} />}
        onFocusTextInput={onFocusTextInput}
        // Moved aside, the question still covers so much.
        footer={isAskedForProgress && <View style={styles.beneathQuestion} />}
      />
      {isAskedForProgress && (
        <LessonProgressCheckModal paymentMethod={offer.paymentMethod} onClose={answer} />
      )}
      {consent.isAsking && (
        <EscrowAgreeChatModal
          calls={consent.calls}
          onceNotAgree={consent.isRefused}
          onConfirm={(alwaysAgree) => void consent.onAgreeEscrowOffer(alwaysAgree)}
          onCancel={consent.onDisagreeEscrowOffer}
        />
      )}
    </>
  );
}

const styles = { beneathQuestion: Style({ h: 24 }) };
