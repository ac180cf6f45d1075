/*
 * Joins what is known of the open room with the moves a parent can make under safe payment. It
 * extends the result of `useOpenRoom` with the parent's side of the offer and with functions that
 * lead to payment, decision, payback or lessons. Step functions elsewhere only describe a
 * destination, and `openStep` carries it out. The one action that changes something on the server
 * is the switch to direct payment, which also moves the member to another room.
 */
import { takeRows } from '@/contexts/LiveChat';
import { useAppNavigation } from '@/platform/navigation';
import type { EscrowClass, EscrowTransaction } from '@/records/escrow';
import type { LessonOffer } from '@/records/offer';
import { EscrowLessonOfferApiService } from '@/services/EscrowLessonOfferApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { rooms } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { openPayment } from '@/ui/pages/Payments';

import type { ParentStep } from '../safePaymentRoomSteps';
import { parentSideOf } from '../safePaymentRoom';
import { useOpenRoom } from '../useOpenRoom';

/** The open room under safe payment as the parent has it, and where its steps lead. */
export function useEscrowChatRoomWithTutorViewController() {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const open = useOpenRoom();
  const { room, offer, targetUser, openMyEscrowList, openClass } = open;
  const userId = user?.id;

  /** Leads to where the payment stands. */
  function handleNeedPaymentMessageButton(request: EscrowTransaction) {
    const asked = request.offer ?? offer;
    // The offer of the request goes before that of the room. The room id is added to a copy, so
    // the records stay untouched, and without an offer the field stays undefined.
    openPayment(navigation, { ...request, offer: asked && { ...asked, chatRoomId: room?.id } });
  }

  /** What the parent has decided, of the offer or of the lessons that follow a trial. */
  function openDecision(of: LessonOffer, class_?: EscrowClass) {
    // A class means that regular lessons follow a trial: the page then gets an offer narrowed to
    // that one class, with the matching of the class in place of the offer's own. Without a class
    // the offer goes as it is.
    navigation.navigate('CompleteWriteRewardEscrowPage', {
      isChangeToNormal: !!class_,
      offer: class_ ? { ...of, classes: [class_], matching: class_.matching ?? {} } : of,
    });
  }

  // The order after the answer matters: store the room, replace the page, then lay the sheet over
  // it.
  const { mutate: handleChangeReqeustToDirectPayment } = useSyncMutation(
    ['change_request_to_direct_payment', userId, offer?.id],
    async () => {
      if (userId === undefined || !offer) return;
      const answer = await EscrowLessonOfferApiService.changeRequestToDirectPayment({
        userId,
        offerId: offer.id,
      });
      // A success without a room is treated as a refusal too, since there would be nowhere to go.
      if (!answer.isSuccess || !answer.room) return sayRefusal(answer);
      // Stored before navigating, so that the new page finds its room in the records.
      rooms.put(takeRows([answer.room])[0]!);
      // Replaces the page, so that going back does not lead to the room under safe payment.
      navigation.replace('ChatRoomPage', { roomId: answer.room.id });
      // Only an explicit `false` stops here; an answer that leaves the field out still brings up
      // the sheet.
      if (answer.isNewRoom === false) return;
      navigation.push('ChangePaymentMethodRequestBottomSheetModal', {
        tutorName: targetUser?.nickname,
      });
    },
  );

  return {
    ...open,
    side: parentSideOf(offer),
    handleNeedPaymentMessageButton,
    handleChangeReqeustToDirectPayment,

    openAddEscrowClassForm() {
      if (!offer) return;
      navigation.navigate('AddEscrowMatchingByParentPage', {
        offer,
        matching: offer.matching,
        isChangeToNormal: false,
        fromChat: true,
        // Fresh values win over the old ones: a fee of 30 with a new fee of 40 gives 40, and
        // fields the form does not return stay.
        onComplete: (matching) =>
          openDecision({ ...offer, matching: { ...offer.matching, ...matching } }),
      });
    },

    openPayBackPage: () =>
      navigation.navigate('EscrowPaybackBenefitPage', {
        offerId: offer?.id,
        matching: offer?.matching,
      }),

    openStep(step: ParentStep) {
      // A missing step matches no case, so the press does nothing.
      switch (step?.to) {
        case 'lessons':
          return openMyEscrowList(step.subTab, step.isWithThisMember);
        case 'class':
          return openClass(step.class_);
        case 'pay':
          return handleNeedPaymentMessageButton(step.transaction);
        case 'decision':
          // A decision needs an offer to show; without one nothing opens.
          return offer && openDecision(offer, step.class_);
      }
    },
  };
}
