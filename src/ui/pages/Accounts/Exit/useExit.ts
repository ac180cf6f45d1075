import { navigationRef, rootNavigation, useScreenParams } from '@/platform/navigation';
import { SettingApiService } from '@/services/SettingApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { logout } from '@/state/session/logout';
import { loadUser } from '@/state/session/session';
import { useLoginUser } from '@/state/session/useLoginUser';
import { UserService } from '@/storage/UserService';
import { green } from '@/ui/components/buttons/looks';
import { OpenConfirmBottomSheet } from '@/ui/components/sheets/openers';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

/** Ends the session whichever way the farewell is closed. */
function sayFarewell() {
  OpenConfirmBottomSheet(rootNavigation, {
    title: '회원탈퇴 처리가 완료되었어요',
    description: '그동안 벨모과외를 이용해주셔서 감사합니다.',
    isSingleButton: true,
    buttonProps: { title: '확인', ...green },
  });
  const stop = navigationRef.addListener('state', ({ data: { state } }) => {
    if (state?.routes.some(({ name }) => name === 'ConfirmBottomSheetModal')) return;
    stop();
    void logout();
  });
}

/**
 * Withdraws the member. From the server's yes on there is no account: the device forgets it at
 * once, in case the app ends here, and the farewell comes wherever the member has gone meanwhile.
 */
export function useExit() {
  const { type = '', ment = '' } = useScreenParams<'ExitUserNoticePage'>();
  const { user } = useLoginUser();
  const { mutate } = useSyncMutation('exit_user', async () => {
    if (!user) return;
    const answer = await SettingApiService.ExitUser(user.id, type, ment);
    // The account may be gone all the same, and the session with it.
    if (!answer.isSuccess) {
      sayRefusal(answer);
      return loadUser();
    }
    await UserService.deleteUser().catch((error: unknown) => console.log('exit', error));
    sayFarewell();
  });
  return () => void mutate();
}
