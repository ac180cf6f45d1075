import { useAppNavigation } from '@/platform/navigation';
import {
  checkReviewModifyAvailable,
  checkShowMatchingReviewButton,
  getReviewUnavailableReason,
  refusalOfHidden,
  TOO_EARLY_TO_REVIEW,
} from '@/rules/review';
import { useAvailableReviewForm } from '@/state/hooks/useAvailableReviewForm';
import { useLoginUser } from '@/state/session/useLoginUser';
import { type OpenReviewForm, reviewClass } from '@/ui/components/reviews/chooseDeal';
import { tellRefusal } from '@/ui/components/reviews/tellRefusal';
import { useReputationForm } from '@/ui/components/reviews/useReputationForm';
import { checkShowReviewGuide } from '@/ui/hooks/reviewGuide';
import {
  AFTER_REVIEW_TEXT_ELSEWHERE,
  AFTER_REVIEW_TEXT_TUTOR,
  useReviewThanks,
} from '@/ui/hooks/useReviewThanks';
import { Utility } from '@/utils/Utility';

import { useOpenRoom } from './useOpenRoom';

/** What the member can write about the other; entries that are missing are not offered. */
export function useRoomReviews() {
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser({ required: false });
  const { offer, targetUser } = useOpenRoom();
  const thank = useReviewThanks();
  const available = useAvailableReviewForm(
    isTutor ? '' : (offer?.tutorId ?? ''),
    isTutor ? offer?.request?.id : '',
    isTutor ? undefined : offer?.id,
  );
  const openReputationForm = useReputationForm(targetUser, available, isTutor ? 'tutee' : 'tutor');

  const openForm: OpenReviewForm = (offerId, classId, review) => {
    if (!user || !targetUser) return;
    const page = isTutor ? 'LessonRequestReviewFormPage' : 'LessonTutorReviewFormPage';
    navigation.navigate(page, {
      offerId,
      classId,
      targetUser,
      review,
      onSave: () => thank(isTutor ? AFTER_REVIEW_TEXT_ELSEWHERE : AFTER_REVIEW_TEXT_TUTOR),
    });
  };

  function ofDeal() {
    const { matching } = offer ?? {};
    const isOffered =
      checkShowMatchingReviewButton(matching) || checkReviewModifyAvailable(matching?.review);
    return isOffered ? () => reviewClass(navigation, [{ offer, matching }], openForm) : undefined;
  }

  function ofClasses() {
    const { classes = [] } = offer ?? {};
    const writable = classes.filter(({ matching }) => matching?.canWriteReview);
    if (writable.length > 0) {
      const entries = writable.map((class_) => ({ ...class_, offer }));
      const openGuided: OpenReviewForm = (...chosen) =>
        void checkShowReviewGuide(navigation, () => openForm(...chosen));
      return () => reviewClass(navigation, entries, openGuided, { fromChat: true });
    }
    if (!classes.some(({ matching }) => checkShowMatchingReviewButton(matching))) return undefined;
    return () => {
      const reason = getReviewUnavailableReason(classes);
      if (reason === 'before_14days') Utility.NormalToast(TOO_EARLY_TO_REVIEW);
      else if (reason && reason !== 'unknown') tellRefusal(refusalOfHidden(reason));
      else
        Utility.NormalToast(`후기 작성이 불가능한 ${isTutor ? '공고 입니다.' : '소개서입니다.'}`);
    };
  }

  const isAvailable = available.consulting_and_demo || available.class_and_finish;
  return {
    onReviewPress: offer?.paymentMethod === 'escrow' ? ofClasses() : ofDeal(),
    onReputationPress: isAvailable ? openReputationForm : undefined,
  };
}
