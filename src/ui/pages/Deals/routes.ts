import { screen } from '@/platform/navigation';

import type {
  DecisionFormParams,
  DecisionParams,
  MyLessonListParams,
  NoDealReasonParams,
  ProgressAnswerParams,
  RegisteredDealParams,
} from './params';

export const dealRoutes = {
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
    { title: '내 수업' },
  ),
  AddLessonMatchingByTuteeParentPage: screen<DecisionFormParams>(
    'single',
    () => import('./Decision/AddLessonMatchingByTuteeParentPage'),
  ),
  CompleteWriteRewardPage: screen<DecisionParams>(
    'single',
    () => import('./Decision/CompleteWriteRewardPage'),
  ),
  CompleteLessonMatchingByTuteePage: screen<RegisteredDealParams>(
    'single',
    () => import('./Registered/CompleteLessonMatchingByTuteePage'),
  ),
};
