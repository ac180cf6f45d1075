import type { ChatMember, ChatRoom } from '@/records/chat';
import type { LessonType } from '@/records/matching';
import type { LessonOffer } from '@/records/offer';
import type { LessonRequest } from '@/records/request';
import { GetGender } from '@/utils/labels';
import { getUniversityInfoText } from '@/utils/universityText';
import { isFinished, isRunningClass } from '@/rules/class';
import { nameInstead } from '@/rules/member';

export type ChatRoomBody = 'academy' | 'admin' | 'tutor' | 'request';

/** What stands below the header of a room, by whom the member talks to. */
export function bodyOf(target: ChatMember, isAcademy: boolean): ChatRoomBody | undefined {
  if (isAcademy) return 'academy';
  switch (target.userRole) {
    case 'admin':
    case 'tutor':
      return target.userRole;
    case 'tutee':
    case 'parent':
      return 'request';
    default:
      return undefined;
  }
}

const join = (parts: readonly (string | undefined)[], between = ' ') =>
  parts.filter(Boolean).join(between);

/** Whose lessons the talk is about: 고2 여자 엄마 */
function describeRequest(
  { lessonGrade, gender }: Pick<LessonRequest, 'lessonGrade' | 'gender'>,
  { user }: ChatMember,
) {
  const parent = user?.userRole === 'parent' ? GetGender(user.gender, 'parent') : undefined;
  return join([lessonGrade?.name, GetGender(gender), parent]);
}

/** The line below the other member's name. */
export function describeMember(
  target: ChatMember,
  { lessonOffer: offer }: Pick<ChatRoom, 'lessonOffer'>,
  isAcademy: boolean,
): string | undefined {
  const { user, userRole } = target;
  const instead = user && nameInstead(user);
  if (instead) return `${instead}입니다.`;
  if (isAcademy) return target.description;
  if (userRole === 'admin') return '벨모과외 공식 계정';
  const { univInfo, univGrade } = offer?.tutor ?? {};
  if (userRole === 'tutor' && univInfo) {
    const school = [getUniversityInfoText(univInfo), univInfo.campus?.department?.name];
    return join([join([...school, univGrade?.name]), GetGender(user?.gender)], ', ');
  }
  return offer?.request && user ? describeRequest(offer.request, target) : undefined;
}

/** The same line in the room's menu, which tells the whole name of the university. */
export function describeInMenu(
  target: ChatMember,
  { lessonOffer: offer }: Pick<ChatRoom, 'lessonOffer'>,
): string | undefined {
  const role = target.user?.userRole;
  const { univInfo } = offer?.tutor ?? {};
  if (role === 'tutor' && offer?.tutorId && univInfo) {
    return join([univInfo.name, univInfo.campus?.name, univInfo.campus?.department?.name]);
  }
  const isOfRequest = (role === 'tutee' || role === 'parent') && offer?.requestId;
  return isOfRequest && offer.request ? describeRequest(offer.request, target) : undefined;
}

/** What kind of lessons the two have agreed on, as far as they have. */
export function agreedLessonType({ matching }: Partial<LessonOffer>): LessonType | undefined {
  if (matching?.completedAt) return matching.lessonType;
  return matching?.demoClassKey ? 'demo_class' : undefined;
}

/** The profile of a tutor who is still there and has not shut the viewer out. */
export const hasOpenProfile = ({ userRole, user }: ChatMember): boolean =>
  userRole === 'tutor' && !user?.deletedAt && !user?.isBlockedMe;

export type DealStatus = 'failed' | 'safePaymentOngoing' | 'safePaymentEnded';

/** How far the deal of a room has come, where a label of its own says so. */
export function dealStatus({
  matchingState,
  paymentMethod,
  classes = [],
}: Partial<LessonOffer>): DealStatus | undefined {
  if (matchingState === 'matching_not') return 'failed';
  if (paymentMethod !== 'escrow') return undefined;
  if (classes.some(isRunningClass)) return 'safePaymentOngoing';
  return classes.some(isFinished) ? 'safePaymentEnded' : undefined;
}
