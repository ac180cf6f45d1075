import { type RouteGroup, type RouteRow, screen } from '@/platform/navigation';

import type {
  DetailProfileParams,
  LessonRequestDetailFormParams,
  LessonRequestDetailParams,
  LessonRequestFormParams,
  MyLessonRequestListParams,
  RequirementStateParams,
} from './params';

/** A screen that is still to come. */
const toCome = <Params>(group: RouteGroup = 'standard'): RouteRow<Params> => ({ group });

export const lessonRequestRoutes = {
  MyLessonRequestListPage: screen<MyLessonRequestListParams | undefined>(
    'standard',
    () => import('./List/MyLessonRequestListPage'),
  ),
  LessonRequestDetailPage: screen<LessonRequestDetailParams>(
    'standard',
    () => import('./Detail/LessonRequestDetailPage'),
  ),
  SelectLessonRequirementStateModal: toCome<RequirementStateParams>('modal'),
  LessonRequestRegisterDonePage: toCome<undefined>('modal'),
  LessonRequestFormPage: toCome<LessonRequestFormParams | undefined>(),
  LessonRequestDetailFormPage: toCome<LessonRequestDetailFormParams>(),
  DetailProfilePage: toCome<DetailProfileParams>(),
};
