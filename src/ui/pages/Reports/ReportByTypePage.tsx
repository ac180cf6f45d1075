/*
 * Lets a member report another one with a type, a text and photos. The outer component checks the
 * params, and `Report` holds the form. The type is asked for in a sheet as the form opens, after
 * which the focus moves to the text. Submitting goes through one path: check what is missing,
 * send, then either show the refusal and stay or tell the opener and go back.
 */
import { useEffect, useRef } from 'react';
import { type TextInputInstance, View } from 'react-native';

import { useAppNavigation, useScreenParams, useWritten } from '@/platform/navigation';
import type { Picture } from '@/records/user';
import { UserApiService } from '@/services/UserApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { useLeaveQuestion } from '@/ui/components/dialogs/useLeaveQuestion';
import { PickerButton } from '@/ui/components/dropdown/PickerButton';
import { FormTitle } from '@/ui/components/forms/FormTitle';
import { ParagraphInput } from '@/ui/components/forms/ParagraphInput';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { Box } from '@/ui/components/layout/Box';
import { NoRecord } from '@/ui/components/layout/NoRecord';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';
import { PhotoTiles } from '@/ui/components/photos/PhotoTiles';
import { useReportTypeBottomSheet } from '@/ui/components/sheets/searchSheets';
import { DotText } from '@/ui/components/text/DotText';
import { sayOn } from '@/ui/components/toast/sayDone';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import type { ReportParams } from './params';

const room = { limitCount: 10, newestFirst: true };
/** By then the sheet has given the focus back. */
const TIME_TO_CLOSE = 100;

export default function ReportByTypePage() {
  const params = useScreenParams<'ReportByTypePage'>();
  const { targetUserId, targetUserType } = params;
  // Leaves before `Report` is mounted, so its hooks can count on both values. The id is compared
  // with `undefined`, so a falsy one such as 0 would still open the form.
  if (targetUserId === undefined || !targetUserType) return <NoRecord />;
  // What was written of one member must not be sent of another.
  return <Report key={targetUserId} {...params} {...{ targetUserId, targetUserType }} />;
}

/** Tells the staff of somebody. */
function Report({ targetUserId, targetUserType, onComplete }: ReportParams) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  const { toast, showToast } = usePageToast();
  const [type, setType] = useWritten('type', () => '');
  const [text, setText] = useWritten('text', () => '');
  const [images, setImages] = useWritten('images', (): Picture[] => []);
  useLeaveQuestion({
    title: '신고 작성 화면을 나갈까요?',
    // A chosen type alone is given up without asking. The text counts untrimmed, so even spaces
    // bring up the question.
    isNeeded: () => !!text || images.length > 0,
  });
  const field = useRef<TextInputInstance>(null);

  const askForType = useReportTypeBottomSheet({
    targetUserType,
    targetUserId,
    // Focusing at once would compete with the closing sheet. The `?.` covers a page that is gone
    // by the time the timer fires.
    onTypeSelected(name) {
      setType(name);
      setTimeout(() => field.current?.focus(), TIME_TO_CLOSE);
    },
  });
  // Runs once on mounting, and not at all if a type is already there. Later changes go through the
  // picker button.
  useEffect(() => {
    if (!type) askForType();
    // The form begins with this question.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  // The trimmed text is both what is checked and what is sent; the field keeps the text as typed.
  const comment = text.trim();
  // Names one gap at a time, the type before the text, and is `undefined` when the form is
  // complete. Photos are optional.
  const missing = !type
    ? '신고 유형을 선택해주세요.'
    : comment
      ? undefined
      : '신고 내용을 입력해주세요.';
  const { mutate: send } = useSyncMutation('report_by_type', async () => {
    // Needed although the submit button can be disabled: the button looks at the untrimmed text.
    // Three spaces enable it, but `comment` is then '' and the toast appears instead of a request.
    if (missing) return showToast(missing);
    // With no user at hand there is no sender to name, so nothing is sent.
    if (!user) return;
    // An empty choice goes out as `undefined`, not as an empty list.
    const photos = images.length ? images : undefined;
    const report = { userId: user.id, targetUserId, comment, type, images: photos };
    const answer = await UserApiService.DoReport(report);
    // A refusal ends here: the page stays open with what was written, and the opener is not told.
    if (!answer.isSuccess) return sayRefusal(answer, sayOn(navigation, showToast));
    // The opener is told before the page goes back, and after a success alone.
    onComplete?.();
    navigation.goBack();
  });

  return (
    <PageView title="신고" style={styles.page} toast={toast}>
      <HeaderAction
        name="제출"
        disabled={!type || !text}
        onPress={() => void send()}
        onDisabledPress={() => missing && showToast(missing)}
      />
      <ScrollView contentContainerStyle={styles.form}>
        <View style={styles.field}>
          <FormTitle isRequired>신고 유형</FormTitle>
          <PickerButton value={type} onPress={askForType} />
        </View>
        <View style={styles.field}>
          <FormTitle isRequired>신고 내용</FormTitle>
          <ParagraphInput
            ref={field}
            label="신고 내용"
            placeholder="신고 이유 및 정황 등을 자세히 설명해주시면 보다 정확한 신고 처리에 도움이 됩니다."
            value={text}
            onChangeText={setText}
          />
        </View>
        <View style={styles.field}>
          <FormTitle>사진자료 첨부</FormTitle>
          <PhotoTiles wraps {...room} hidesFullTile photos={images} onChange={setImages} />
        </View>
        <Box>
          <DotText>검토 및 처리 조치까지 영업일 기준 최대 3일이 소요됩니다.</DotText>
          <DotText>
            신고 내용에 대한 사실 관계 확인이 필요한 경우, 벨모과외 고객센터에서 연락을 드릴 수
            있습니다.
          </DotText>
        </Box>
      </ScrollView>
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  form: Style({ px: 16, py: 20, g: 40 }),
  field: Style({ g: 10 }),
};
