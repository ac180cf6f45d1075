/*
 * Lets the reviewed member write or edit one reply to a review. The text and pictures start from
 * the reply in the params, if there is one, and leave through a single mutation. That mutation
 * updates when the reply has an id and creates when it has none. Before an update it reads the
 * current reply again, so that only what was changed here is laid over it. A refusal keeps the
 * page open. After success the order is fixed: report the saved reply, go back, then call the
 * opener's `onSave`.
 */
import { useAppNavigation, useScreenParams, useWritten } from '@/platform/navigation';
import { LessonReviewApiService } from '@/services/LessonReviewApiService';
import { reviewReplySaved } from '@/state/changes/reviews';
import { findOwnTutor } from '@/state/changes/saveTutor';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { useUnsavedQuestion } from '@/ui/components/dialogs/useUnsavedQuestion';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { PageView } from '@/ui/components/layout/PageView';
import { CTextInput } from '@/ui/components/text/CTextInput';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { AttachedPictures } from '@/ui/components/writing/AttachedPictures';
import { ABOVE_PICTURE_BAR, PictureBar } from '@/ui/components/writing/PictureBar';
import { usePictures } from '@/ui/components/writing/usePictures';
import { sameId } from '@/utils/ids';
import { withOwnChanges } from '@/utils/ownChanges';

/**
 * Used twice: `usePictures` takes it as the cap, and the bar shows it as the total, so two
 * pictures read "2/6".
 */
const LIMIT = 6;
const texts = {
  title: '사진 선택',
  message: '첨부할 사진을 선택하세요',
  options: ['Camera', 'Gallery', 'Cancel'],
};

/** The reviewed member's public answer to a review. */
export default function LessonReviewReplyFormPage() {
  const { reviewId, reviewReply, onSave } = useScreenParams<'LessonReviewReplyFormPage'>();
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const [comment, setComment] = useWritten('comment', () => reviewReply?.comment ?? '');
  const { toast, showToast } = usePageToast();
  const first = reviewReply?.images;
  const { pictures, setPictures, addPicture } = usePictures({
    limit: LIMIT,
    showToast,
    first,
    texts,
  });
  useUnsavedQuestion([comment, pictures]);

  const { mutate: save } = useSyncMutation('save_lesson_review_reply', async () => {
    // Text is required and pictures alone are not enough, which matches the disabled header
    // action. A comment of spaces only still counts as text.
    if (!reviewId || !user || !comment) return;
    // The id decides both steps below: whether the current reply is read first, and which of the
    // two service calls is made. A new reply has nothing to compare with, so it goes on without a
    // request.
    const id = reviewReply?.id;
    // What was not changed here may have been, on another device.
    const known = id
      ? await LessonReviewApiService.GetList({ ...(await findOwnTutor()), needHidden: true })
      : { isSuccess: true };
    if (!known.isSuccess) return sayRefusal(known);
    // Stays undefined for a new reply, and also when the list no longer holds the review. In both
    // cases everything written here is sent as it stands.
    const now = known.reviews?.find((review) => sameId(review.id, reviewId))?.reply;
    const written = { comment, images: pictures.length ? pictures : undefined };
    // `now` can only be set after a read, and a read happens only when `reviewReply` has an id, so
    // the non-null assertion below holds.
    const body = {
      reviewId,
      userId: user.id,
      id,
      ...(now ? withOwnChanges(written, reviewReply!, now) : written),
    };
    const answer = await (id
      ? LessonReviewApiService.UpdateReviewReply(body)
      : LessonReviewApiService.SaveReviewReply(body));
    const { isSuccess, reply } = answer;
    // An answer that succeeds without a reply is handled as a refusal, because both steps after it
    // need the saved reply.
    if (!isSuccess || !reply) return sayRefusal(answer);
    reviewReplySaved(reviewId, reply);
    navigation.goBack();
    onSave?.(reply);
  });

  return (
    <PageView
      title="댓글 작성"
      withKeyboard
      style={styles.page}
      toast={toast}
      toastPosition={ABOVE_PICTURE_BAR}
    >
      <HeaderAction disabled={!comment} onPress={() => void save()} />
      <AttachedPictures pictures={pictures} onChange={setPictures} />
      <CTextInput
        multiline
        autoFocus
        aria-label="댓글"
        placeholder="내용 입력"
        value={comment}
        onChangeText={setComment}
        style={styles.input}
      />
      <PictureBar count={`${pictures.length}/${LIMIT}`} onPress={addPicture} />
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  input: Style({ layout: ['fit'], t: 'b1-r', m: 16, ty: 'top' }),
};
