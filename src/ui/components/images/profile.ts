import type { Member } from '@/records/member';
import { getDefault } from '@/theme/assets/getDefault';

/** What the profile pictures read of any record of a person. */
export type ProfileUser = Partial<
  Pick<Member, 'gender' | 'primaryProfileImage' | 'deletedAt' | 'isBlock'> & { userRole: string }
>;

export const defaultAvatar = (user?: ProfileUser | null) =>
  getDefault(user?.userRole, user?.gender);

export const photoOf = (user?: ProfileUser | null) => user?.primaryProfileImage?.fileUrl;

export const isHidden = (user?: ProfileUser | null) => !!(user?.deletedAt || user?.isBlock);
