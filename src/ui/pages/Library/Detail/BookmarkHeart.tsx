/*
 * Puts a heart in the page header that shows whether the file is bookmarked and switches that when
 * pressed. What it shows comes from the file alone: a press sends the opposite, and the icon turns
 * once a changed file is passed in.
 */
import type { LearningContentFile } from '@/records/learningContent';
import { LoginUserIDState } from '@/state/atoms/session';
import { saveFileBookmark } from '@/state/changes/files';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { store } from '@/state/store';
import { Color } from '@/theme';
import { HeaderButton } from '@/ui/components/header/HeaderButton';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';

interface Props {
  file: LearningContentFile;
  showToast: ShowToast;
}

export function BookmarkHeart({ file, showToast }: Props) {
  const isBookmark = !!file.userFile?.isBookmark;
  const { mutate } = useSyncMutation(
    ['bookmark_file', file.id],
    async () => {
      // Read when the request runs, not when the heart is drawn; without a user nothing is sent.
      const userId = store.get(LoginUserIDState);
      if (userId === undefined) return;
      const answer = await saveFileBookmark(userId, file.id, !isBookmark);
      if (!answer.isSuccess) return sayRefusal(answer);
      // Still the value from before the press, so the toast comes when a bookmark was added and
      // not when one was removed.
      if (!isBookmark) showToast('찜한 자료에 추가되었습니다.');
    },
    { isAside: true },
  );
  return (
    <HeaderRight dependency={[isBookmark, mutate]}>
      <HeaderButton
        iconName={isBookmark ? 'heart' : 'heart-outline'}
        iconColor={isBookmark ? Color.ZuzodiRizuz : Color.Grayscale_8}
        iconSize={24}
        label={isBookmark ? '찜 해제' : '찜하기'}
        onPress={() => void mutate()}
      />
    </HeaderRight>
  );
}
