/*
 * Supplies the two actions on a tutor's reply. Writing opens the form, while removing first asks
 * for confirmation, then calls the service and reports the change through reviewReplyRemoved.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonReview } from '@/records/review';
import { LessonReviewApiService } from '@/services/LessonReviewApiService';
import { reviewReplyRemoved } from '@/state/changes/reviews';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

/** The tutor's own answers to reviews. */
export function useReplies() {
  const navigation = useAppNavigation();
  // One form serves both cases: reviewReply is undefined for a first answer and filled for an
  // edit.
  const write = ({ id, reply }: LessonReview) =>
    navigation.navigate('LessonReviewReplyFormPage', { reviewId: id ?? 0, reviewReply: reply });

  const { mutate } = useSyncMutation(
    'remove_lesson_review_reply',
    async ({ id, reply }: LessonReview) => {
      const answer = await LessonReviewApiService.RemoveReviewReply(reply?.id ?? 0);
      // Returning here keeps a refused removal from being reported as done.
      if (!answer.isSuccess) return sayRefusal(answer);
      reviewReplyRemoved(id);
    },
  );
  // Without a reply id no dialog opens, so the 0 fallback in the mutation is not reached from
  // here.
  const remove = (review: LessonReview) =>
    review.reply?.id !== undefined &&
    ShowAlertDialog(navigation, {
      title: '댓글을 삭제하시겠어요?',
      description: '삭제한 내용은 복구할 수 없습니다.',
      buttonTitle: '삭제',
      onButtonPress: () => void mutate(review),
    });
  return { write, remove };
}
