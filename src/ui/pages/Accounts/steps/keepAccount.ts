/*
 * Stores a new account under its id through UserService; a missing nickname or picture becomes an
 * empty text, while a missing role is passed on as undefined.
 */
import type { UserRole } from '@/records/user';
import { UserService } from '@/storage/UserService';
import type { Id } from '@/utils/ids';

interface NewAccount {
  id: Id;
  nickname?: string;
  userRole?: UserRole;
  pictureUrl?: string;
}

/** Keeps the new account on this device. */
export const keepAccount = (account: NewAccount) =>
  UserService.keepUser(account.id, {
    nickname: account.nickname ?? '',
    userRole: account.userRole,
    primaryProfileImageUrl: account.pictureUrl ?? '',
  });
