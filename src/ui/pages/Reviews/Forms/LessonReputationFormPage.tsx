/*
 * Lets a member write a note about another user, with pictures, and sends it to the server. Text
 * and pictures are held in state; a copy of what was last sent decides whether the send button is
 * on and whether leaving the page needs a question. After a successful send a thanks dialog leads
 * back, and after a refusal the form stays open with its content.
 */
import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { useAppNavigation, useScreenParams, useWritten } from '@/platform/navigation';
import type { Picture } from '@/records/user';
import { LessonReputationApiService } from '@/services/LessonReputationApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { ShowConfirmDialog } from '@/ui/components/dialogs/ShowDialog';
import { useLeaveQuestion } from '@/ui/components/dialogs/useLeaveQuestion';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';
import { sayDone } from '@/ui/components/toast/sayDone';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { AttachedPictures } from '@/ui/components/writing/AttachedPictures';
import { CommentBox } from '@/ui/components/writing/CommentBox';
import { ABOVE_PICTURE_BAR, PictureBar } from '@/ui/components/writing/PictureBar';
import { usePictures } from '@/ui/components/writing/usePictures';
import { GetReputationType } from '@/utils/labels';

import { Target } from './Target';

/**
 * Both the picker and the count in the bar below use it, so they can't drift apart.
 */
const LIMIT = 10;
const notes = [
  '내용을 보완할 수 있는 사진을 첨부하면 평판온도에 더 정확하게 반영될 수 있어요.',
  '허위 내용, 명예훼손, 욕설, 비방 등 다른 사람의 권리를 침해하는 내용은 반영되지 않을 수 있어요.',
  '내용의 진위여부 파악이 필요한 경우, 벨모과외에서 확인 절차를 진행할 수 있어요.',
];

/** A note about the other side that only the staff reads. */
export default function LessonReputationFormPage() {
  const { targetUser, targetUserRole, type } = useScreenParams<'LessonReputationFormPage'>();
  const navigation = useAppNavigation();
  // With `required: false` there may be no user, which is why `save` checks for one itself.
  const { user, isTutor } = useLoginUser({ required: false });
  const [comment, setComment] = useWritten('comment', () => '');
  const { toast, showToast } = usePageToast();
  const { pictures, setPictures, addPicture } = usePictures({
    limit: LIMIT,
    showToast,
    fromLibrary: true,
  });
  // CommentBox gets the scroll view it sits in through this ref.
  const page = useRef<ScrollViewInstance>(null);

  // The note that the server has: as long as nothing is changed, it is neither sent again nor lost.
  const [sent, setSent] = useState<{ comment: string; pictures: Picture[] }>();
  // The pictures are compared by identity, so a changed list must be a new array, or it would pass
  // for the one already sent. Before the first send `sent` is undefined and this is false.
  const isSent = sent?.comment === comment && sent.pictures === pictures;
  // Asked as a function, so the answer can be taken at the moment of leaving.
  useLeaveQuestion({ title: '평판 작성 화면을 나갈까요?', isNeeded: () => !isSent });

  const { mutate: save } = useSyncMutation('save_lesson_reputation', async () => {
    // The button is off while the comment is empty, but the user or the params may still be
    // missing; then nothing is sent and `sent` stays as it was.
    if (!user || !targetUser?.id || !type || !comment) return;
    // With no pictures `images` is undefined rather than an empty list.
    const answer = await LessonReputationApiService.Add({
      userId: user.id,
      targetUserId: targetUser.id,
      targetUserRole,
      type,
      comment,
      images: pictures.length ? pictures : undefined,
    });
    // `sent` isn't touched on a refusal, so the button stays on for another try and leaving still
    // asks.
    if (!answer.isSuccess) return sayRefusal(answer);
    // Set before the thanks, because `goBack` in that dialog would otherwise run into the question
    // about leaving. It keeps the very array that was sent, which the comparison above relies on.
    setSent({ comment, pictures });
    const title = '평판을 남겨주셔서 감사해요!';
    sayDone(navigation, title, () =>
      ShowConfirmDialog(navigation, {
        title,
        description: '벨모과외 고객센터에서 확인 후\n평판온도에 반영할게요.',
        isOutline: false,
        onButtonPress: navigation.goBack,
      }),
    );
  });

  // Just 'consulting_and_demo' has wording of its own; any other type, or none, reads as
  // 'class_and_finish'. This serves the placeholder alone: `save` sends `type` as it came.
  const phase = GetReputationType(type === 'consulting_and_demo' ? type : 'class_and_finish');
  return (
    <PageView
      title="평판 남기기"
      withKeyboard
      style={styles.page}
      toast={toast}
      toastPosition={ABOVE_PICTURE_BAR}
    >
      <HeaderAction disabled={!comment || isSent} onPress={() => void save()} />
      <ScrollView ref={page} contentContainerStyle={styles.content}>
        <Target user={targetUser} notes={notes} />
        <AttachedPictures pictures={pictures} onChange={setPictures} />
        <CommentBox
          label="평판"
          placeholder={`${isTutor ? '학생/학부모' : '선생님'}의 ${phase}에 대한 평판을 남겨주세요.\n작성해주신 내용은 어디에도 공개되지 않고 확실한 익명이 보장되며, 오직 평판 측정에만 사용됩니다.`}
          value={comment}
          page={page}
          onChange={setComment}
        />
      </ScrollView>
      <PictureBar count={`${pictures.length} / ${LIMIT}`} onPress={addPicture} />
    </PageView>
  );
}

/**
 * The page has no padding of its own, so the scroll view and the picture bar can reach its edges.
 */
const styles = {
  page: Style({ p: 0 }),
  content: Style({ layout: ['grow'] }),
};
