import { createContext } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { EscrowClass } from '@/records/escrow';
import { counterpartOf } from '@/rules/class';
import { checkShowMatchingReviewButton, isWithin90Days, refusalOfClass } from '@/rules/review';
import { useAvailableReviewForm } from '@/state/hooks/useAvailableReviewForm';
import { useReviews } from '@/state/hooks/useReviews';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color } from '@/theme';
import { tellRefusal } from '@/ui/components/reviews/tellRefusal';
import { useReputationForm } from '@/ui/components/reviews/useReputationForm';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { checkShowReviewGuide } from '@/ui/hooks/reviewGuide';
import {
  AFTER_REVIEW_TEXT_ELSEWHERE,
  AFTER_REVIEW_TEXT_TUTOR,
  useReviewThanks,
} from '@/ui/hooks/useReviewThanks';
import { sameId } from '@/utils/ids';

/** What the viewer may write about the other side of a class. */
export function useClassReview(class_: EscrowClass | undefined) {
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser({ required: false });
  const thank = useReviewThanks();
  const counterpart = class_ && counterpartOf(class_, { isTutor });
  const { offer, id: classId } = class_ ?? {};
  const [tutorId, requestId] = [offer?.tutor?.user?.id, offer?.request?.id];

  const available = useAvailableReviewForm(tutorId ?? '', requestId ?? '', offer?.id, classId);
  const openReputationForm = useReputationForm(counterpart, available, 'tutor');
  const { data } = useReviews({
    userId: user?.id,
    ...(isTutor ? { requestId, needHidden: sameId(user?.id, tutorId) || undefined } : { tutorId }),
  });
  const matching = data?.matchings?.find(
    ({ class_: reviewed, lessonType }) =>
      lessonType !== 'demo_class' && sameId(reviewed?.id, classId),
  );

  const openForm = () => {
    if (!counterpart) return;
    navigation.navigate(isTutor ? 'LessonRequestReviewFormPage' : 'LessonTutorReviewFormPage', {
      offerId: matching?.offerId ?? '',
      classId,
      targetUser: counterpart,
      review: matching?.review,
      onSave: () => thank(isTutor ? AFTER_REVIEW_TEXT_ELSEWHERE : AFTER_REVIEW_TEXT_TUTOR),
    });
  };
  /** Without a toast of the page, one over the whole screen says why there is no form. */
  const openReview = (showToast?: ShowToast) => {
    const refusal = refusalOfClass(matching);
    if (!refusal) return void checkShowReviewGuide(navigation, openForm);
    const { message, isWithheld } = refusal;
    if (showToast) showToast(message, undefined, isWithheld ? Color.ZidudiVov_D4 : undefined);
    else tellRefusal(refusal);
  };

  const canLeaveNote = !!available.class_and_finish || !!available.consulting_and_demo;
  return {
    isShown: canLeaveNote && !!counterpart && !counterpart.deletedAt,
    /** Missing: there is nothing to review. */
    reviewTitle: checkShowMatchingReviewButton(matching)
      ? isWithin90Days(matching?.review?.createdAt)
        ? '후기 수정'
        : '후기 남기기'
      : undefined,
    isWritten: !!matching?.review,
    openReview,
    openReputationForm,
  };
}

/** For the tabs of a class's page. */
export const ClassReviewContext = createContext<ReturnType<typeof useClassReview> | undefined>(
  undefined,
);
