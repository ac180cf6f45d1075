import type { ChatMember } from '@/records/chat';
import type { Member } from '@/records/member';
import type { LoginUser } from '@/records/user';
import type { AuthenticationItem, AuthenticationType } from '@/records/verification';
import type { Id } from '@/utils/ids';

import { isOpen } from './request';

const isIntroductionVerified = (user: LoginUser | undefined) =>
  user?.tutors?.[0]?.authAtOnce === true;

/** A tutor who may write to students and parents. */
export const isFullyVerified = (user: LoginUser | undefined) =>
  !!user?.isAuth && isIntroductionVerified(user);

/** The same, told from the checks themselves: the session hears of a new one only later. */
export function areChecksAccepted(checks: readonly AuthenticationItem[]): boolean {
  const isAccepted = (wanted: AuthenticationType) =>
    checks.find(({ type }) => type === wanted)?.state === 'accept';
  return isAccepted('auth_self') && isAccepted('auth_academic');
}

/** Tutors see each other once verified, students and parents while they look for a tutor. */
export const canSeeTutors = (
  user: LoginUser | undefined,
  requests: readonly Parameters<typeof isOpen>[0][] | undefined,
): boolean =>
  user?.userRole === 'tutor' ? isIntroductionVerified(user) : !!requests?.some(isOpen);

type Standing = Partial<Pick<Member, 'deletedAt' | 'isBlock' | 'nickname'>>;

/** What takes the place of the name of somebody who has left, or whom the viewer has blocked. */
export const nameInstead = ({ deletedAt, isBlock }: Standing = {}) =>
  deletedAt ? '탈퇴한 회원' : isBlock ? '차단한 회원' : undefined;

export const shownName = (user: Standing = {}) => nameInstead(user) ?? user.nickname;

const pages = {
  tutor: ['선생님', '소개서'],
  requester: ['회원', '모집공고'],
} as const;

/** Why somebody's page can't be opened; nothing where it can. */
export function closedPageText(
  { deletedAt, isBlock }: Standing = {},
  side: keyof typeof pages,
): string | undefined {
  const [who, page] = pages[side];
  const gone = deletedAt ? '탈퇴' : isBlock ? '차단' : undefined;
  return gone && `${gone}한 ${who}의 ${page}는 볼 수 없어요.`;
}

/** Of one of the two in a chat room. */
export const memberIdOf = ({ userId, user }: ChatMember): Id | undefined => userId ?? user?.id;
