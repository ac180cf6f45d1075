import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { UserApiService } from '@/services/UserApiService';
import { settings } from '@/settings';
import { SEOUL } from '../scenarios/build';
import {
  done,
  doyun,
  fileData,
  gorae,
  haeun,
  jiwoo,
  logged,
  minji,
  NEW_PHONE,
  seojun,
  some,
  stage,
  state,
  text,
  type Rows,
} from './rows';

export const users: Rows<typeof UserApiService> = {
  RequestCertificationCode: [
    () => UserApiService.RequestCertificationCode(NEW_PHONE),
    done,
    () => stage.servers.control('GET', 'sms', { query: { phoneNumber: NEW_PHONE } }),
    { code: expect.stringMatching(/^\d{4}$/) },
  ],
  CertificateUser: [
    async () => {
      const phoneNumber = '01000000302';
      await UserApiService.RequestCertificationCode(phoneNumber);
      const { code } = await stage.servers.control('GET', 'sms', { query: { phoneNumber } });
      return UserApiService.CertificateUser(phoneNumber, code);
    },
    {
      users: [
        { userRole: 'tutor', tutors: [{ id: '104' }] },
        { id: jiwoo, nickname: text },
      ],
    },
  ],
  GetRandomNickname: [() => UserApiService.GetRandomNickname(), { nickname: text }],
  SignupTutor: [
    async () => {
      await stage.servers.certify(NEW_PHONE);
      const user = { phoneNumber: NEW_PHONE, userRole: 'tutor', nickname: '새쌤' };
      return UserApiService.SignupTutor(true, user, { classInfo: { minPayPrice: 40 } });
    },
    { user: { id: text, nickname: '새쌤' } },
    ({ user }) => LessonTutorApiService.GetMyTutor(user.id),
    { tutor: { classInfo: { minPayPrice: 40 } } },
  ],
  SignupTuteeParents: [
    async () => {
      await stage.servers.certify(NEW_PHONE);
      const user = { phoneNumber: NEW_PHONE, userRole: 'tutee', fcmToken: 't' };
      return UserApiService.SignupTuteeParents(false, user, { lessonGradeId: 5 });
    },
    { user: { id: text, nickname: text, requests: [{ id: text, lessonGrade: { id: 5 } }] } },
    ({ user }) => UserApiService.Init(user.id),
    { user: { userRole: 'tutee' } },
  ],
  UpdateFcmToken: [
    () => UserApiService.UpdateFcmToken(minji, 'new'),
    done,
    state('members'),
    logged({ id: minji, devices: ['new'] }),
  ],
  Init: [
    () => UserApiService.Init(minji),
    {
      user: {
        id: minji,
        isBlack: false,
        isAgreeStandardRule: true,
        primaryProfileImage: { fileUrl: expect.stringMatching(/^http/) },
        tutors: [{ id: minji, univAuthStatus: 'accept', classInfo: { subjects: some({}) } }],
      },
    },
  ],
  GetList: [
    () => UserApiService.GetList({ page: 1, userId: minji, isBookmarked: true }),
    { bookmarkCount: 2, users: some({ id: seojun, requests: some({ id: '3011' }) }) },
    () => UserApiService.GetList({ page: 2, userId: minji, isBookmarked: true }),
    { users: [] },
  ],
  GetBlockUser: [() => UserApiService.GetBlockUser(minji), { list: [] }],
  DoBlock: [
    () => UserApiService.DoBlock({ userId: minji, targetUserId: gorae, state: true }),
    done,
    () => UserApiService.GetBlockUser(minji),
    { list: [{ id: gorae, nickname: text }] },
  ],
  DoReport: [
    () => UserApiService.DoReport({ userId: minji, targetUserId: gorae, comment: '광고' }),
    { systemMessage: text },
    state('logs'),
    logged({ kind: 'report', comment: '광고' }),
  ],
  ModifyUser: [
    () => UserApiService.ModifyUser({ userId: gorae, address: { stateId: SEOUL, cityId: 13 } }),
    done,
    () => UserApiService.Init(gorae),
    { user: { nickname: '고래밥', address: { city: { name: '마포구' } } } },
  ],
  Membership: [
    () => UserApiService.Membership(minji),
    { membership: { level: 3, point: 268_000, matchingCount: 14, pointList: some({}) } },
  ],
  MembershipList: [
    () => UserApiService.MembershipList(minji),
    { list: some({ level: 2, benefits: some({}) }), nextBenefits: [{ level: 4 }] },
  ],
  GetAutheticate: [
    () => UserApiService.GetAutheticate({ userId: haeun, userRole: 'tutor' }),
    {
      list: [
        { type: 'auth_self', state: 'accept' },
        { type: 'auth_academic', state: 'reject', rejectMent: text },
      ],
    },
  ],
  AutheticateUniversity: [
    () => UserApiService.AutheticateUniversity({ userId: haeun, authPhotos: [{ fileData }] }),
    done,
    () => UserApiService.GetAutheticate({ userId: haeun }),
    { list: some({ type: 'auth_academic', state: 'waiting' }) },
  ],
  UpdateUniversityFirst: [
    () => UserApiService.UpdateUniversityFirst({ userId: haeun, departmentId: 6042 }),
    done,
    () => LessonTutorApiService.GetMyTutor(haeun),
    {
      tutor: {
        univInfo: { id: 127, campus: { id: 150, department: { id: 6042, name: '수학교육과' } } },
      },
    },
  ],
  ConfirmAuthChild: [
    () => UserApiService.ConfirmAuthChild({ userId: jiwoo, agree: true }),
    done,
    () => UserApiService.Init(jiwoo),
    { user: { authChild: { state: 'accept' } } },
  ],
  ConvertUserRole: [
    () => UserApiService.ConvertUserRole({ userId: gorae, userRole: 'tutor' }),
    { id: text },
    ({ id }) => LessonTutorApiService.GetDetail({ tutorId: id }),
    { tutor: { user: { nickname: '고래밥' } } },
  ],
  GetUserNoticeList: [
    () => UserApiService.GetUserNoticeList(jiwoo),
    { list: [{ title: text, ment: text, createdAt: text, isNew: true, landing: text }] },
  ],
  StdRuleAgree: [
    async () => {
      await stage.servers.certify(NEW_PHONE);
      const user = { phoneNumber: NEW_PHONE, userRole: 'tutee' };
      const { user: member } = await UserApiService.SignupTuteeParents(false, user, {});
      const agreed = await UserApiService.StdRuleAgree(member!.id);
      return { ...agreed, before: member!.isAgreeStandardRule, userId: member!.id };
    },
    { ...done, before: false },
    ({ userId }) => UserApiService.Init(userId),
    { user: { isAgreeStandardRule: true } },
  ],
  getStdRuleAgreeDate: [() => UserApiService.getStdRuleAgreeDate(minji), { agreed_at: text }],
  sendUserOnline: [() => UserApiService.sendUserOnline(minji), done],
  getConsultingIsVisited: [
    () => UserApiService.getConsultingIsVisited(gorae),
    { isVisited: false },
    async () => {
      await fetch(`${settings.servers.ConsultingWebServer}/calc/my/grade?userId=${gorae}`);
      return UserApiService.getConsultingIsVisited(gorae);
    },
    { isVisited: true },
  ],
  getMemberCount: [
    () => UserApiService.getMemberCount(),
    {
      tuteeCount: expect.any(Number),
      parentCount: expect.any(Number),
      tutorCount: expect.any(Number),
    },
  ],
  GetAdBanner: [
    () => UserApiService.GetAdBanner({ userId: minji, userRole: 'tutor', device: 'ios' }),
    {
      chatList: some({ id: 2 }),
      mainList: some({ mainTitle: text, imageUrl: text, landingType: text, landingUrl: text }),
      rankingList: some({ id: 2 }),
    },
  ],
  GetCanSignUp: [
    () => UserApiService.GetCanSignUp(gorae),
    { user: { canSignUpOtherAccount: true } },
    () => UserApiService.GetCanSignUp(jiwoo),
    { user: { canSignUpOtherAccount: false } },
  ],
  AddOtherAccount: [
    () => UserApiService.AddOtherAccount(gorae, true),
    done,
    state('logs'),
    logged({ kind: 'signup_another_account', userId: gorae, isAgree: true }),
  ],
  getCanApplyEvent: [
    () => UserApiService.getCanApplyEvent(doyun, 'goods'),
    { canApply: true, membershipLevel: 1, isEndEvent: false, applyCount: 0 },
  ],
  applyEvent: [
    () => UserApiService.applyEvent(doyun, 'goods'),
    { alertMessage: text, applyCount: 1 },
    () => UserApiService.getCanApplyEvent(doyun, 'goods'),
    { canApply: false, applyCount: 1 },
  ],
  GetNameCardDetail: [
    () => UserApiService.GetNameCardDetail(minji, 4),
    { item: { canApply: false, didApply: false, card: some({}), applyItem: { userId: minji } } },
  ],
  ApplyNameCard: [
    () => UserApiService.ApplyNameCard({ userId: minji, namecardId: 1 }),
    { alertMessage: text },
    () => UserApiService.GetNameCardDetail(minji, 4),
    { item: { didApply: true } },
  ],
};
