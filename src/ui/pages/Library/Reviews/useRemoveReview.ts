/*
 * Hands out a callback that checks the member's cash, asks, and then deletes. Too little cash for
 * a paid file ends in a dialog without a delete button; otherwise the button of the question
 * starts the mutation, which reports by toast.
 */
import { useCallback } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LearningContentFile } from '@/records/learningContent';
import { LoginUserIDState } from '@/state/atoms/session';
import { removeFileReview } from '@/state/changes/fileReviews';
import { useMyLearningContentCash } from '@/state/hooks/useMyLearningContentCash';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { store } from '@/state/store';
import { ShowAlertDialog, ShowConfirmDialog } from '@/ui/components/dialogs/ShowDialog';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { Utility } from '@/utils/Utility';

/** What a review of a paid file has earned, and costs again. */
const REWARD = 100;

const texts = {
  paid: '삭제된 후기는 복구가 불가능합니다.\n후기를 작성하여 지급받은 캐시는 내 캐시에서 차감됩니다.',
  free: '삭제된 후기를 복구가 불가능합니다.',
};

/** Asks before the member's own review of a file is deleted. */
export function useRemoveReview() {
  const navigation = useAppNavigation();
  const { isShortOf } = useMyLearningContentCash();
  const { mutate: remove } = useSyncMutation('remove_file_review', async (fileId: number) => {
    // Read when the deletion runs, not at render, so it is the member signed in at that moment;
    // without one, nothing is sent.
    const userId = store.get(LoginUserIDState);
    if (userId === undefined) return;
    const answer = await removeFileReview(userId, fileId);
    if (answer.isSuccess) Utility.NormalToast('후기가 삭제되었습니다.');
    else sayRefusal(answer);
  });

  return useCallback(
    ({ id, price }: Pick<LearningContentFile, 'id' | 'price'>) => {
      // Just a price of exactly 0 is free. A missing price counts as paid, so the list of one's
      // own reviews, which passes the id alone, gets the cash check and the text about cash.
      const isPaid = price !== 0;
      if (isPaid && isShortOf(REWARD)) {
        return ShowConfirmDialog(navigation, {
          title: '캐시가 부족해요',
          description:
            '후기 삭제로 인해 차감될 100캐시보다 보유한 캐시가 적어 후기를 삭제할 수 없습니다.',
        });
      }
      ShowAlertDialog(navigation, {
        title: '작성한 후기를 삭제하시겠어요?',
        description: isPaid ? texts.paid : texts.free,
        buttonTitle: '삭제',
        onButtonPress: () => void remove(id),
      });
    },
    [isShortOf, navigation, remove],
  );
}
