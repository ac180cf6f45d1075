/*
 * Collects what a tutor can do from the room of a directly paid deal. A step either opens a page,
 * sheet or modal, or sends a progress answer through `AnswerProgress`. `OpenMatchingForm` is the
 * common way into the matching form, and an answer that needs the form filled in first is handed
 * to it instead of being sent at once.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { ProgressAnswer } from '@/records/matching';
import { isConvertingTrial } from '@/rules/deal';
import { OpenConfirmWillNotBottomSheet } from '@/ui/components/sheets/confirmOpeners';

import { useOpenRoom } from '../useOpenRoom';
import { useProgressAnswer } from './useProgressAnswer';

interface Form {
  initialStep?: number;
  /** Given before the form opened: it goes out with the first step that is saved. */
  answerCode?: ProgressAnswer;
  isChangeToNormal?: boolean;
}

/** The tutor's steps in a deal that is paid directly. */
export function useTutorDealSteps() {
  const navigation = useAppNavigation();
  const { offer, targetUser } = useOpenRoom();
  const AnswerProgress = useProgressAnswer(offer);
  const { matching = {} } = offer ?? {};

  function OpenMatchingForm({ initialStep, answerCode, isChangeToNormal = false }: Form) {
    if (!offer) return;
    // One variable for each opening of the form. Without `showProgressPopup` the answer is dropped
    // here and the form opens with nothing owed.
    let owed = offer.showProgressPopup ? answerCode : undefined;
    navigation.navigate('AddLessonMatchingByTutorPage', {
      offer,
      matching,
      initialStep,
      isChangeToNormal,
      onComplete() {
        if (owed) AnswerProgress(owed);
        // Cleared so that the answer goes out once, even if `onComplete` runs for several steps of
        // the same form.
        owed = undefined;
      },
    });
  }

  /** Where the other side has told of the deal first, the tutor looks through that. */
  function ContinueMatching() {
    if (!offer) return;
    // The confirming page needs a reward fee and no lesson type yet: `{ rewardLessonFee: 1 }` goes
    // there, while an empty matching, or one that has a lesson type, opens the form.
    if (!matching.rewardLessonFee || matching.lessonType) {
      return OpenMatchingForm({ isChangeToNormal: !!matching.demoMatching });
    }
    navigation.navigate('ConfirmReceivedLessonMatchingPage', {
      user: targetUser,
      request: offer.request,
      offer,
      matching,
      onComplete: (isConfirmed) =>
        OpenMatchingForm({
          isChangeToNormal: isConvertingTrial(offer),
          initialStep: isConfirmed ? undefined : 0,
        }),
      onCancel: () => AnswerProgress('progress_willnot'),
    });
  }

  return {
    AnswerProgress,
    OpenMatchingForm,
    ContinueMatching,

    openInfo() {
      if (!offer) return;
      const isChangeToNormal = isConvertingTrial(offer);
      navigation.navigate('CompleteLessonMatchingByTutorPage', { offer, isChangeToNormal });
    },

    // Only a `changedNormalKey` of undefined passes step 0; with any other value no step is
    // passed.
    convertTrial: () =>
      OpenMatchingForm({
        isChangeToNormal: true,
        initialStep: matching.changedNormalKey === undefined ? 0 : undefined,
      }),

    openStates: () =>
      navigation.navigate('LessonMatchingStateBottomSheetModal', {
        initialValue: 'progress_ing',
        // 'progress_will' waits for the form's first completion; the other answers are sent right
        // away.
        onComplete: (answerCode) =>
          answerCode === 'progress_will'
            ? OpenMatchingForm({ initialStep: 0, answerCode })
            : AnswerProgress(answerCode),
      }),

    /** Under safe payment the room closes with the answer, after a word of the service. */
    denyDeal: (isSafe: boolean) =>
      navigation.navigate('LessonMatchingReasonModal', {
        onComplete: (comment) =>
          AnswerProgress('progress_willnot', {
            comment,
            onAccepted: () =>
              isSafe && OpenConfirmWillNotBottomSheet(navigation, navigation.goBack),
          }),
      }),
  };
}
