/*
 * Collects the handlers for writing on a tutor's review tab. A press on the review button first
 * looks for a refusal in the viewer's matchings; without one, reviewDeal receives openReviewForm
 * to carry on to the form. Reply handlers work on a given review and need no matchings.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import type { LessonReview } from '@/records/review';
import type { LessonTutor } from '@/records/tutor';
import { LessonReviewApiService } from '@/services/LessonReviewApiService';
import { reviewReplyRemoved } from '@/state/changes/reviews';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import { type OpenReviewForm, reviewDeal } from '@/ui/components/reviews/chooseDeal';
import { tellRefusal } from '@/ui/components/reviews/tellRefusal';
import { checkShowReviewGuide } from '@/ui/hooks/reviewGuide';
import { AFTER_REVIEW_TEXT_TUTOR, useReviewThanks } from '@/ui/hooks/useReviewThanks';

import { refusalOf } from './writeState';

/** What the viewer can write on the tab: reviews of the tutor, or the tutor's own answers. */
export function useTutorReviewForms(tutor: Partial<LessonTutor>, matchings: LessonMatching[]) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const thank = useReviewThanks();

  // The navigation sits in a callback, so checkShowReviewGuide decides when the form opens.
  const openReviewForm: OpenReviewForm = (offerId, classId, review) =>
    void checkShowReviewGuide(navigation, () => {
      // The form needs tutor.user as its target, and a viewer must be signed in; if either is
      // missing, nothing opens.
      if (!user || !tutor.user) return;
      navigation.navigate('LessonTutorReviewFormPage', {
        offerId,
        classId,
        targetUser: tutor.user,
        review,
        // Thanks are tied to saving, so leaving the form without a save shows none.
        onSave: (saved) => thank(AFTER_REVIEW_TEXT_TUTOR, saved, { isShown: true }),
      });
    });

  const onReviewPress = () => {
    // The refusal goes first, so its reason is told even when nobody is signed in. A single
    // unreviewed matching that began 10 days ago ends here as too early; one from 20 days ago with
    // canWriteReview goes on to reviewDeal.
    const refusal = refusalOf(matchings);
    if (refusal) tellRefusal(refusal);
    else if (user) {
      const description = '후기 작성완료 상태인 수업을 선택하시면\n후기 수정 화면으로 이동합니다.';
      reviewDeal(navigation, matchings, openReviewForm, { description });
    }
  };

  const openReplyForm = ({ id, reply }: LessonReview) =>
    navigation.navigate('LessonReviewReplyFormPage', { reviewId: id ?? 0, reviewReply: reply });

  const { mutate: remove } = useSyncMutation(
    'remove_lesson_review_reply',
    async ({ id, reply }: LessonReview) => {
      const { isSuccess } = await LessonReviewApiService.RemoveReviewReply(reply?.id ?? 0);
      if (isSuccess) reviewReplyRemoved(id);
    },
  );
  // Guards the mutation: only a reply with an id reaches the dialog, and only its button starts
  // the removal.
  const removeReply = (review: LessonReview) =>
    review.reply?.id !== undefined &&
    ShowAlertDialog(navigation, {
      title: '댓글을 삭제하시겠어요?',
      description: '삭제한 내용은 복구할 수 없습니다.',
      buttonTitle: '삭제',
      onButtonPress: () => void remove(review),
    });

  return { openReviewForm, onReviewPress, openReplyForm, removeReply };
}
