import { type RouteRow, screen } from '@/platform/navigation';

import type {
  DetailProfileParams,
  LessonRequestDetailFormParams,
  LessonRequestDetailParams,
  LessonRequestFormParams,
  MyLessonRequestListParams,
  RequirementStateParams,
} from './params';

/** A screen that is still to come. */
const toCome = <Params>(): RouteRow<Params> => ({ group: 'standard' });

export const lessonRequestRoutes = {
  MyLessonRequestListPage: screen<MyLessonRequestListParams | undefined>(
    'standard',
    () => import('./List/MyLessonRequestListPage'),
  ),
  LessonRequestDetailPage: screen<LessonRequestDetailParams>(
    'standard',
    () => import('./Detail/LessonRequestDetailPage'),
  ),
  SelectLessonRequirementStateModal: screen<RequirementStateParams>(
    'modal',
    () => import('./StatePrompt/SelectLessonRequirementStateModal'),
  ),
  LessonRequestRegisterDonePage: screen(
    'modal',
    () => import('./Done/LessonRequestRegisterdonePage'),
  ),
  LessonRequestFormPage: toCome<LessonRequestFormParams | undefined>(),
  LessonRequestDetailFormPage: toCome<LessonRequestDetailFormParams>(),
  DetailProfilePage: toCome<DetailProfileParams>(),
};
