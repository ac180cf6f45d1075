/*
 * Registers the screens for reviews, reputation and choosing a class under the names by which
 * navigation opens them. An entry gives the kind of screen, a function that imports its page when
 * called, and options where it needs them. The type argument states which params the screen takes.
 */
import { screen } from '@/platform/navigation';
import type { ReputationTemperatureParams } from '@/ui/components/sheets/params';

import type {
  LongTermGradeParams,
  ReputationFormParams,
  ReviewFormParams,
  ReviewGuideParams,
  ReviewRateParams,
  ReviewReplyFormParams,
  SelectLessonClassParams,
} from './params';

/**
 * The names are used as plain strings elsewhere, as in chooseDeal and checkShowReviewGuide, so
 * renaming a key means changing those calls too. The screens that can be opened without params are
 * the ones that leave out `closedToLinks`; the others depend on what the opening page hands over,
 * such as a target or a callback.
 */
export const reviewRoutes = {
  LessonTutorReviewFormPage: screen<ReviewFormParams>(
    'standard',
    () => import('./Forms/LessonTutorReviewFormPage'),
    { closedToLinks: true },
  ),
  LessonRequestReviewFormPage: screen<ReviewFormParams>(
    'standard',
    () => import('./Forms/LessonRequestReviewFormPage'),
    { closedToLinks: true },
  ),
  LessonReputationFormPage: screen<ReputationFormParams>(
    'standard',
    () => import('./Forms/LessonReputationFormPage'),
    { closedToLinks: true, takesPhotos: true },
  ),
  LessonReviewReplyFormPage: screen<ReviewReplyFormParams>(
    'standard',
    () => import('./Forms/LessonReviewReplyFormPage'),
    { closedToLinks: true, takesPhotos: true },
  ),
  LessonReviewGuideBottomSheetModal: screen<ReviewGuideParams | undefined>(
    'modal',
    () => import('./Sheets/LessonReviewGuideBottomSheetModal'),
  ),
  SelectLessonClassModal: screen<SelectLessonClassParams>(
    'modal',
    () => import('./Sheets/SelectLessonClassModal'),
    { closedToLinks: true },
  ),
  ReputationTemperatureBottomSheetModal: screen<ReputationTemperatureParams>(
    'modal',
    () => import('./Sheets/ReputationTemperatureBottomSheetModal'),
    { header: 'hidden', closedToLinks: true },
  ),
  ReviewRateAnnounceBottmSheetModal: screen<ReviewRateParams | undefined>(
    'modal',
    () => import('./Sheets/ReviewRateAnnounceBottmSheetModal'),
  ),
  // Only links open it.
  LongTermGradeAnnounceBottomSheetModal: screen<LongTermGradeParams | undefined>(
    'modal',
    () => import('./Sheets/LongTermGradeAnnounceBottomSheetModal'),
    { needsOpener: false },
  ),
};
