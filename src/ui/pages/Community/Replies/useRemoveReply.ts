/*
 * Gives a function that checks a reply, asks for confirmation and then deletes it. The checks run
 * before the dialog and the request only after its button is pressed.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { CommunityReply } from '@/records/community';
import { deleteReply } from '@/state/changes/posts';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';
import type { Id } from '@/utils/ids';

interface Options {
  userId: Id;
  postId: number;
  showToast: ShowToast;
  onRemoved: (replyId: number) => void;
}

/** Deletes a reply that nobody likes yet. */
export function useRemoveReply({ userId, postId, showToast, onRemoved }: Options) {
  const navigation = useAppNavigation();
  const { mutate: remove } = useSyncMutation('delete_reply', async (replyId: number) => {
    const answer = await deleteReply(userId, postId, replyId);
    // A refusal ends here, so onRemoved runs only for a reply that was deleted, and a change begun
    // on it stays open otherwise.
    if (!answer.isSuccess) return sayRefusal(answer, showToast);
    onRemoved(replyId);
    showToast('댓글이 삭제되었습니다.');
  });
  return ({ replyId, likeCount = 0 }: CommunityReply) => {
    // Without an id there is nothing to delete, so the press is ignored.
    if (replyId === undefined) return;
    // A missing count passes as 0; a single like refuses.
    if (likeCount > 0) return showToast('좋아요를 받은 댓글은 삭제할 수 없습니다.');
    ShowAlertDialog(navigation, {
      title: '댓글을 삭제하시겠어요?',
      description: '삭제된 댓글은 복구가 불가능합니다.',
      buttonTitle: '삭제',
      onButtonPress: () => void remove(replyId),
    });
  };
}
