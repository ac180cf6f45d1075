import { screen } from '@/platform/navigation';

import type { NoDealReasonParams, ProgressAnswerParams } from './params';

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
};
