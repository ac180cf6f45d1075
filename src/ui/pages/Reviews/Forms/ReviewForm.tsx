/*
 * Shows the review form for both directions, with `kind` supplying the score fields, label width
 * and wording. All input lives in one `form` object that `change` patches, and the scores,
 * pictures and comment each write their own keys of it. Saving an existing review first reads what
 * the server holds, merges in the edits made here, then reduces the result to the fields of this
 * kind. A refusal at either request ends the save with the form still open. After success the
 * saved review is reported, the page goes back, and `onSave` is called last.
 */
import { useRef, useState } from 'react';
import { type ScrollViewInstance, View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonReview } from '@/records/review';
import { LessonReviewApiService } from '@/services/LessonReviewApiService';
import { reviewSaved } from '@/state/changes/reviews';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Radius, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { useLeaveQuestion } from '@/ui/components/dialogs/useLeaveQuestion';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { AttachedPictures } from '@/ui/components/writing/AttachedPictures';
import { CommentBox } from '@/ui/components/writing/CommentBox';
import { ScoreField } from '@/ui/components/writing/ScoreField';
import { withOwnChanges } from '@/utils/ownChanges';

import type { ReviewFormParams } from '../params';
import { readReview } from './readReview';
import { BEST, firstForm, hasBestScores, type ReviewKind, toSavedReview } from './reviewKinds';
import { Target } from './Target';

const notes = [
  '남겨주신 후기는 90일 이내에 언제든지 수정할 수 있어요.',
  '타인의 권리 침해 소지가 있는 경우 관련 법률에 따라 블라인드 처리되거나 삭제될 수 있어요.',
];
/**
 * Passes only the looks of the button and no `onPressConfirm`, so confirming the guide from here
 * leads to no further step in this form.
 */
const readGuide = {
  buttonName: '확인',
  buttonColor: Color.Grayscale_2,
  buttonTextColor: Color.Grayscale_6,
};

interface Props {
  kind: ReviewKind;
  /**
   * Partial, so each value may be absent. A missing `review` means that a new one is being
   * written.
   */
  params: Partial<ReviewFormParams>;
}

export function ReviewForm({ kind, params }: Props) {
  const { offerId, classId, targetUser, review, onSave } = params;
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  // Keeps the review as it was on the first render. It is the base that the edits are compared
  // with on saving, so it must not follow later params.
  const [opened] = useState(review);
  // For an existing review this starts as the very object in `opened`. That works because `change`
  // builds a new object each time and leaves the base untouched.
  const [form, setForm] = useState(() => firstForm(kind, opened));
  // Turned on when the comment box gets focus and off by a score below the best. The invitation
  // also needs all scores at the best, so focus alone does not show it.
  const [invitesToStore, setInvitesToStore] = useState(false);
  const page = useRef<ScrollViewInstance>(null);
  // Patches the latest held form rather than the one of this render, so two changes in quick
  // succession do not overwrite each other.
  const change = (changes: Partial<LessonReview>) => setForm((held) => ({ ...held, ...changes }));

  useLeaveQuestion({ title: '후기 작성 화면을 나갈까요?' });

  const { mutate: save } = useSyncMutation('save_lesson_review', async () => {
    // A comment is required, while scores and pictures alone are not enough. The comment box turns
    // an emptied text into undefined, which this check also stops.
    if (!user || !form.comment) return;
    const deal = { offerId, classId, userId: user.id };
    // What was not changed here may have been, on another device.
    const known = opened && (await readReview(deal));
    // For a new review `known` is undefined, so this check passes without any read having been
    // made.
    if (known && !known.isSuccess) return sayRefusal(known);
    const now = known?.review;
    // Merges only when there is both a base and a current review. If the read succeeds but finds
    // no review, the whole form is sent.
    const changed = opened && now ? withOwnChanges(form, opened, now) : form;
    // The ids come from `deal` and not from the form, so the review is saved under the same deal
    // and user that it was read with.
    const body = toSavedReview(kind, changed, deal);
    const answer = await LessonReviewApiService.Save(body);
    const { isSuccess, review: saved } = answer;
    if (!isSuccess || !saved) return sayRefusal(answer);
    reviewSaved(saved);
    navigation.goBack();
    onSave?.(saved);
  });

  return (
    <PageView title={review ? '후기 수정' : '후기 남기기'} withKeyboard style={styles.page}>
      <HeaderAction disabled={!form.comment} onPress={() => void save()} />
      <ScrollView ref={page} contentContainerStyle={styles.content}>
        <Target user={targetUser} notes={notes} />
        <TextButton
          {...outline}
          isSmall
          title="작성가이드"
          style={styles.guide}
          onPress={() => navigation.navigate('LessonReviewGuideBottomSheetModal', readGuide)}
        />
        <View style={styles.scores}>
          {kind.scores.map(([label, field]) => (
            <ScoreField
              key={field}
              label={label}
              labelWidth={kind.labelWidth}
              score={form[field]}
              onChange={(score) => {
                change({ [field]: score });
                // Raising the score again does not bring the invitation back by itself: going from
                // 10 to 8 and back to 10 leaves it hidden until the comment box gets focus once
                // more.
                if (score < BEST) setInvitesToStore(false);
              }}
            />
          ))}
        </View>
        {invitesToStore && hasBestScores(kind, form) && (
          <Text style={styles.invitation}>
            벨모과외에서 만난 {kind.counterpart} 만족스러운 수업을 진행하셨군요! 기회가 되실 때
            벨모과외 앱에도 별점을 주시면 큰 도움이 됩니다 :)
          </Text>
        )}
        <AttachedPictures pictures={form.images} onChange={(images) => change({ images })} />
        <CommentBox
          label="후기"
          placeholder={kind.placeholder}
          value={form.comment}
          page={page}
          onChange={(comment) => change({ comment: comment || undefined })}
          onFocus={() => setInvitesToStore(true)}
        />
      </ScrollView>
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  content: Style({ layout: ['grow'] }),
  guide: Style({ self: 'start', ml: 16, mt: 12 }),
  scores: Style({ g: 8, py: 24 }),
  invitation: Style({
    t: 'b2-r',
    mx: 16,
    mb: 12,
    p: 12,
    r: Radius.md,
    bgColor: Color.ZuzodiRizuz_L3,
    tColor: Color.ZuzodiRizuz_D1,
  }),
};
