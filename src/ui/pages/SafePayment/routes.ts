import { type RouteGroup, type RouteOptions, type RouteRow, screen } from '@/platform/navigation';

import type * as params from './params';

/** A screen that is still to come: it opens a page that says so. */
const toCome = <Params = undefined>(
  group: RouteGroup,
  options?: RouteOptions,
): RouteRow<Params> => ({
  group,
  ...options,
});

/** They correct what the page beneath them shows. */
export const paymentGuestRoutes = {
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
};

export const safePaymentRoutes = {
  EscrowMyLessonDetailPage: screen<params.ClassDetailParams>(
    'standard',
    () => import('./ClassDetail/EscrowMyLessonDetailPage'),
  ),

  EscrowPaymentInfoPage: screen<params.PaymentFormParams>(
    'standard',
    () => import('./Request/EscrowPaymentInfoPage'),
    { header: 'noBack', closedToLinks: true },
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
  EscrowPaymentTossAuthGuidePage: screen<params.IdentityGuideParams>(
    'standard',
    () => import('./Request/Account/EscrowPaymentTossAuthGuidePage'),
    { header: 'noBack', closedToLinks: true },
  ),
  EscrowPaymentRequestInfoPage: screen<params.SentRequestParams>(
    'standard',
    () => import('./Again/EscrowPaymentRequestInfoPage'),
    { header: 'single' },
  ),
  ...paymentGuestRoutes,
  EnterLessonInfoPopupPage: screen('single', () => import('./Again/EnterLessonInfoPopupPage')),
  ChangeTutorEscrowAccountPage: screen(
    'single',
    () => import('./Request/Account/ChangeTutorEscrowAccountPage'),
  ),
  EscrowRequestPaymentPage: screen<params.PayParams>(
    'standard',
    () => import('./Pay/EscrowRequestPaymentPage'),
    { header: 'single' },
  ),
  TossPaymentPage: screen<params.ProviderPageParams>(
    'single',
    () => import('./Pay/TossPaymentPage'),
    { header: 'hidden', closedToLinks: true },
  ),
  EscrowCheckPaymentByParentPage: screen<params.DepositParams>(
    'standard',
    () => import('./Pay/EscrowCheckPaymentByParentPage'),
  ),
  EscrowVirtualAccountPaymentInfoPage: screen<params.DepositParams>(
    'single',
    () => import('./Pay/EscrowVirtualAccountPaymentInfoPage'),
  ),
  AddEscrowMatchingByParentPage: screen<params.ParentDecisionParams>(
    'single',
    () => import('./Pay/Decision/AddEscrowMatchingByParentPage'),
  ),
  CompleteWriteRewardEscrowPage: screen<params.DecisionSummaryParams>(
    'single',
    () => import('./Pay/Decision/CompleteWriteRewardEscrowPage'),
  ),
  EscrowPaybackBenefitPage: screen<params.PaybackAccountParams>(
    'single',
    () => import('./Pay/EscrowPaybackBenefitPage'),
  ),
  EscrowPaymentDetailPage: toCome<{ buttonVisible?: boolean } | undefined>('standard'),

  WriteSessionReportPage: toCome<params.JournalFormParams>('standard'),
  SessionReportDetailPage: toCome<params.JournalParams>('single'),
  EscrowSimpleBottomSheetModal: screen<params.SentNoticeParams>(
    'modal',
    () => import('./Journals/Sheets/EscrowSimpleBottomSheetModal'),
    { header: 'hidden', closedToLinks: true },
  ),
  SelectEscrowTargetUserBottomSheetModal: toCome<params.CounterpartSheetParams>('modal'),
  ChangeEscrowClassTitleBottomSheetModal: toCome<params.ClassTitleParams>('modal'),
  CancelEscrowPaymentBottomSheetModal: toCome<params.EndingParams>('modal'),
};
