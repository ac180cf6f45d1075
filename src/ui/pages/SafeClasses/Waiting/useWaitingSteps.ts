/*
 * Turns one entry of the list of open payments into the handlers behind its buttons. The kind,
 * class, period and make-up lesson are read once through askedFor, and the handlers share them, so
 * a button acts on the same thing that waitingPaymentOf describes for the card. The handlers in
 * steps navigate or open the chat, while correct and cancel may also change the request itself,
 * through one hook for periods and one for make-up lessons. Which of the two applies depends on
 * whether askedFor found a session.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { EscrowTransaction } from '@/records/escrow';
import type { Member } from '@/records/member';
import { useLoginUser } from '@/state/session/useLoginUser';
import type { ShowToast } from '@/ui/components/toast/useToast';
import {
  useEscrowMakeUpSessionPaymentRequestModifyCancel,
  useEscrowPaymentRequestModifyCancel,
} from '@/ui/pages/PaymentRequests';
import { openPayment } from '@/ui/pages/Payments';
import { classTab } from '@/utils/tabs';

import { askedFor, type WaitingStep } from './waitingPayment';

interface Options {
  counterpart?: Member;
  showToast?: ShowToast;
  openChat: () => void;
  /** Loads the list again. */
  reload?: () => void;
}

/** What the buttons under a request for money do. */
export function useWaitingSteps(
  entry: EscrowTransaction,
  { counterpart, showToast, openChat, reload }: Options,
) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const userId = user?.id;
  const { id: transactionId, offer, classes, class_: ofClass } = entry;
  const { kind, class_, plan, session } = askedFor(entry);
  const classId = class_?.id;

  // Shared by both hooks below, which differ only in the id they add: the plan for a period, the
  // session for a make-up lesson.
  const told = { userId, classId, existingTransaction: entry, showToast, reload };
  const sayDeleted = () =>
    showToast?.(`${counterpart?.nickname ?? ''}님에게 전송된 수업료 결제 요청이 삭제되었습니다.`);
  const { cancelEscrowPlanPaymentRequest } = useEscrowPaymentRequestModifyCancel({
    ...told,
    planId: plan?.id,
    handleCancelEscrowPlanPaymentRequest: sayDeleted,
  });
  const { modifyEscrowMakeUpSessionPaymentRequest, cancelEscrowMakeUpSessionPaymentRequest } =
    useEscrowMakeUpSessionPaymentRequestModifyCancel({
      ...told,
      sessionId: session?.id,
      handleCancelEscrowMakeUpSessionPaymentRequest: sayDeleted,
    });

  const again = {
    transaction: entry,
    targetUser: counterpart,
    isReRequestNextPlanPayment: kind === 'nextPlan',
  };
  // Does nothing without a class. The flag is left out rather than passed as false, so changing an
  // open request sends it and correcting a refused one does not.
  const changeClass = (isModifyRequest?: boolean) =>
    class_ &&
    navigation.navigate('EscrowReRequestPaymentPage', {
      ...again,
      classItem: class_,
      ...(isModifyRequest && { isModifyRequest }),
    });

  // The Record type makes the compiler ask for a handler whenever WaitingStep gains a name. Which
  // of them a side gets to see is decided in waitingPaymentOf, not here.
  const steps: Record<WaitingStep, () => void> = {
    change: () => changeClass(true),
    changeFirst: () =>
      navigation.navigate('EscrowInitialReRequestPaymentPage', {
        ...again,
        classItems: classes ?? [],
      }),
    // A decision on first lessons may have no class yet. Spreading undefined adds nothing, so an
    // entry with only an offer still yields an object holding that offer and its matching; a class
    // that has its own keeps them.
    request: () =>
      navigation.navigate('EscrowPaymentInfoPage', {
        class_: {
          ...ofClass,
          offer: ofClass?.offer ?? offer,
          matching: ofClass?.matching ?? offer?.matching,
        },
        isInitialPaymentRequest: kind === 'decision',
        isChangeToNormal: kind === 'changeToNormal',
      }),
    sentRequest: () =>
      navigation.navigate(
        'EscrowPaymentRequestInfoPage',
        classes ? { classId, offerId: offer?.id } : { classId, transactionId },
      ),
    makeUpLessons: () =>
      classId &&
      navigation.navigate('EscrowMyLessonDetailPage', {
        initialTabIndex: classTab.makeUps,
        classId,
      }),
    chat: openChat,

    pay: () => openPayment(navigation, entry, reload),
    showPayment: () => openPayment(navigation, entry, reload),
    // The page reads the classes from the offer, so the entry's class is put in there, or an empty
    // list when there is none.
    showDecision() {
      if (!offer) return;
      navigation.navigate('CompleteWriteRewardEscrowPage', {
        offer: { ...offer, classes: ofClass ? [ofClass] : [] },
        isChangeToNormal: kind === 'changeToNormal',
      });
    },
  };

  return {
    steps,
    // For a make-up lesson the page hands the changed session back, and only then is the request
    // modified. A period goes to the page for asking again instead.
    correct: () =>
      session
        ? navigation.navigate('EscrowRePaymentMakeupClassPage', {
            session,
            onModifyPaymentRequest: (changed) =>
              void modifyEscrowMakeUpSessionPaymentRequest({ session: changed }),
          })
        : changeClass(),
    cancel: () =>
      void (session ? cancelEscrowMakeUpSessionPaymentRequest() : cancelEscrowPlanPaymentRequest()),
  };
}
