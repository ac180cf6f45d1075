/*
 * Lets a member rename a class. The field starts from the title in the shared `classes` records,
 * and saving sends the new one to the server before it is written back to those records. A refusal
 * is told in a toast and leaves both the record and the typed text as they were.
 */
import { useState } from 'react';

import { useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { classes } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { quiet } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { FormTextInputWithDelete } from '@/ui/components/forms/FormTextInput';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

/** Members name their classes as they like. */
export default function ChangeEscrowClassTitleBottomSheetModal() {
  const navigation = useAppNavigation();
  const { classId } = useCheckedParams<'ChangeEscrowClassTitleBottomSheetModal'>('classId');
  const { toast, showToast } = usePageToast();
  const { user } = useLoginUser();
  // The function form reads the record on the first render only, so a later change to it does not
  // replace what is being typed. A class that is not held, or has no title yet, starts with an
  // empty field.
  const [title, setTitle] = useState(() => classes.get(classId)?.title ?? '');

  const { mutate: save } = useSyncMutation('update_class_title', async () => {
    // The button already stops blank titles, since '   ' trims to ''. This check adds the missing
    // user or class id, and narrows the types for the call below.
    if (!user || !classId || !title) return;
    // The user id goes along with the class id, as the name belongs to the member who gives it.
    const answer = await EscrowLessonClassApiService.updateClassTitle(user.id, classId, title);
    if (!answer.isSuccess) return sayRefusal(answer, showToast);
    // Written only after the server has accepted, so a refused title does not get into the records
    // that other screens share. Only `title` is passed on as changed.
    classes.change(classId, { title });
    navigation.goBack();
  });

  // Cancelling just goes back: the typed title lives in this sheet's state and is lost with it.
  return (
    <BottomSheet
      title="수업명 변경"
      backButtonEnabled={false}
      toast={toast}
      toastPosition={styles.toast}
      contentContainerStyle={styles.body}
    >
      <FormTextInputWithDelete
        inputProps={{
          value: title,
          onChangeText: setTitle,
          autoFocus: true,
          'aria-label': '수업명',
        }}
        showDeleteBtn
        onPressDeleteBtn={() => setTitle('')}
      />
      <ButtonRow style={styles.buttons}>
        <TextButton title="취소" {...quiet} style={styles.cancel} onPress={navigation.goBack} />
        <TextButton
          title="완료"
          disabled={!title.trim()}
          style={Layout.fit}
          onPress={() => void save()}
        />
      </ButtonRow>
    </BottomSheet>
  );
}

const styles = {
  toast: { b: 70 },
  body: Style({ px: 16, pt: 24, pb: 16 }),
  buttons: Style({ g: 8, mt: 36 }),
  cancel: Style({ w: 100 }),
};
