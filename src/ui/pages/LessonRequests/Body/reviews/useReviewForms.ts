import type { LessonMatching } from '@/records/matching';
import type { LessonRequest } from '@/records/request';
import type { LessonReview } from '@/records/review';
import { useLoginUser } from '@/state/session/useLoginUser';
import { AFTER_REVIEW_TEXT_REQUEST, useReview } from '@/ui/pages/Reviews';
import type { Id } from '@/utils/ids';

interface Subject {
  request: LessonRequest;
  matchings: LessonMatching[];
  onReviewChanged?: (review: LessonReview) => void;
}

/** The ways to review the requester, or the tutor who reviewed the requester. */
export function useReviewForms({ request, matchings, onReviewChanged }: Subject) {
  const { isTutor } = useLoginUser({ required: false });
  const { step, press, openForm } = useReview(request.user, matchings, {
    thanks: AFTER_REVIEW_TEXT_REQUEST,
    asksStore: isTutor,
    explains: matchings.length > 1,
    onSaved: (saved) => isTutor && onReviewChanged?.(saved),
  });

  /** For the requester `review` is what the tutor wrote, which is answered. */
  const OpenReviewFormPage = (offerId?: Id, classId?: Id, review?: LessonReview) =>
    openForm(
      isTutor
        ? { offerId, classId, review }
        : { offerId, classId, targetUser: review?.offer?.tutor?.user },
    );
  return { step, onReviewPress: press, OpenReviewFormPage };
}
