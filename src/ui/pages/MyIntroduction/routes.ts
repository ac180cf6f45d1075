import { screen } from '@/platform/navigation';

import type {
  ConfirmLinkUseParams,
  LessonPayPriceFormParams,
  MyLessonTutorDetailParams,
  PriorityRegionsParams,
} from './params';

export const myIntroductionRoutes = {
  MyLessonTutorDetailPage: screen<MyLessonTutorDetailParams | undefined>(
    'standard',
    () => import('./Page/MyLessonTutorDetailPage'),
    { news: ['detail'] },
  ),
  LessonPayPriceFormPage: screen<LessonPayPriceFormParams>(
    'standard',
    () => import('./ClassInformation/LessonPayPriceFormPage'),
    { needsOpener: true },
  ),
  SelectMultipleCityForPriorityPage: screen<PriorityRegionsParams>(
    'standard',
    () => import('./ClassInformation/SelectMultipleCityForPriorityPage'),
    { needsOpener: true },
  ),
  ManageClassInformationVideoPage: screen(
    'single',
    () => import('./Videos/ManageClassInformationVideoPage'),
  ),
  ConfirmLinkUseModal: screen<ConfirmLinkUseParams>(
    'modal',
    () => import('./Videos/ConfirmLinkUseModal'),
  ),
  NeedTutorIntroductionModal: screen('modal', () => import('./Prompts/NeedTutorIntroductionModal')),
  BusinessAuthDocCertiGuideModal: screen(
    'modal',
    () => import('./Prompts/BusinessAuthDocCertiGuideModal'),
  ),
};
