import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import type { LessonRequest } from '@/records/request';
import type { LessonReview } from '@/records/review';
import { checkShowReviewGuide } from '@/ui/hooks/reviewGuide';
import {
  AFTER_REVIEW_TEXT_REQUEST,
  AFTER_REVIEW_TEXT_TUTOR,
  useReviewThanks,
} from '@/ui/hooks/useReviewThanks';
import { useLoginUser } from '@/state/session/useLoginUser';
import { OpenNeedTwoWeeksModal } from '@/ui/components/dialogs/openers';
import { reviewDeal } from '@/ui/components/reviews/chooseDeal';
import { tellRefusal } from '@/ui/components/reviews/tellRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';
import type { Id } from '@/utils/ids';

import { reviewPress } from './rules';

interface Subject {
  request: LessonRequest;
  matchings: LessonMatching[];
  onReviewChanged?: (review: LessonReview) => void;
  showToast?: ShowToast;
}

/** The ways to review the requester, or the tutor who reviewed the requester. */
export function useReviewForms(subject: Subject) {
  const { request, matchings, onReviewChanged, showToast } = subject;
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser({ required: false });
  const thank = useReviewThanks();

  function openTuteeReviewForm(offerId?: Id, classId?: Id, review?: LessonReview) {
    if (!user || !request.user) return;
    navigation.navigate('LessonRequestReviewFormPage', {
      offerId,
      classId,
      targetUser: request.user,
      review,
      onSave(saved) {
        onReviewChanged?.(saved);
        thank(AFTER_REVIEW_TEXT_REQUEST, saved);
      },
    });
  }

  function openTutorReviewForm(offerId?: Id, classId?: Id, review?: LessonReview) {
    if (!review?.userId) return;
    navigation.navigate('LessonTutorReviewFormPage', {
      offerId,
      classId,
      targetUser: review.offer?.tutor?.user,
      onSave: () => thank(AFTER_REVIEW_TEXT_TUTOR),
    });
  }

  const OpenReviewFormPage = (offerId?: Id, classId?: Id, review?: LessonReview) =>
    void checkShowReviewGuide(navigation, () =>
      (isTutor ? openTuteeReviewForm : openTutorReviewForm)(offerId, classId, review),
    );

  function onReviewPress() {
    const next = reviewPress(matchings);
    if (next === 'write') return reviewDeal(navigation, matchings, OpenReviewFormPage);
    if (next === 'explain') return OpenNeedTwoWeeksModal(navigation);
    // The sheet over another page has no toast of its own.
    if (showToast && !next.isWithheld) showToast(next.message);
    else tellRefusal(next);
  }

  return { OpenReviewFormPage, onReviewPress };
}
