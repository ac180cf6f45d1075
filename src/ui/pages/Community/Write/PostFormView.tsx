/*
 * Draws the page on which a post is written or changed, and stores it. The texts and topics come
 * from `useWritten`, the pictures from `usePictures`, and each render joins them into one `form`
 * that the fields show and the header action checks with `isComplete`. On storing, the form and
 * its opening state both go through `toPost`, and `useCommunityWrite` decides between a new post
 * and a change. The page closes only after that has given true.
 */
import { useAppNavigation, useWritten } from '@/platform/navigation';
import type { CommunityItem, CommunityType } from '@/records/community';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { Layout } from '@/theme';
import { useLeaveQuestion } from '@/ui/components/dialogs/useLeaveQuestion';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { PageView } from '@/ui/components/layout/PageView';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { AttachedPictures } from '@/ui/components/writing/AttachedPictures';
import { ABOVE_PICTURE_BAR, PictureBar } from '@/ui/components/writing/PictureBar';
import { usePictures } from '@/ui/components/writing/usePictures';
import { Utility } from '@/utils/Utility';

import { boardOf } from '../shared/boards';
import { PostFields } from './PostFields';
import { isComplete, startForm, toPost } from './postForm';
import { useCommunityWrite } from './useCommunityWrite';

/**
 * Both the limit that `usePictures` keeps to and the second number of the count, such as "3/10".
 */
const MOST_PICTURES = 10;

interface Props {
  board?: CommunityType;
  themeId?: number;
  /** One to change. */
  post?: CommunityItem;
  /** Runs once a new post is stored. */
  onWriteDone?: () => void;
}

/** The form of a new post, or of one that changes. */
export function PostFormView({ board, themeId, post, onWriteDone }: Props) {
  const navigation = useAppNavigation();
  const { toast, showToast } = usePageToast();
  // The fourth value is the text as the form opened, which stays the baseline for a change while
  // `text` moves on.
  const [text, setText, , openedText] = useWritten('text', () => startForm(post));
  const {
    pictures,
    setPictures,
    addPicture,
    opened: images,
  } = usePictures({
    limit: MOST_PICTURES,
    showToast,
    first: post?.images,
  });
  // `startForm` leaves the pictures out, as they have a state of their own, so they are joined
  // here before anything checks or sends the form.
  const form = { ...text, images: pictures };
  // A title, a text or a picture is enough for the question; a chosen topic alone is not.
  useLeaveQuestion({
    title: '게시글 작성 화면을 나갈까요?',
    isNeeded: () => !!(text.title || text.ment || pictures.length),
  });

  const isWish = boardOf(board).isForWishes;
  const what = isWish ? '건의사항' : '게시글';
  const write = useCommunityWrite();
  const { mutate: store } = useSyncMutation('galleryWrite', async () => {
    const communityId = post?.communityId;
    // The opening state takes the same way through `toPost` as the form, so that both have the
    // same shape and differ only where something was changed.
    const opened = toPost({ ...openedText, images }, board);
    // Without a stored post the page stays open and the form keeps what was written.
    if (!(await write({ ...toPost(form, board), themeId, communityId }, opened))) return;
    if (!post) onWriteDone?.();
    // The verb follows the case: 수정 for a change, 게시 for a new wish, 등록 for another new post.
    Utility.Toast(`${what}이 ${post ? '수정' : isWish ? '게시' : '등록'}되었습니다.`);
    navigation.goBack();
  });

  return (
    <PageView
      withKeyboard
      title={`${what} ${post ? '수정' : '작성'}`}
      style={Layout.noPadding}
      toast={toast}
      toastPosition={ABOVE_PICTURE_BAR}
    >
      <HeaderAction disabled={!isComplete(form, board)} onPress={() => void store()} />
      <PostFields
        board={board}
        form={form}
        change={(changes) => setText((held) => ({ ...held, ...changes }))}
        isChange={!!post}
        showToast={showToast}
        pictures={<AttachedPictures pictures={pictures} onChange={setPictures} />}
      />
      <PictureBar count={`${pictures.length}/${MOST_PICTURES}`} onPress={addPicture} />
    </PageView>
  );
}
