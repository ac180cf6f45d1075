/*
 * Gives the expected answers for operations of the user and start services, with a follow-up
 * wherever an effect has to be seen afterwards. Effects are read through another service call,
 * through the control routes for text messages, or through the stored collections by way of the
 * shared stage. Several rows first bring the town into the state they need, such as a certified
 * number or an ended event, and the order of those awaited steps is part of what they check. The
 * servers on the stage must be open before a row runs.
 */
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { StartApiService } from '@/services/StartApiService';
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

/**
 * The intersection lets one table hold operations of both services. Rows are optional in the type,
 * so an operation without one still compiles.
 */
export const users: Rows<typeof UserApiService & typeof StartApiService> = {
  RequestCertificationCode: [
    () => UserApiService.RequestCertificationCode(NEW_PHONE),
    done,
    () => stage.servers.control('GET', 'sms', { query: { phoneNumber: NEW_PHONE } }),
    { code: expect.stringMatching(/^\d{4}$/) },
  ],
  CertificateUser: [
    async () => {
      // Two accounts share this number, a tutor and the member 302, so the answer has to list
      // both.
      const phoneNumber = '01000000302';
      // The control route looks up the code stored for a number, so it has to be requested first;
      // otherwise the code read next would be undefined.
      await UserApiService.RequestCertificationCode(phoneNumber);
      const { code } = await stage.servers.control('GET', 'sms', { query: { phoneNumber } });
      // The code comes from the stored certification and not from a constant, so the row holds
      // whatever digits were drawn.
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
      // Sign-up follows the certification of the same number, so both steps use the one constant.
      await stage.servers.certify(NEW_PHONE);
      const user = { phoneNumber: NEW_PHONE, userRole: 'tutor', nickname: '새쌤' };
      // The price is sent beside the user, not inside it, and the follow-up finds it again under
      // the id that the sign-up answered.
      return UserApiService.SignupTutor(true, user, { classInfo: { minPayPrice: 40 } });
    },
    { user: { id: text, nickname: '새쌤' } },
    ({ user }) => LessonTutorApiService.GetMyTutor(user.id),
    { tutor: { classInfo: { minPayPrice: 40 } } },
  ],
  SignupTuteeParents: [
    async () => {
      // The town is new for every row, so this number can be used for a sign-up here as well as in
      // the tutor's row.
      await stage.servers.certify(NEW_PHONE);
      const user = { phoneNumber: NEW_PHONE, userRole: 'tutee', fcmToken: 't' };
      // Grade 5 must come back inside a request of the new user, so this sign-up creates a first
      // request along with the account. No nickname is sent, yet the answer must have one: the
      // server has to supply it.
      return UserApiService.SignupTuteeParents(false, user, { lessonGradeId: 5 });
    },
    { user: { id: text, nickname: text, requests: [{ id: text, lessonGrade: { id: 5 } }] } },
    ({ user }) => StartApiService.Init(user.id),
    { user: { userRole: 'tutee' } },
  ],
  UpdateFcmToken: [
    () => StartApiService.UpdateFcmToken(minji, 'new'),
    done,
    state('members'),
    logged({ id: minji, devices: ['new'] }),
  ],
  Init: [
    () => StartApiService.Init(minji),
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
    () => StartApiService.Init(gorae),
    { user: { nickname: '고래밥', address: { city: { name: '마포구' } } } },
  ],
  Membership: [
    () => UserApiService.Membership('110'),
    {
      membership: {
        level: 4,
        point: 612_500,
        pointList: some({ nickname: '별이엄마', point: 37_500 }),
      },
    },
  ],
  MembershipList: [
    async () => ({
      ...(await UserApiService.MembershipList(minji)),
      ofParent: await UserApiService.MembershipList(seojun),
    }),
    {
      list: [{ level: 3 }, { level: 2 }, { level: 1 }, { level: 0 }],
      nextBenefits: [{ level: 4, benefits: [{ id: 149 }] }, { level: 5 }, { level: 6 }],
      ofParent: { nextBenefits: [{ level: 3 }, { level: 4, benefits: [{ id: 141 }] }] },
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
    () => StartApiService.Init(jiwoo),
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
      // The state before the agreement is read first and carried along in the answer, since the
      // follow-up can show only the state after it. Together they prove a change from false to
      // true, and not merely a flag that was set all along.
      const { user: before } = await StartApiService.Init('305');
      return { ...(await UserApiService.StdRuleAgree('305')), before };
    },
    { ...done, before: { isAgreeStandardRule: false } },
    () => StartApiService.Init('305'),
    { user: { isAgreeStandardRule: true } },
  ],
  getConsultingIsVisited: [
    () => UserApiService.getConsultingIsVisited(gorae),
    { isVisited: false },
    async () => {
      // Opening the page is what counts as the visit; its content is not looked at. The request is
      // awaited before the question is put again, or the answer could still be false.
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
    done,
    async () => {
      // Read while the event is running and after the first entry, so canApply is false because
      // this member has entered and not because the event is over.
      const entered = await UserApiService.getCanApplyEvent(doyun, 'goods');
      // A second entry during the event has to be refused with a message.
      const again = await UserApiService.applyEvent(doyun, 'goods');
      // The control route writes these fields over the stored event, which moves its end into the
      // past. From here on the same call is accepted again, so both answers above must be taken
      // before this line.
      await stage.servers.control('POST', 'event', { body: { finishedAt: '2024-05-31' } });
      await UserApiService.applyEvent(doyun, 'goods');
      // The other two values are settled already, and this call is made while the object is built.
      // The count of 4 therefore belongs to the second application after the end, not to the
      // first.
      return { entered, again, wished: await UserApiService.applyEvent(doyun, 'goods') };
    },
    {
      entered: { canApply: false, membershipLevel: 1, isEndEvent: false },
      again: { isSuccess: false, alertMessage: text },
      wished: { isSuccess: true, alertMessage: text, applyCount: 4 },
    },
  ],
  ApplyNameCard: [
    async () => {
      // The detail already holds an application filled in for this member, which is sent back
      // instead of being written out here. Without an item the next line throws and the row fails
      // there.
      const { item } = await UserApiService.GetNameCardDetail('110', 4);
      // The card number stands after the spread so that 2 replaces the one suggested; the
      // follow-up expects exactly this 2 under the member's own level.
      return UserApiService.ApplyNameCard({ ...item!.applyItem, namecardId: 2 });
    },
    done,
    async () => ({
      own: await UserApiService.GetNameCardDetail('110', 4),
      next: await UserApiService.GetNameCardDetail('110', 5),
      idle: await UserApiService.GetNameCardDetail('108', 5),
    }),
    {
      own: { item: { didApply: true, applyItem: { nickname: '시우쌤', namecardId: 2 } } },
      next: { item: { didApply: false, canApply: false, showButton: false } },
      idle: { item: { canApply: false, showButton: true } },
    },
  ],
};
