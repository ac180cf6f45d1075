import { useAppNavigation } from '@/platform/navigation';
import { decisionOf } from '@/rules/class';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { EscrowLessonOfferApiService } from '@/services/EscrowLessonOfferApiService';
import { decisionTold } from '@/state/changes/safePayment';
import { reloadClass } from '@/state/hooks/useEscrowClass';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { classes } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { Id } from '@/utils/ids';
import { NormalToast } from '@/utils/toasts';

import type { ParentDecisionParams } from '../params';
import { findAskedPayment } from './usePaymentAsked';

interface Decision {
  firstLessonDate: string;
  lessonFee: number;
}

/** The server may have taken it though its answer was lost. */
function isKnown({ firstLessonDate, lessonFee }: Decision, classId: Id) {
  const class_ = classes.get(classId);
  const held = decisionOf(class_);
  return (
    !class_?.nextPlan?.paymentState &&
    held.firstLessonDate === firstLessonDate &&
    held.lessonFee === lessonFee
  );
}

/** Tells what a parent has decided: on the first lessons, or on those that follow a trial. */
export function useTellDecision({
  offer,
  classId,
  isChangeToNormal,
  onComplete,
}: Partial<ParentDecisionParams>) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });

  async function tellOfTrial(userId: Id, decision: Decision) {
    if (!offer || classId === undefined) return;
    const answer = await EscrowLessonClassApiService.changeToNormalEscrowClass({
      userId,
      classId,
      lessonType: 'normal',
      matching: decision,
    });
    if (!answer.isSuccess) {
      sayRefusal(answer);
      await reloadClass(classId);
      // The tutor has asked for money meanwhile: it is for the parent to answer that.
      if (classes.get(classId)?.nextPlan?.paymentState) return navigation.goBack();
      if (!isKnown(decision, classId)) return;
    }
    decisionTold({ offer, classId }, decision);
    onComplete?.(decision);
    navigation.goBack();
    NormalToast('선생님의 정규수업 결제 요청을 기다려주세요.');
  }

  async function tellOfOffer(userId: Id, decision: Decision) {
    if (!offer) return;
    const offerId = offer.id;
    const told = { userId, offerId, matching: decision };
    const answer = await EscrowLessonOfferApiService.addEscrowClassByParent(told);
    if (!answer.isSuccess) {
      sayRefusal(answer);
      // The page beneath leads on to what the tutor has asked for meanwhile.
      if (await findAskedPayment({ userId, offerId })) navigation.goBack();
      return;
    }
    decisionTold({ offer }, decision);
    // Whoever opened the form may open the next page.
    navigation.goBack();
    onComplete?.(decision);
  }

  const { mutate } = useSyncMutation<Decision>(
    'add_escrow_matching_by_parent',
    async (decision) => {
      if (user) await (isChangeToNormal ? tellOfTrial : tellOfOffer)(user.id, decision);
    },
  );
  return mutate;
}
