/*
 * Adds the tutor's view to what `useOpenRoom` gives: `side` sums up the deal for the bar, and
 * `openStep` turns a step computed elsewhere into a page. Steps about lessons and classes use the
 * shared openers; the two about payment requests have openers here.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { EscrowTransaction } from '@/records/escrow';
import { useLoginUser } from '@/state/session/useLoginUser';

import { tutorSideOf } from '../safePaymentRoom';
import type { TutorStep } from '../safePaymentRoomSteps';
import { useOpenRoom } from '../useOpenRoom';
import { useProgressAnswer } from './useProgressAnswer';

/** The open room under safe payment as the tutor has it, and where its steps lead. */
export function useEscrowChatRoomWithLessonRequestViewController() {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const open = useOpenRoom();
  const { offer, openMyEscrowList, openClass } = open;
  const answerProgress = useProgressAnswer(offer);

  // A step without a class is the first request for this offer; one with a class asks for payment
  // for going on from it to regular lessons.
  function openEscrowPaymentInfo(step: Extract<TutorStep, { to: 'request' }>) {
    if (!offer) return;
    const { id, nextPlan, subjects } = step.class_ ?? {};
    // Read when the page opens, so that its completion knows whether the progress question was
    // still unanswered.
    const owesAnswer = offer.showProgressPopup;
    navigation.navigate('EscrowPaymentInfoPage', {
      isInitialPaymentRequest: !step.class_,
      isChangeToNormal: !!step.class_,
      class_: { offer, id, matching: offer.matching, nextPlan, subjects },
      // Only a completed input counts as 'progress_will'; a tutor who leaves the page early still
      // owes the answer.
      onCompleteInput: () => owesAnswer && answerProgress('progress_will'),
    });
  }

  // Names either the class or the offer, never both: with class id 7 the page gets `classId` 7 and
  // no `offerId`, without a class id it gets the offer's id.
  const openEscrowPaymentRequestInfo = ({ id, class_ }: EscrowTransaction) =>
    navigation.navigate('EscrowPaymentRequestInfoPage', {
      offerId: class_?.id === undefined ? offer?.id : undefined,
      classId: class_?.id,
      transactionId: id,
    });

  return {
    ...open,
    side: tutorSideOf(offer, user),
    openEscrowPaymentRequestInfo,

    openStep(step: TutorStep) {
      // An undefined step matches no case, so the press does nothing.
      switch (step?.to) {
        case 'lessons':
          return openMyEscrowList(step.subTab, step.isWithThisMember);
        case 'class':
          return openClass(step.class_);
        case 'request':
          return openEscrowPaymentInfo(step);
        case 'sentRequest':
          return openEscrowPaymentRequestInfo(step.transaction);
      }
    },
  };
}
