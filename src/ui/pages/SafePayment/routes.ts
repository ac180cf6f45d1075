/*
 * Registers the screens of the payment section by name. Each entry joins a presentation
 * (`standard`, `single` or `modal`), a function that loads the page and, where needed, options for
 * the header and for how the screen may be opened. The pages sit behind `import()` calls inside
 * functions, so building this table runs none of their code; a page's module is loaded when its
 * function is first called. The type argument of `screen` ties a route to its params, and since
 * `params` is imported as types only, it adds nothing at run time.
 */
import { screen } from '@/platform/navigation';

import type * as params from './params';

/**
 * The options follow from what a page's params hold, so look at both together when changing
 * either. Many routes with `closedToLinks` need things that a link cannot carry:
 * `ConfirmAccountParams` requires a callback, `ClassAgainParams` a whole `EscrowClass`. Routes
 * with `needsOpener: false` mostly take ids: `PayParams` has nothing but optional ids and one
 * optional callback. A new required callback or record there would take away what lets such a page
 * start without another screen. The two routes with `needsOpener: true` both require a whole
 * `LessonOffer`. The import paths are relative to this folder, so moving a page means changing its
 * path here.
 */
export const safePaymentRoutes = {
  EscrowMyLessonDetailPage: screen<params.ClassDetailParams>(
    'standard',
    () => import('./ClassDetail/EscrowMyLessonDetailPage'),
  ),

  PaymentRequestModal: screen<params.ConfirmRequestParams>(
    'modal',
    () => import('./Request/PaymentRequestModal'),
    { header: 'hidden', closedToLinks: true },
  ),
  ConfirmEscrowAccountBottomSheetModal: screen<params.ConfirmAccountParams>(
    'modal',
    () => import('./Request/Account/ConfirmEscrowAccountBottomSheetModal'),
    { closedToLinks: true },
  ),
  EscrowPaymentRequestInfoPage: screen<params.SentRequestParams>(
    'standard',
    () => import('./Again/EscrowPaymentRequestInfoPage'),
    { header: 'single', needsOpener: false },
  ),
  EscrowPaymentInfoPage: screen<params.PaymentFormParams>(
    'standard',
    () => import('./Request/EscrowPaymentInfoPage'),
    { header: 'noBack', closedToLinks: true },
  ),
  EscrowPaymentTossAuthGuidePage: screen<params.IdentityGuideParams>(
    'standard',
    () => import('./Request/Account/EscrowPaymentTossAuthGuidePage'),
    { header: 'noBack', closedToLinks: true },
  ),
  WriteSessionReportPage: screen<params.JournalFormParams>(
    'standard',
    () => import('./Journals/Form/WriteSessionReportPage'),
    { closedToLinks: true },
  ),
  RequestNextPlanEscrowPaymentPage: screen<params.NextMonthParams>(
    'standard',
    () => import('./Journals/Next/RequestNextPlanEscrowPaymentPage'),
    { header: 'none', closedToLinks: true },
  ),
  EscrowReRequestPaymentPage: screen<params.ClassAgainParams>(
    'standard',
    () => import('./Again/EscrowReRequestPaymentPage'),
    { header: 'single', closedToLinks: true },
  ),
  EscrowInitialReRequestPaymentPage: screen<params.FirstRequestAgainParams>(
    'standard',
    () => import('./Again/EscrowInitialReRequestPaymentPage'),
    { header: 'single', closedToLinks: true },
  ),
  EscrowRePaymentMakeupClassPage: screen<params.MakeUpAgainParams>(
    'single',
    () => import('./Again/EscrowRePaymentMakeupClassPage'),
    { closedToLinks: true },
  ),
  TossPaymentPage: screen<params.ProviderPageParams>(
    'single',
    () => import('./Pay/TossPaymentPage'),
    { header: 'hidden', closedToLinks: true },
  ),
  AddEscrowMatchingByParentPage: screen<params.ParentDecisionParams>(
    'single',
    () => import('./Pay/Decision/AddEscrowMatchingByParentPage'),
    { needsOpener: true },
  ),
  CompleteWriteRewardEscrowPage: screen<params.DecisionSummaryParams>(
    'single',
    () => import('./Pay/Decision/CompleteWriteRewardEscrowPage'),
    { needsOpener: true },
  ),
  EnterLessonInfoPopupPage: screen('single', () => import('./Again/EnterLessonInfoPopupPage')),
  ChangeTutorEscrowAccountPage: screen(
    'single',
    () => import('./Request/Account/ChangeTutorEscrowAccountPage'),
  ),
  EscrowRequestPaymentPage: screen<params.PayParams>(
    'standard',
    () => import('./Pay/EscrowRequestPaymentPage'),
    { header: 'single', needsOpener: false },
  ),
  EscrowCheckPaymentByParentPage: screen<params.DepositParams>(
    'standard',
    () => import('./Pay/EscrowCheckPaymentByParentPage'),
    { needsOpener: false },
  ),
  EscrowVirtualAccountPaymentInfoPage: screen<params.DepositParams>(
    'single',
    () => import('./Pay/EscrowVirtualAccountPaymentInfoPage'),
    { needsOpener: false },
  ),
  EscrowPaybackBenefitPage: screen<params.PaybackAccountParams>(
    'single',
    () => import('./Pay/EscrowPaybackBenefitPage'),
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

  SessionReportDetailPage: screen<params.JournalParams>(
    'single',
    () => import('./Journals/Detail/SessionReportDetailPage'),
    { needsOpener: false },
  ),
  EscrowSessionNotProgressBottomSheetModal: screen<params.NoLessonParams>(
    'modal',
    () => import('./Journals/Detail/EscrowSessionNotProgressBottomSheetModal'),
    { closedToLinks: true },
  ),
  ChangeEscrowLessonTypeModal: screen<params.TrialDecisionParams>(
    'modal',
    () => import('./Journals/Next/ChangeEscrowLessonTypeModal'),
    { header: 'hidden', closedToLinks: true },
  ),
  EscrowNotRequestBottomSheetModal: screen<params.NoRequestReasonParams>(
    'modal',
    () => import('./Journals/Next/EscrowNotRequestBottomSheetModal'),
    { closedToLinks: true },
  ),
  SelectLessonLogBottomSheetModal: screen<params.LessonLogParams>(
    'modal',
    () => import('./Journals/Sheets/SelectLessonLogBottomSheetModal'),
  ),
  EscrowSimpleBottomSheetModal: screen<params.SentNoticeParams>(
    'modal',
    () => import('./Journals/Sheets/EscrowSimpleBottomSheetModal'),
    { header: 'hidden', closedToLinks: true },
  ),
  SelectEscrowTargetUserBottomSheetModal: screen<params.CounterpartSheetParams>(
    'modal',
    () => import('./Journals/Sheets/SelectEscrowTargetUserBottomSheetModal'),
    { closedToLinks: true },
  ),
  ChangeEscrowClassTitleBottomSheetModal: screen<params.ClassTitleParams>(
    'modal',
    () => import('./Journals/Sheets/ChangeEscrowClassTitleBottomSheetModal'),
    { closedToLinks: true },
  ),
  CancelEscrowPaymentBottomSheetModal: screen<params.EndingParams>(
    'modal',
    () => import('./Journals/Sheets/CancelEscrowPaymentBottomSheetModal'),
    { closedToLinks: true },
  ),
};
