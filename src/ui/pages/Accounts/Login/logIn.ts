import { device } from '@/platform/device';
import type { AppNavigation } from '@/platform/navigation';
import { FirebaseHelper } from '@/platform/push';
import type { LoginAccount } from '@/records/account';
import { CTAApiService } from '@/services/CTAApiService';
import { UserService } from '@/storage/UserService';
import { LoginUserIDState } from '@/state/atoms/session';
import { store } from '@/state/store';
import { OpenMainPage, whenRequestQuestionIsDue } from '@/ui/pages/Main';

type Origin = 'loginByPhone' | 'login';

const recordOf = (account: LoginAccount, origin: Origin) => ({
  nickname: account.nickname ?? '',
  userRole: account.userRole || 'tutor',
  primaryProfileImageUrl:
    (origin === 'loginByPhone'
      ? account.userProfileImage?.fileUrl
      : account.primaryProfileImageUrl) ?? '',
});

async function isQuestionDue({ id }: LoginAccount) {
  let isDue = false;
  await whenRequestQuestionIsDue(id, true, () => (isDue = true)).catch((error: unknown) =>
    console.log('login', error),
  );
  return isDue;
}

/**
 * Signs the account in on this device and leaves the login, whatever fails on the way. The main
 * page takes up the session from the device.
 */
export async function logIn(navigation: AppNavigation, account: LoginAccount, origin: Origin) {
  // The server hears of it with the member's record.
  await FirebaseHelper.getToken();
  const isKept = await UserService.keepUser(account.id, recordOf(account, origin));
  // Without the record the session lasts as long as the app runs.
  if (!isKept) store.set(LoginUserIDState, account.id);

  const isTutor = account.userRole === 'tutor';
  if (isTutor && origin === 'loginByPhone') return OpenMainPage(navigation);
  const os = device.systemName;
  const { isSuccess } = await CTAApiService.mainCheck({ userId: account.id, os, test: true });
  const isAsked = !isTutor && isSuccess && (await isQuestionDue(account));
  OpenMainPage(navigation, isAsked ? { questionAfter: origin } : {});
}
