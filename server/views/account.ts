/*
 * Turns a stored account into the shapes that are sent out: the session user, the entry for the
 * login page, and the member as others see them. loginUser gathers the account, its requests and,
 * for a tutor, the tutor record, and loginAccount builds on that result. memberSeenBy stands
 * apart, because it must hold back what only the owner may see and depends on who is looking.
 */
import type { Member } from '@/records/member';
import type { LoginUser } from '@/records/user';
import { isAccepted, type Account } from '../records/account';
import type { Town } from '../town';

/**
 * Undefined when the account has no entry for its studies, which differs from an entry that is
 * still undecided.
 */
export const univAuthStatus = (account: Account) =>
  account.authentications.find(({ type }) => type === 'auth_academic')?.state;

/** Identity and studies both proven: the tutor may send offers. */
export const isFullyAuthenticated = (account: Account) =>
  isAccepted(account, 'auth_self') && isAccepted(account, 'auth_academic');

/** The session user. */
export function loginUser(town: Town, account: Account): LoginUser {
  // The role decides, so a tutor record is looked up only while the account is a tutor's.
  const tutor = account.userRole === 'tutor' ? town.tutors.get(account.id) : undefined;
  const requests = town.requestsOf(account.id);
  // tutors is a list of one for a tutor and undefined for others. Requests and tutor are cut down
  // to the named fields, so a field added to the stored record does not appear here by itself.
  return {
    id: account.id,
    nickname: account.nickname,
    userRole: account.userRole,
    gender: account.gender,
    phoneNumber: account.phoneNumber,
    birthday: account.birthday,
    address: account.address,
    primaryProfileImage: account.primaryProfileImage,
    createdAt: account.createdAt,
    authName: account.authName,
    isAuth: isAccepted(account, 'auth_self'),
    authChild: isAccepted(account, 'auth_child')
      ? { type: 'auth_child', state: 'accept' }
      : undefined,
    isBlack: account.isBlack ?? false,
    blackReason: account.blackReason,
    isAgreeStandardRule: account.agreedStandardRuleAt !== undefined,
    hasEscrowRequest: requests.some(({ paymentMethod }) => paymentMethod === 'escrow'),
    requests: requests.map((request) => ({
      id: request.id,
      createdAt: request.createdAt,
      requirementState: request.requirementState,
      subjects: request.subjects,
      address: request.address,
      lessonGrade: request.lessonGrade,
      lessonGradeDepartment: request.lessonGradeDepartment,
    })),
    tutors: tutor && [
      {
        id: tutor.id,
        authAtOnce: isFullyAuthenticated(account),
        isEscrowAgreed: tutor.isEscrowAgreed,
        univAuthStatus: univAuthStatus(account),
        univInfo: tutor.univInfo,
        univGrade: tutor.univGrade,
        attendingState: tutor.attendingState,
        classInfo: {
          subjects: tutor.classInfo.subjects,
          addresses: tutor.classInfo.addresses,
        },
      },
    ],
  };
}

/** An account as the login page and the account chooser show it. */
export function loginAccount(town: Town, account: Account) {
  // The default turns the missing tutors of a student or parent into an empty list, so this shape
  // has a list in either case.
  const { requests, tutors = [], ...user } = loginUser(town, account);
  // The same URL goes out in two forms. Without a picture, userProfileImage is undefined as a
  // whole rather than an object without a URL.
  const fileUrl = account.primaryProfileImage?.fileUrl;
  return {
    ...user,
    requests,
    tutors,
    userProfileImage: fileUrl ? { fileUrl } : undefined,
    primaryProfileImageUrl: fileUrl,
    matchingCount: account.matchingCount,
    accessedAt: account.accessedAt,
    deletedAt: account.deletedAt,
  };
}

/** A member as another one sees them. */
export function memberSeenBy(town: Town, account: Account, viewerId?: string): Member {
  // Decides on the birthday too: others see it only once the member's identity has been accepted.
  const isAuth = isAccepted(account, 'auth_self');
  // The two block flags read the same table in opposite directions. Without a viewer both are
  // false. The phone number and the authenticated name are left out.
  return {
    id: account.id,
    nickname: account.nickname,
    userRole: account.userRole,
    gender: account.gender,
    birthday: isAuth ? account.birthday : undefined,
    primaryProfileImage: account.primaryProfileImage,
    isAuth,
    isBlock: town.hasMark(town.blocks, viewerId, account.id),
    isBlockedMe: town.hasMark(town.blocks, account.id, viewerId),
    isBlack: account.isBlack ?? false,
    deletedAt: account.deletedAt,
    accessedAt: account.accessedAt,
    temperatureChat: account.temperatureChat,
    temperatureLesson: account.temperatureLesson,
    matchingCount: account.matchingCount,
    averagePay: account.averagePay,
  };
}
