/*
 * Turns the three answers to the question after a trial into server calls and navigation. Ending
 * and still considering go through tell, which sends, reloads the class and reports a refusal.
 * Going on sends nothing here and opens the next form. Navigation uses rootNavigation, since the
 * modal that asked may already be gone when an answer runs.
 */
import { rootNavigation } from '@/platform/navigation';
import { EscrowLessonClassApiService as api } from '@/services/EscrowLessonClassApiService';
import type { ServiceResult } from '@/services/serverApi';
import { endingAsked } from '@/state/changes/safePayment';
import { reloadClass } from '@/state/hooks/useEscrowClass';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { Id } from '@/utils/ids';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';
import { Utility } from '@/utils/Utility';

import type { TrialDecisionParams } from '../params';

/** What each answer does, once the question is gone: nothing here may hang on its screen. */
export function useTrialAnswers(
  { class_ = {}, closeOpener, onChangeComplete }: Partial<TrialDecisionParams>,
  isTutor: boolean,
) {
  const { user } = useLoginUser();
  const classId = class_.id;

  // Sends one answer for the current user and class. closeOpener and onAccepted run after an
  // accepted answer, in this order; a refusal leaves the opener where it is.
  async function tell(
    send: (ids: { userId: Id; classId: Id }) => Promise<ServiceResult>,
    onAccepted?: () => void,
  ) {
    // class_ defaults to an empty object, so its id can be undefined; then nothing is sent and
    // nothing is said.
    if (!user || classId === undefined) return;
    const answer = await send({ userId: user.id, classId });
    // The other side may have answered, too.
    void reloadClass(classId);
    if (!answer.isSuccess) return sayRefusal(answer);
    closeOpener?.();
    onAccepted?.();
  }

  return {
    finish: () =>
      void tell(api.finishDemoClass, () => {
        // Runs after the server has accepted. The toast is for the parent's side, while
        // onChangeComplete(true) tells the opener on either side that the lessons end with the
        // trial.
        endingAsked(classId, isTutor);
        if (!isTutor) Utility.NormalToast('시범과외로 수업을 종료했어요.');
        onChangeComplete?.(true);
      }),
    consider: () => void tell(api.considerNextEscrowPlan),

    goOn() {
      const { offer, matching = {} } = class_;
      // A parent's form needs the offer. This check stands before closeOpener, so that without an
      // offer the opener stays and a message appears. It also backs the offer! further down.
      if (!isTutor && !offer) return Utility.NormalToast(API_CALL_NOT_SUCCESS_MESSAGE);
      closeOpener?.();
      if (isTutor) {
        // The payment page gets a copy with lessonType 'normal', so the class held by the opener
        // keeps its own type.
        rootNavigation.navigate('EscrowPaymentInfoPage', {
          class_: { ...class_, lessonType: 'normal' },
          isChangeToNormal: true,
        });
        return;
      }
      rootNavigation.navigate('AddEscrowMatchingByParentPage', {
        isChangeToNormal: true,
        offer: offer!,
        classId,
        matching,
      });
    },
  };
}
