/*
 * Turns a press on a payment card into a page to open, chosen by who is looking and by how far the
 * payment has come. The hook closes over one offer and the member on the other side, and nothing
 * is fetched or stored here. A payer who opens a request goes on to `pay`, which picks the page by
 * the state of that request, while a tutor is shown the request or the lesson it belongs to.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { ChatMember } from '@/records/chat';
import type { EscrowTransaction } from '@/records/escrow';
import type { LessonOffer } from '@/records/offer';

/** Where the buttons of the payment cards lead. */
export function usePaymentCardActions(offer: LessonOffer | undefined, target?: ChatMember) {
  const navigation = useAppNavigation();
  // The role read here is that of the other side: whoever faces a tutor is the one who pays.
  const isPayer = target?.user?.userRole === 'tutor';

  /** By how far the payment has come. */
  function pay(request: EscrowTransaction) {
    const { id: transactionId, class_, state } = request;
    if (state === 'in_progress') {
      // The page gets the transaction alone, so the offer travels inside it; the room's offer
      // fills in only where the request has none.
      const transaction = { ...request, offer: request.offer ?? offer };
      return navigation.navigate('EscrowVirtualAccountPaymentInfoPage', { transaction });
    }
    if (state === 'check_payment') {
      const params = { offerId: offer?.id, transaction: request };
      return navigation.navigate('EscrowCheckPaymentByParentPage', params);
    }
    // Every other state ends here. A request 7 for class 12 goes as `{ classId: 12, transactionId:
    // 7 }`; without a class only the offer is named and the transaction id is left out.
    navigation.navigate(
      'EscrowRequestPaymentPage',
      class_?.id ? { classId: class_.id, transactionId } : { offerId: offer?.id },
    );
  }

  return {
    explain: () => navigation.navigate('EscrowPaymentDetailPage', { buttonVisible: false }),

    openRequest(
      request: EscrowTransaction | undefined,
      type: string,
      sent: EscrowTransaction | undefined,
    ) {
      // A card that was already answered carries no request, and its press does nothing.
      if (!request) return;
      if (isPayer) return pay(request);
      // Matches the first request for a make-up session and the repeated one, whose type only adds
      // `_again`. The class comes from `sent`, not from `request`; without it there is no lesson
      // to show.
      if (type.includes('make_up_session')) {
        const classId = sent?.class_?.id;
        if (classId === undefined) return;
        return navigation.navigate('EscrowMyLessonDetailPage', { initialTabIndex: 1, classId });
      }
      // A class takes precedence over the offer: once the request has a class id, `offerId` is
      // left undefined.
      navigation.navigate('EscrowPaymentRequestInfoPage', {
        offerId: request.class_?.id ? undefined : offer?.id,
        classId: request.class_?.id,
        transactionId: request.id,
      });
    },

    requestAgain: () =>
      navigation.navigate('MyLessonListPage', {
        landing: { mainTab: 'escrow', subTab: 'wait_payment', targetUserId: target?.userId },
      }),

    changeToDirectPayment() {},

    claimPayback: () =>
      navigation.navigate('EscrowPaybackBenefitPage', {
        offerId: offer?.id,
        matching: offer?.matching,
      }),
  };
}
