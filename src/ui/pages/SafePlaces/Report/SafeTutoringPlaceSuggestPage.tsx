/*
 * Collects a written report about one place, with up to ten pictures, and sends it to the server.
 * Text and pictures are held here: the header action sends them once there is some text, while the
 * picture bar adds pictures and the row of attached ones changes them. A refused report leaves the
 * form open with what was written; an accepted one closes it and then tells the opener.
 */
import { View } from 'react-native';

import { useAppNavigation, useScreenParams, useWritten } from '@/platform/navigation';
import { LessonApiService } from '@/services/LessonApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout, Style } from '@/theme';
import { useLeaveQuestion } from '@/ui/components/dialogs/useLeaveQuestion';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { PageView } from '@/ui/components/layout/PageView';
import { useIsCramped } from '@/ui/components/layout/useIsCramped';
import { CTextInput } from '@/ui/components/text/CTextInput';
import { DotText } from '@/ui/components/text/DotText';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { AttachedPictures } from '@/ui/components/writing/AttachedPictures';
import { ABOVE_PICTURE_BAR, PictureBar } from '@/ui/components/writing/PictureBar';
import { usePictures } from '@/ui/components/writing/usePictures';

/**
 * Both the picker and the counter in the bar read this, so "3/10" and the real limit can't drift
 * apart.
 */
const LIMIT = 10;
const notes = [
  '혹시 이 장소에 대한 정보가 달라졌거나, 수정할 사항이 있다면 언제든 제보해 주세요.',
  '폐업, 안전 문제 등 중요한 정보가 있다면 제보해 주세요. 여러분의 제보가 다른 회원분들이 더 안전하고 정확한 정보를 바탕으로 장소를 선택하는 데 큰 도움이 됩니다.',
];

/** Tells the staff what is wrong or new about a place. */
export default function SafeTutoringPlaceSuggestPage() {
  const { placeId, onComplete } = useScreenParams<'SafeTutoringPlaceSuggestPage'>();
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  const [ment, setMent] = useWritten('ment', () => '');
  const { toast, showToast } = usePageToast();
  const { pictures, setPictures, addPicture } = usePictures({ limit: LIMIT, showToast });
  // Nothing but a report on its way is worth a question.
  useLeaveQuestion({ title: '제보 화면을 나갈까요?', isNeeded: () => false });

  const { mutate: send } = useSyncMutation(['report_place', placeId], async () => {
    // `Number(undefined)` is NaN and NaN > 0 is false, so a missing id, a zero or a text that is
    // no number ends here without a request.
    if (!user || !(Number(placeId) > 0)) return;
    const answer = await LessonApiService.reportSafeTutoringPlace({
      placeId: Number(placeId),
      userId: String(user.id),
      ment,
      images: pictures.length ? pictures : undefined,
    });
    // An `alertMessage` counts as a refusal even beside `isSuccess`: the form then stays open, and
    // `onComplete` is not called.
    if (!answer.isSuccess || answer.alertMessage) return sayRefusal(answer, showToast);
    // The form goes first, then the opener is told: what `onComplete` shows belongs to the page
    // beneath.
    navigation.goBack();
    onComplete?.();
  });

  // In a cramped layout the notes give way, which leaves their room to the text and the pictures.
  const isCramped = useIsCramped();
  return (
    <PageView
      title="제보하기"
      withKeyboard
      style={Layout.noPadding}
      toast={toast}
      toastPosition={ABOVE_PICTURE_BAR}
    >
      <HeaderAction
        name="제출"
        disabled={!ment}
        onPress={() => void send()}
        onDisabledPress={() => showToast('제보하실 내용을 입력해주세요.')}
      />
      {!isCramped && (
        <View style={styles.notes}>
          {notes.map((note) => (
            <DotText key={note}>{note}</DotText>
          ))}
        </View>
      )}
      <AttachedPictures pictures={pictures} onChange={setPictures} />
      <CTextInput
        multiline
        aria-label="제보 내용"
        placeholder="안전한 과외장소를 위해 제보할 내용을 작성해주세요. 작성해주신 내용은 검토 후에 반영됩니다. "
        value={ment}
        onChangeText={setMent}
        style={styles.input}
      />
      <PictureBar count={`${pictures.length}/${LIMIT}`} onPress={addPicture} />
    </PageView>
  );
}

const styles = {
  notes: Style({ px: 12, py: 16, g: 6 }),
  input: Style({ layout: ['fit'], t: 'b1-r', minH: 120, m: 16, ty: 'top' }),
};
