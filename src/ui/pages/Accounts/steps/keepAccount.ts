import type { UserRole } from '@/records/user';
import { StartApiService } from '@/services/StartApiService';
import { UserService } from '@/storage/UserService';
import type { Id } from '@/utils/ids';

interface NewAccount {
  id: Id;
  nickname?: string;
  userRole?: UserRole;
  pictureUrl?: string;
}

/** Keeps the new account on this device and tells the server where its notices go. */
export async function keepAccount(account: NewAccount, fcmToken?: string) {
  await UserService.keepUser(account.id, {
    nickname: account.nickname ?? '',
    userRole: account.userRole,
    primaryProfileImageUrl: account.pictureUrl ?? '',
  });
  if (fcmToken) void StartApiService.UpdateFcmToken(account.id, fcmToken);
}
