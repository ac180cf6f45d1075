/*
 * Maps the name of each deal screen to the way it is presented, the module that draws it and its
 * options. The type argument of `screen` ties a name to its params, so a change in the params file
 * shows up here at compile time. Those imports are types alone and load nothing when the app runs.
 */
import { screen } from '@/platform/navigation';

import type {
  CheckingPaymentParams,
  DecisionFormParams,
  DecisionParams,
  InicisPaymentParams,
  LessonTypeParams,
  MyLessonListParams,
  NoDealReasonParams,
  ProgressAnswerParams,
  ReceivedDealParams,
  RegisteredDealParams,
  TutorDealParams,
  TutorRegistrationParams,
} from './params';

/**
 * Each module sits behind a function, so its import starts when that function is called and not
 * when this table is read. The path has to stay a literal for the bundler to find the module. The
 * screens with `closedToLinks` take objects, lists or callbacks that they can't do without, and
 * none of them also sets `needsOpener: false`. The string in `news` repeats a field of
 * TutorRegistrationParams, so renaming that field means changing both. MyLessonListPage adds
 * `undefined` to its type because it can open without params.
 */
export const dealRoutes = {
  AddLessonMatchingByTuteeParentPage: screen<DecisionFormParams>(
    'single',
    () => import('./Decision/AddLessonMatchingByTuteeParentPage'),
    { closedToLinks: true },
  ),
  SelectLessonTypeBottomSheetModal: screen<LessonTypeParams>(
    'modal',
    () => import('./Registration/SelectLessonTypeBottomSheetModal'),
    { closedToLinks: true },
  ),
  InicisPaymentPage: screen<InicisPaymentParams>(
    'single',
    () => import('./Payment/InicisPaymentPage'),
    { closedToLinks: true },
  ),
  CheckingPaymentPage: screen<CheckingPaymentParams>(
    'single',
    () => import('./Registration/CheckingPaymentPage'),
    { title: '성사등록', closedToLinks: true },
  ),
  ConfirmReceivedLessonMatchingPage: screen<ReceivedDealParams>(
    'single',
    () => import('./Received/ConfirmReceivedLessonMatchingPage'),
    { title: '성사내역 확인', closedToLinks: true },
  ),
  LessonMatchingStateBottomSheetModal: screen<ProgressAnswerParams>(
    'modal',
    () => import('./Progress/LessonMatchingStateBottomSheetModal'),
  ),
  LessonProgressCheckBottomSheetModal: screen<ProgressAnswerParams>(
    'modal',
    () => import('./Progress/LessonProgressCheckBottomSheetModal'),
  ),
  LessonMatchingReasonModal: screen<NoDealReasonParams>(
    'modal',
    () => import('./Progress/LessonMatchingReasonModal'),
  ),
  LessonMatchingGuidePage: screen('single', () => import('./Guides/LessonMatchingGuidePage')),
  LessonMatchingRegistrationGuidePage: screen(
    'standard',
    () => import('./Guides/LessonMatchingRegistrationGuidePage'),
    { title: '과외 성사등록 안내' },
  ),
  MyLessonListPage: screen<MyLessonListParams | undefined>(
    'standard',
    () => import('./MyLessons/MyLessonListPage'),
    { title: '내 수업', needsOpener: false },
  ),
  CompleteWriteRewardPage: screen<DecisionParams>(
    'single',
    () => import('./Decision/CompleteWriteRewardPage'),
    { needsOpener: false },
  ),
  CompleteLessonMatchingByTuteePage: screen<RegisteredDealParams>(
    'single',
    () => import('./Registered/CompleteLessonMatchingByTuteePage'),
    { needsOpener: false },
  ),
  AddLessonMatchingByTutorPage: screen<TutorRegistrationParams>(
    'standard',
    () => import('./Registration/AddLessonMatchingByTutorPage'),
    { title: '성사등록', needsOpener: false, news: ['initialStep'] },
  ),
  CompleteLessonMatchingByTutorPage: screen<TutorDealParams>(
    'standard',
    () => import('./Result/CompleteLessonMatchingByTutorPage'),
    { title: '성사등록 완료', needsOpener: false },
  ),
};
