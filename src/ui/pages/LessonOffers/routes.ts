import { screen } from '@/platform/navigation';

import type {
  LessonOfferCompleteParams,
  LessonOfferFormParams,
  SelectLessonSubjectParams,
} from './params';

export const lessonOfferRoutes = {
  LessonOfferFormPage: screen<LessonOfferFormParams>(
    'single',
    () => import('./LessonOfferFormPage'),
  ),
  SelectLessonSubjectModal: screen<SelectLessonSubjectParams>(
    'modal',
    () => import('./SelectLessonSubjectModal'),
    { header: 'hidden' },
  ),
  LessonOfferCompleteModal: screen<LessonOfferCompleteParams>(
    'modal',
    () => import('./LessonOfferCompleteModal'),
  ),
};
