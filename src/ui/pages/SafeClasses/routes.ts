/*
 * Lists the pages and sheets of this area under the names by which they are opened. Each entry
 * gives the way it is presented, a function that imports its component, and in some cases further
 * options. As the import sits inside a function, a page's module is not loaded by reading this
 * table. The type argument states which params the page takes, and comes from a type-only import
 * that leaves nothing at run time.
 */
import { screen } from '@/platform/navigation';

import type * as params from './params';

/**
 * The keys are what navigate is called with, so a renamed key must be renamed at its callers as
 * well: useWaitingSteps opens EscrowMyLessonDetailPage and CompleteWriteRewardEscrowPage by these
 * names.
 */
export const safeClassRoutes = {
  EscrowMyLessonDetailPage: screen<params.ClassDetailParams>(
    'standard',
    () => import('./Detail/EscrowMyLessonDetailPage'),
  ),
  AddEscrowMatchingByParentPage: screen<params.ParentDecisionParams>(
    'single',
    () => import('./Decision/AddEscrowMatchingByParentPage'),
    { needsOpener: true },
  ),
  CompleteWriteRewardEscrowPage: screen<params.DecisionSummaryParams>(
    'single',
    () => import('./Decision/CompleteWriteRewardEscrowPage'),
    { needsOpener: true },
  ),
  EscrowPaybackBenefitPage: screen<params.PaybackAccountParams>(
    'single',
    () => import('./Detail/Benefits/EscrowPaybackBenefitPage'),
    { needsOpener: false },
  ),
  EscrowPaymentDetailPage: screen<{ buttonVisible?: boolean } | undefined>(
    'standard',
    () => import('./Guides/EscrowPaymentDetailPage'),
  ),
  EscrowTutorGuidePage: screen('single', () => import('./Guides/EscrowTutorGuidePage')),
  CashReceiptTutorGuidePage: screen(
    'standard',
    () => import('./Guides/CashReceiptTutorGuidePage'),
    { header: 'single' },
  ),
  MyBusinessNumberBottomSheetModal: screen<{ businessNumber?: string }>(
    'modal',
    () => import('./Guides/MyBusinessNumberBottomSheetModal'),
  ),
  ChangePaymentMethodRequestBottomSheetModal: screen<{ tutorName?: string }>(
    'modal',
    () => import('./Guides/ChangePaymentMethodRequestBottomSheetModal'),
    { header: 'hidden' },
  ),
  SelectEscrowTargetUserBottomSheetModal: screen<params.CounterpartSheetParams>(
    'modal',
    () => import('./List/SelectEscrowTargetUserBottomSheetModal'),
    { closedToLinks: true },
  ),
  ChangeEscrowClassTitleBottomSheetModal: screen<params.ClassTitleParams>(
    'modal',
    () => import('./Detail/ChangeEscrowClassTitleBottomSheetModal'),
    { closedToLinks: true },
  ),
  CancelEscrowPaymentBottomSheetModal: screen<params.EndingParams>(
    'modal',
    () => import('./Detail/CancelEscrowPaymentBottomSheetModal'),
    { closedToLinks: true },
  ),
};
