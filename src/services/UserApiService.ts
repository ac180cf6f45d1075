import type { CertificationResult } from '@/records/account';
import type { AdBannerLists } from '@/records/banner';
import type {
  EventApplyStatus,
  MembershipBenefitGroup,
  MembershipStatus,
  NameCardApplyItem,
  NameCardDetail,
} from '@/records/membership';
import type { Member } from '@/records/member';
import type { UserNotice } from '@/records/notification';
import type { LessonRequest } from '@/records/request';
import type { LoginUser, Picture, UserRole } from '@/records/user';
import type { AuthenticationItem } from '@/records/verification';
import type { Id } from '@/utils/ids';

import { callerFindsOut, serverApi, type ServiceResult } from './serverApi';
import { StartApiService } from './StartApiService';

export interface BlockTarget {
  userId?: Id;
  targetUserId?: Id;
  state: boolean;
  /** The chats in which the member is blocked; "lesson" without a value. */
  type?: string;
}

interface UserReport {
  userId?: Id;
  targetUserId?: Id;
  comment?: string;
  type?: string;
  images?: Picture[];
}

interface UserChanges {
  nickname?: string;
  gender?: string;
  address?: { stateId?: string; cityId?: number; townId?: number };
  primaryProfileImage?: Picture;
}

/** Each request carries the viewer's own offer. */
export type BookmarkingMember = Member & { requests?: LessonRequest[] };

interface BookmarkingMembers {
  users: BookmarkingMember[];
  bookmarkCount: number;
}

const api = serverApi('UserServer');
const consulting = serverApi('ConsultingServer');

interface NewUser {
  phoneNumber?: string;
  fcmToken?: string;
}

/** The body of a signup holds the whole user; the push token travels in the query as well. */
const signup = (agreeMarketing: boolean, user: NewUser) =>
  api.post<{ user: LoginUser }>('/api/user/signup', {
    query: { agreeMarketing, newToken: user.fcmToken },
    body: { user },
    isQuiet: true,
  });

export const UserApiService = {
  Init: StartApiService.Init,
  UpdateFcmToken: StartApiService.UpdateFcmToken,
  getMemberCount: StartApiService.getMemberCount,

  RequestCertificationCode: (phoneNumber: string) =>
    api.post('/api/user/certification', { body: { phoneNumber } }),

  GetRandomNickname: (signal?: AbortSignal) =>
    api.get<{ nickname: string }>('/api/user/randomnickname', { signal }),

  CertificateUser: (phoneNumber: string, certCode: string) =>
    api.patch<Omit<CertificationResult, 'isSuccess' | 'systemMessage'>>('/api/user/certification', {
      body: { phoneNumber, certCode },
      isQuiet: true,
    }),

  SignupTutor: (agreeMarketing: boolean, user: NewUser, tutor: object) =>
    signup(agreeMarketing, { ...user, tutors: [tutor] } as object),

  SignupTuteeParents: (agreeMarketing: boolean, user: NewUser, request: object) =>
    signup(agreeMarketing, { ...user, requests: [request] } as object),

  GetList: (query: object, signal?: AbortSignal) =>
    api.get<BookmarkingMembers>('/api/user', { query, signal }),

  GetBlockUser: (userId: Id, signal?: AbortSignal) =>
    api.get<{ list: LoginUser[] }>('/api/user/block', { query: { userId }, signal }),

  DoBlock: ({ userId, targetUserId, state, type }: BlockTarget, signal?: AbortSignal) =>
    api.post('/api/user/block', {
      query: { userId, targetUserId, state, type: type || 'lesson' },
      needUsingAlertOrSystemMessage: true,
      signal,
    }),

  DoReport: (report: UserReport) =>
    api.post('/api/user/report', {
      query: {
        userId: report.userId,
        targetUserId: report.targetUserId,
        comment: report.comment,
      },
      body: { report },
      needUsingAlertOrSystemMessage: true,
    }),

  ModifyUser: ({
    userId,
    nickname,
    gender,
    address,
    primaryProfileImage,
  }: UserChanges & { userId: Id }) =>
    api.patch('/api/user/update', {
      query: { userId },
      body: { user: { nickname, gender, address, primaryProfileImage } },
      ...callerFindsOut,
    }),

  Membership: (userId: Id, signal?: AbortSignal) =>
    api.get<{ membership: MembershipStatus }>('/api/user/membership', {
      query: { userId },
      signal,
    }),

  MembershipList: (userId: Id, signal?: AbortSignal) =>
    api.get<{ list: MembershipBenefitGroup[]; nextBenefits: MembershipBenefitGroup[] }>(
      '/api/user/membershipBenefit',
      { query: { userId, ver: 2 }, signal },
    ),

  GetAutheticate: (
    { userId, userRole }: { userId: Id; userRole?: UserRole },
    signal?: AbortSignal,
  ) =>
    api.get<{ list: AuthenticationItem[] }>('/api/user/authentication', {
      query: { userId, userRole },
      signal,
    }),

  AutheticateUniversity: (auth: { userId: Id; authPhotos?: Picture[]; userMemo?: string }) =>
    api.post('/api/user/authentication/university', { body: { auth }, ...callerFindsOut }),

  /** One-time values for the check of the member, or of a child. */
  GetIdentityCheck: (
    query: { userId: Id; authChild: boolean; returnurl: string },
    signal?: AbortSignal,
  ) =>
    api.get<{ tokenVersionId: string; encData: string; integrityValue: string }>(
      '/api/user/authentication/nice',
      { query, signal },
    ),

  ConvertUserRole: (
    { userId, userRole }: { userId: Id; userRole: UserRole },
    signal?: AbortSignal,
  ) => api.get<{ id: Id }>('/api/user/change', { query: { userId, userRole }, signal }),

  UpdateUniversityFirst: ({ userId, departmentId }: { userId: Id; departmentId?: Id }) =>
    api.post('/api/user/authentication/university/first', { query: { userId, departmentId } }),

  GetUserNoticeList: (userId: Id, signal?: AbortSignal) =>
    api.get<{ list: UserNotice[] }>('/api/user/notice', { query: { userId }, signal }),

  StdRuleAgree: (userId: Id) =>
    api.post('/api/user/log', {
      query: { userId, type: 'agree_standard_regulations', isAgree: true },
    }),

  getStdRuleAgreeDate: (userId: Id, signal?: AbortSignal) =>
    api.get<{ agreed_at: string }>('/api/user/checkRule', { query: { userId }, signal }),

  sendUserOnline: (userId: Id, signal?: AbortSignal) =>
    api.get('/api/user/access', { query: { userId }, signal, needUsingAlertOrSystemMessage: true }),

  getConsultingIsVisited: (userId: Id, signal?: AbortSignal) =>
    consulting.get<{ isVisited: boolean }>('/user/visit', {
      query: { userId },
      needLoading: true,
      signal,
    }),

  ConfirmAuthChild: (item: object) =>
    api.post('/api/user/authentication/nice/agreeChild', { body: { item } }),

  GetAdBanner: (
    { userId, userRole, device }: { userId: Id; userRole: UserRole; device: 'android' | 'ios' },
    signal?: AbortSignal,
  ) =>
    api.get<AdBannerLists>('/api/user/adBanner', {
      query: { userId, userRole, device, ver: 6 },
      signal,
    }),

  GetCanSignUp: (id: Id) =>
    api.get<{ user: { canSignUpOtherAccount?: boolean } }>('/api/user', { query: { id } }),

  AddOtherAccount: (userId: Id, isAgree: boolean) =>
    api.post('/api/user/log', { query: { userId, type: 'signup_another_account', isAgree } }),

  getCanApplyEvent: (userId: Id, eventName: string) =>
    api.get<EventApplyStatus>('/api/user/event', {
      query: { userId, eventName },
      needUsingAlertOrSystemMessage: true,
    }),

  applyEvent: (userId: Id, eventName: string): Promise<ServiceResult<{ applyCount: number }>> =>
    api.post('/api/user/event', { query: { userId, eventName }, ...callerFindsOut }),

  GetNameCardDetail: (userId: Id, level: number, signal?: AbortSignal) =>
    api.get<{ item: NameCardDetail }>('/api/user/benefit/namecard', {
      query: { userId, level },
      signal,
    }),

  ApplyNameCard: (item: NameCardApplyItem) =>
    api.post('/api/user/benefit/namecard', { body: { item }, ...callerFindsOut }),
};
