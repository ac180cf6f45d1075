import { screen } from '@/platform/navigation';

import type * as Params from './params';

/** None of it begins with a link: each screen is reached by the road that leads to it. */
const closed = { closedToLinks: true } as const;

/** From the login to the withdrawal. */
export const accountRoutes = {
  LoginByPhonePage: screen<Params.LoginByPhoneParams | undefined>(
    'standard',
    () => import('./Login/LoginByPhonePage'),
    { ...closed, title: '로그인/회원가입', news: ['blackReason', 'showUnderAgePopup'] },
  ),
  SelectLoginAccountPage: screen<Params.SelectLoginAccountParams>(
    'standard',
    () => import('./Chooser/SelectLoginAccountPage'),
    closed,
  ),
  BlackAccountNoticePage: screen<Params.BlackAccountNoticeParams>(
    'standard',
    () => import('./Suspended/BlackAccountNoticePage'),
    { ...closed, title: '이용정지 계정 안내' },
  ),
  ConsentForSignupPage: screen<Params.ConsentForSignupParams>(
    'standard',
    () => import('./Consent/ConsentForSignupPage'),
    closed,
  ),
  SelectSignupAccountTypePage: screen<Params.SelectSignupAccountTypeParams>(
    'standard',
    () => import('./Consent/SelectSignupAccountTypePage'),
    closed,
  ),
  SelectParentsGenderModal: screen<Params.SelectParentsGenderParams>(
    'modal',
    () => import('./Consent/SelectParentsGenderModal'),
    closed,
  ),
  SignupTuteeParentsPage: screen<Params.SignupTuteeParentsParams>(
    'standard',
    () => import('./SignupTuteeParents/SignupTuteeParentsPage'),
    closed,
  ),
  SignupTutorPage: screen<Params.SignupTutorParams>(
    'standard',
    () => import('./SignupTutor/SignupTutorPage'),
    closed,
  ),
  SelectLessonGradeDepartmentModal: screen<Params.LessonGradeDepartmentParams>(
    'modal',
    () => import('./SignupTuteeParents/SelectLessonGradeDepartmentModal'),
  ),
  SignupCompleteTuteeParentsPage: screen<Params.SignupCompleteTuteeParentsParams>(
    'standard',
    () => import('./Welcome/SignupCompleteTuteeParentsPage'),
    { ...closed, title: '가입완료' },
  ),
  SignupCompleteTutorPage: screen('standard', () => import('./Welcome/SignupCompleteTutorPage'), {
    ...closed,
    title: '가입완료',
  }),
  SignupCompleteTuteeParentsModal: screen(
    'modal',
    () => import('./Welcome/SignupCompleteTuteeParentsModal'),
    closed,
  ),
  SignupCompleteTutorModal: screen(
    'modal',
    () => import('./Welcome/SignupCompleteTutorModal'),
    closed,
  ),
  ChangeAccountPage: screen<Params.ChangeAccountParams>(
    'standard',
    () => import('./ChangeAccount/ChangeAccountPage'),
    closed,
  ),
  ConfirmActiveTutorModal: screen<Params.ConfirmActiveTutorParams>(
    'modal',
    () => import('./ChangeAccount/ConfirmActiveTutorModal'),
    closed,
  ),
  ChangeUserRoleCompletePage: screen(
    'forced',
    () => import('./ChangeAccount/ChangeUserRoleCompletePage'),
    { ...closed, title: '계정 전환 완료' },
  ),
  ExitUserSelectReasonPage: screen(
    'standard',
    () => import('./Exit/ExitUserSelectReasonPage'),
    closed,
  ),
  ExitUserNoticePage: screen<Params.ExitUserNoticeParams>(
    'standard',
    () => import('./Exit/ExitUserNoticePage'),
    closed,
  ),
  ExitStdRuleAgreeModal: screen<Params.ExitStdRuleAgreeParams>(
    'modal',
    () => import('./Exit/ExitStdRuleAgreeModal'),
    closed,
  ),
};
