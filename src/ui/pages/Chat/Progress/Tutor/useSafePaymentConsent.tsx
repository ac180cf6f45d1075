/*
 * Decides when the tutor is asked about safe payment and carries out the answer. Agreeing and
 * refusing both pass through `answer`, which writes `isEscrowAgreed` to the offer's record and
 * reports whether the server took it. The reopened flag and the call counter live in this hook
 * alone, while the answer itself comes back through the `TutorSide` given in. A first refusal has
 * to be confirmed in a dialog; an agreement goes out at once.
 */
import { useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonOffer } from '@/records/offer';
import { EscrowLessonOfferApiService } from '@/services/EscrowLessonOfferApiService';
import { useTutorEscrowPaymentAgree } from '@/state/hooks/useTutorEscrowPaymentAgree';
import { offers, saveRecord } from '@/state/records';
import { saveSafePaymentConsent } from '@/state/session/consents';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import { Box } from '@/ui/components/layout/Box';
import { DotText } from '@/ui/components/text/DotText';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';

import type { TutorSide } from '../safePaymentRoom';

const consequences = [
  '학부모님께 자동으로 양해의 메시지가 전달되며, 선생님에게는 어떠한 불이익도 발생하지 않아요.',
  '내가 상담 요청을 거절한 학부모님이 다른 모집공고가 있다면, 먼저 과외를 제안하시거나 과외 상담 요청을 받으실 수도 있어요.',
  '거절한 후에 거절을 취소하고 다시 안심결제 상담을 진행하실 수 있어요.',
];

/** The tutor's answer to the parent's wish for safe payment, and when it is asked for. */
export function useSafePaymentConsent(
  offer: LessonOffer | undefined,
  { isNotDecideEscrowAgreed: isUnanswered, isOfferEscrowPaymentNotAgreed: isRefused }: TutorSide,
  { mayAsk, showToast }: { mayAsk: boolean; showToast: ShowToast },
) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const { agreeEscrowPayment } = useTutorEscrowPaymentAgree(user?.id, offer?.tutorId);
  const [isReopened, setReopened] = useState(false);
  // Grows with each `ask`, even when the question is open already, so a repeated request still
  // changes the state and renders again.
  const [calls, setCalls] = useState(0);
  const isMissing = isUnanswered || isRefused;

  /** Shows at once, and goes again when the server refuses. */
  async function answer(isEscrowAgreed: boolean) {
    // Closed before the reply is awaited. If the server then refuses an agreement, a tutor who had
    // refused before must call `ask` again to see the question.
    setReopened(false);
    // Without an offer or user nothing is sent and no refusal is shown; callers just get false.
    if (!offer || !user) return false;
    const ids = { offerId: offer.id, userId: user.id };
    const reply = await saveRecord(offers, offer.id, {
      changes: { isEscrowAgreed },
      send: () =>
        isEscrowAgreed
          ? EscrowLessonOfferApiService.agreeLessonOffer(ids)
          : EscrowLessonOfferApiService.disagreeLessonOffer(ids),
    });
    if (!reply.isSuccess) sayRefusal(reply);
    return reply.isSuccess;
  }

  // For a tutor who has refused, `isUnanswered` is false, so `isAsking` stays false until `ask`
  // sets `isReopened` and `isMissing` decides instead.
  return {
    /** An open question shows by itself; a tutor who has refused may ask for it again. */
    isAsking: isReopened ? isMissing : isUnanswered && mayAsk,
    isMissing,
    isRefused,
    calls,
    ask() {
      setReopened(true);
      setCalls((count) => count + 1);
    },

    async onAgreeEscrowOffer(alwaysAgree: boolean) {
      if (!(await answer(true))) return;
      showToast('이 공고의 안심결제 요청에 동의하고 상담을 시작합니다.');
      // Reached only after this offer's own agreement has succeeded, and not awaited.
      if (alwaysAgree) void agreeEscrowPayment(saveSafePaymentConsent);
    },

    /** Who has refused before only closes the question. */
    onDisagreeEscrowOffer() {
      if (isRefused) return setReopened(false);
      ShowAlertDialog(navigation, {
        title: '학부모님의 안심결제 상담 요청을 거절할까요?',
        body: (
          <Box style={box}>
            {consequences.map((text) => (
              <DotText key={text}>{text}</DotText>
            ))}
          </Box>
        ),
        buttonTitle: '거절하기',
        onButtonPress: () => void answer(false),
      });
    },
  };
}

const box = Style({ mt: 16 });
