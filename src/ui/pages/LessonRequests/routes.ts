import type { RouteGroup, RouteRow } from '@/platform/navigation';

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
  MyLessonRequestListPage: toCome<MyLessonRequestListParams | undefined>(),
  LessonRequestDetailPage: toCome<LessonRequestDetailParams>(),
  SelectLessonRequirementStateModal: toCome<RequirementStateParams>('modal'),
  LessonRequestRegisterDonePage: toCome<undefined>('modal'),
  LessonRequestFormPage: toCome<LessonRequestFormParams | undefined>(),
  LessonRequestDetailFormPage: toCome<LessonRequestDetailFormParams>(),
  DetailProfilePage: toCome<DetailProfileParams>(),
};
