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
  MembershipList: [
    () => UserApiService.MembershipList(minji),
    { list: some({ level: 2, benefits: some({}) }), nextBenefits: [{ level: 4 }] },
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
  StdRuleAgree: [
    async () => {
      const { user: before } = await UserApiService.Init('305');
      return { ...(await UserApiService.StdRuleAgree('305')), before };
    },
    { ...done, before: { isAgreeStandardRule: false } },
    () => UserApiService.Init('305'),
    { user: { isAgreeStandardRule: true } },
  ],
  getConsultingIsVisited: [
    () => UserApiService.getConsultingIsVisited(gorae),
    { isVisited: false },
    async () => {
      await fetch(`${settings.servers.ConsultingWebServer}/calc/my/grade?userId=${gorae}`);
      return UserApiService.getConsultingIsVisited(gorae);
    },
    { isVisited: true },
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
  applyEvent: [
    () => UserApiService.applyEvent(doyun, 'goods'),
    { alertMessage: text, applyCount: 1 },
    () => UserApiService.getCanApplyEvent(doyun, 'goods'),
    { canApply: false, applyCount: 1 },
  ],
  ApplyNameCard: [
    () => UserApiService.ApplyNameCard({ userId: minji, namecardId: 1 }),
    { alertMessage: text },
    () => UserApiService.GetNameCardDetail(minji, 4),
    { item: { didApply: true } },
  ],
};
