/*
 * Ties the name of each journal screen to its parameter type, its kind of presentation, its
 * component and its options. The components come through import() inside a function, so a screen's
 * module isn't loaded by reading this table.
 */
import { screen } from '@/platform/navigation';

import type * as params from './params';

/**
 * The keys are the names that callers pass to navigate or replace, so renaming one means changing
 * its callers, too. The type argument must match what the screen reads. params comes in as a type
 * import and leaves nothing behind at run time.
 */
export const journalRoutes = {
  WriteSessionReportPage: screen<params.JournalFormParams>(
    'standard',
    () => import('./Form/WriteSessionReportPage'),
    { needsOpener: true, takesPhotos: true },
  ),
  RequestNextPlanEscrowPaymentPage: screen<params.NextMonthParams>(
    'standard',
    () => import('./Next/RequestNextPlanEscrowPaymentPage'),
    { header: 'none', closedToLinks: true },
  ),
  SessionReportDetailPage: screen<params.JournalParams>(
    'single',
    () => import('./Detail/SessionReportDetailPage'),
    { needsOpener: false },
  ),
  EscrowSessionNotProgressBottomSheetModal: screen<params.NoLessonParams>(
    'modal',
    () => import('./Detail/EscrowSessionNotProgressBottomSheetModal'),
    { closedToLinks: true },
  ),
  ChangeEscrowLessonTypeModal: screen<params.TrialDecisionParams>(
    'modal',
    () => import('./Next/ChangeEscrowLessonTypeModal'),
    { header: 'hidden', closedToLinks: true },
  ),
  EscrowNotRequestBottomSheetModal: screen<params.NoRequestReasonParams>(
    'modal',
    () => import('./Next/EscrowNotRequestBottomSheetModal'),
    { closedToLinks: true },
  ),
  SelectLessonLogBottomSheetModal: screen<params.LessonLogParams>(
    'modal',
    () => import('./Form/SelectLessonLogBottomSheetModal'),
  ),
};
