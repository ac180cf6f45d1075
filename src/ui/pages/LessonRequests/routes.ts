/*
 * Declares the screens for lesson requests, each with its parameter type, a presentation and a
 * function that imports the page, so the page is loaded through that function and not along with
 * this table. The names under news are parameters of the screen's own type, so renaming one in
 * params has to be followed here. Two types also allow undefined, as all of their fields are
 * optional.
 */
import { screen } from '@/platform/navigation';

import type {
  DetailProfileParams,
  LessonRequestDetailFormParams,
  LessonRequestDetailParams,
  LessonRequestFormParams,
  MyLessonRequestListParams,
  RequirementStateParams,
} from './params';

/**
 * The detail modal takes just lessonRequest out of the page's parameters, so the flags and
 * callbacks of the page are not part of what it accepts.
 */
export const lessonRequestRoutes = {
  MyLessonRequestListPage: screen<MyLessonRequestListParams | undefined>(
    'standard',
    () => import('./List/MyLessonRequestListPage'),
    { news: ['requestId', 'isOpenRequestForm', 'requirementState', 'toastMessage'] },
  ),
  LessonRequestDetailPage: screen<LessonRequestDetailParams>(
    'standard',
    () => import('./Detail/LessonRequestDetailPage'),
    { needsOpener: false, news: ['isCreated', 'isModified'] },
  ),
  LessonRequestDetailModal: screen<Pick<LessonRequestDetailParams, 'lessonRequest'>>(
    'modal',
    () => import('./Detail/LessonRequestDetailModal'),
    { closedToLinks: true },
  ),
  SelectLessonRequirementStateModal: screen<RequirementStateParams>(
    'modal',
    () => import('./StatePrompt/SelectLessonRequirementStateModal'),
    { needsOpener: false, news: ['fromWhere'] },
  ),
  LessonRequestRegisterDonePage: screen(
    'modal',
    () => import('./Done/LessonRequestRegisterdonePage'),
  ),
  LessonRequestFormPage: screen<LessonRequestFormParams | undefined>(
    'standard',
    () => import('./Form/LessonRequestFormPage'),
    { needsOpener: false },
  ),
  LessonRequestDetailFormPage: screen<LessonRequestDetailFormParams>(
    'standard',
    () => import('./ExtraProfile/LessonRequestDetailFormPage'),
    { needsOpener: false },
  ),
  DetailProfilePage: screen<DetailProfileParams>(
    'standard',
    () => import('./Wizard/DetailProfilePage'),
    // It starts empty, so that its end would erase what an older request tells.
    { closedToLinks: true, takesPhotos: true },
  ),
};
