import { useEffect, useRef } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { SettingApiService } from '@/services/SettingApiService';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { UserService } from '@/storage/UserService';
import { Color } from '@/theme';
import { OpenConfirmBottomSheet } from '@/ui/components/sheets/OpenConfirmBottomSheet';

/**
 * Withdraws the member. From the server's yes on there is no account: the device forgets it at
 * once, in case the app ends here, and the session ends whichever way the farewell is closed.
 */
export function useExit() {
  const navigation = useAppNavigation();
  const { type = '', ment = '' } = useScreenParams<'ExitUserNoticePage'>();
  const { user, logout } = useLoginUser();
  const hasLeft = useRef(false);

  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (hasLeft.current) void logout();
      }),
    [navigation, logout],
  );

  const { mutate } = useSyncMutation('exit_user', async () => {
    if (!user || hasLeft.current) return;
    const { isSuccess, systemMessage } = await SettingApiService.ExitUser(user.id, type, ment);
    if (!isSuccess) return console.log('exit', systemMessage);
    hasLeft.current = true;
    await UserService.deleteUser().catch((error: unknown) => console.log('exit', error));
    OpenConfirmBottomSheet(navigation, {
      title: '회원탈퇴 처리가 완료되었어요',
      description: '그동안 벨모과외를 이용해주셔서 감사합니다.',
      isSingleButton: true,
      buttonProps: { title: '확인', buttonColor: Color.ZuzodiRizuz, textColor: Color.White },
    });
  });
  return () => void mutate();
}
