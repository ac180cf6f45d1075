/*
 * Gives the page a function that asks before deleting its post, and closes the page once the post
 * is gone. Two paths lead to closeAfter: the effect, when isGone turns true, and the mutation,
 * when the deletion succeeds. The isRemoving ref keeps them from both announcing the same
 * deletion.
 */
import { useEffect, useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { CommunityItem } from '@/records/community';
import { deletePost } from '@/state/changes/posts';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { posts } from '@/state/records';
import { Color } from '@/theme';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';
import type { Id } from '@/utils/ids';

interface Options {
  id: number;
  userId: Id;
  /** The server has no such post any more. */
  isGone: boolean;
  showToast: ShowToast;
}

/**
 * Deletes a post that nobody has answered yet. The page closes with its post, whoever deleted it.
 */
export function useRemovePost({ id, userId, isGone, showToast }: Options) {
  const navigation = useAppNavigation();
  const isRemoving = useRef(false);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const closeAfter = (text: string, delay: number) => {
    showToast(text);
    closing.current = setTimeout(navigation.goBack, delay);
  };
  // If the page is left before the delay is over, the timer must not go back a second time.
  useEffect(() => () => clearTimeout(closing.current), []);

  useEffect(() => {
    if (!isGone || isRemoving.current) return;
    posts.change(id, { isGone });
    closeAfter('삭제되거나 없는 게시물입니다.', 1500);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isGone]);

  const { mutate: remove } = useSyncMutation('delete_post', async () => {
    // Set before the request, since isGone may turn true while it runs. It stays true after a
    // success and falls back after a refusal, so a deletion from elsewhere can still close the
    // page.
    isRemoving.current = true;
    const answer = await deletePost(userId, id);
    isRemoving.current = answer.isSuccess;
    if (answer.isSuccess) closeAfter('게시글이 삭제되었습니다.', 1000);
    else sayRefusal(answer, showToast);
  });

  return ({ likeCount = 0, replyCount = 0 }: CommunityItem) => {
    // One like or one reply is enough to refuse, before any dialog opens. Missing counts are taken
    // as 0.
    if (likeCount + replyCount > 0) {
      const reason = '댓글 또는 좋아요를 받은 글은 삭제할 수 없습니다.';
      return showToast(reason, 3000, Color.ZidudiVov);
    }
    ShowAlertDialog(navigation, {
      title: '게시글을 삭제하시겠어요?',
      description: '삭제된 글은 복구가 불가능합니다.',
      buttonTitle: '삭제',
      onButtonPress: () => void remove(),
    });
  };
}
