/*
 * Finds out whether the tutor has asked for payment and, if so, replaces the current page with the
 * one that answers it. The lookup runs on news in the chat room, on return to the page, and
 * whenever a caller runs the returned function.
 */
import { useRoomNews } from '@/contexts/LiveChat';
import { useAppNavigation } from '@/platform/navigation';
import type { LessonOffer } from '@/records/offer';
import { isWaitingForParent, type RequestIds } from '@/rules/payment';
import { reloadClass } from '@/state/hooks/useEscrowClass';
import { useOnReturn } from '@/state/queries/useOnReturn';
import { classes } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { readRequest } from '@/ui/pages/PaymentRequests';
import type { Id } from '@/utils/ids';

/** The request that the tutor has sent since the parent decided, if any. */
export async function findAskedPayment({
  userId,
  offerId,
  classId,
}: {
  userId: Id;
  offerId: Id;
  classId?: Id;
}): Promise<RequestIds | undefined> {
  // Without a class the request is read by its offer, and the offer id alone identifies it.
  if (classId === undefined) {
    const { transaction } = await readRequest({ userId, offerId });
    return transaction && isWaitingForParent(transaction) ? { offerId } : undefined;
  }
  // The record is read after the reload, as a request sent meanwhile would be missed in the older
  // one.
  await reloadClass(classId);
  const { paymentTransaction } = classes.get(classId)?.nextPlan ?? {};
  return paymentTransaction && isWaitingForParent(paymentTransaction)
    ? { classId, transactionId: paymentTransaction.id }
    : undefined;
}

/** Leads on from what a parent has decided once the tutor asks for money: that is to be answered. */
export function usePaymentAsked(offer: LessonOffer | undefined, classId: Id | undefined) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const follow = async () => {
    if (!user || offer?.id === undefined) return;
    const asked = await findAskedPayment({ userId: user.id, offerId: offer.id, classId });
    // Checked after the wait: the member may have opened another screen by then, and that one must
    // not be replaced.
    if (!asked || !navigation.isFocused()) return;
    navigation.replace('EscrowRequestPaymentPage', { chatRoomId: offer.chatRoomId, ...asked });
  };
  useRoomNews(offer?.chatRoomId, follow);
  useOnReturn(() => void follow());
  return follow;
}
