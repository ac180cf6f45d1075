/*
 * Asks a member to confirm the change to a tutor's account, then sends the request for the
 * logged-in user. Any reply closes the sheet and reports to the opener through onComplete, while
 * the close button only goes back and reports nothing. The opener therefore learns of a refusal,
 * but not of a sheet that was dismissed.
 */
import { useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { UserApiService } from '@/services/UserApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Text } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';
import { lightGreen } from '@/ui/components/buttons/looks';
import { Utility } from '@/utils/Utility';

/** Turns the account of a student or parent into a tutor's. */
export default function ConfirmActiveTutorModal() {
  const navigation = useAppNavigation();
  const { onComplete } = useCheckedParams<'ConfirmActiveTutorModal'>();
  const { user } = useLoginUser();

  const { mutate } = useSyncMutation('convert_user_role', async () => {
    // Without a user the sheet stays open and the opener hears nothing.
    if (!user) return;
    // If this call throws, the lines below are skipped: the sheet stays open and onComplete is not
    // called.
    const { isSuccess, id } = await UserApiService.ConvertUserRole({
      userId: user.id,
      userRole: 'tutor',
    });
    // A refusal has shown its message; an answer without an introduction has none.
    if (isSuccess && !id) Utility.NormalToast(API_CALL_NOT_SUCCESS_MESSAGE);
    // Goes back before answering, so a callback that navigates does not have its new screen
    // removed by this goBack. The id is passed on only if the reply is a success as well: a
    // refusal carrying id 77 does not hand over 77.
    navigation.goBack();
    onComplete?.(isSuccess && id ? id : '');
  });

  return (
    <BottomSheet
      title="과외 선생님으로 활동하실 건가요?"
      backButtonEnabled={false}
      contentContainerStyle={styles.body}
    >
      <Text style={styles.text}>
        선생님으로 활동하기 위해 계정을 전환하시면{' '}
        <Text style={styles.warning}>학생/학부모로 활동이 불가능</Text>
        해요. 또, 기존에 등록한 과외 모집공고와 진행중인 채팅 내역에 접근하실 수 없어요.
      </Text>
      <ButtonRow style={styles.buttons}>
        <TextButton {...lightGreen} title="닫기" style={Layout.fit} onPress={navigation.goBack} />
        <TextButton title="선생님으로 활동" style={Layout.fit} onPress={() => void mutate()} />
      </ButtonRow>
    </BottomSheet>
  );
}

const styles = {
  body: Style({ px: 16, pt: 16, pb: 8 }),
  text: Style({ t: 'h3-r', tx: 'center', tColor: Color.Grayscale_7 }),
  warning: { color: Color.ZidudiVov },
  buttons: Style({ g: 8, mt: 28 }),
};
