/*
 * Declares the pages around payment requests, tying each page name to its presentation, its
 * parameter type and a function that loads it. The `import()` calls sit inside functions, so a
 * page's module is not loaded by reading this table. The parameter types come from a type import,
 * which leaves nothing behind at run time.
 */
import { screen } from '@/platform/navigation';

import type * as params from './params';

/**
 * The keys are the names that callers pass to `navigate`, as `SentSteps` does, so renaming one
 * means changing its callers too. Of the pages with a parameter type, just
 * `EscrowPaymentRequestInfoPage` goes without `closedToLinks`: it can start from ids alone, and
 * its handler is optional.
 */
export const paymentRequestRoutes = {
  PaymentRequestModal: screen<params.ConfirmRequestParams>(
    'modal',
    () => import('./Form/PaymentRequestModal'),
    { header: 'hidden', closedToLinks: true },
  ),
  ConfirmEscrowAccountBottomSheetModal: screen<params.ConfirmAccountParams>(
    'modal',
    () => import('./Account/ConfirmEscrowAccountBottomSheetModal'),
    { closedToLinks: true },
  ),
  EscrowPaymentRequestInfoPage: screen<params.SentRequestParams>(
    'standard',
    () => import('./Sent/EscrowPaymentRequestInfoPage'),
    { header: 'single', needsOpener: false },
  ),
  EscrowPaymentInfoPage: screen<params.PaymentFormParams>(
    'standard',
    () => import('./Form/EscrowPaymentInfoPage'),
    { header: 'noBack', closedToLinks: true },
  ),
  EscrowPaymentTossAuthGuidePage: screen<params.IdentityGuideParams>(
    'standard',
    () => import('./Account/EscrowPaymentTossAuthGuidePage'),
    { header: 'noBack', closedToLinks: true },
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
  EnterLessonInfoPopupPage: screen(
    'single',
    () => import('./Form/Classes/EnterLessonInfoPopupPage'),
  ),
  ChangeTutorEscrowAccountPage: screen(
    'single',
    () => import('./Account/ChangeTutorEscrowAccountPage'),
  ),
};
