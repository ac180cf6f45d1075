/*
 * Declares the payment pages for the navigator, tying each page name to its parameter type,
 * presentation, loader and options. The loaders are functions around dynamic imports, so a page's
 * module is requested when its loader runs, not when this table is read.
 */
import { screen } from '@/platform/navigation';

import type * as params from './params';

export const paymentRoutes = {
  TossPaymentPage: screen<params.ProviderPageParams>(
    'single',
    () => import('./Provider/TossPaymentPage'),
    { header: 'none', closedToLinks: true },
  ),
  EscrowRequestPaymentPage: screen<params.PayParams>(
    'standard',
    () => import('./Choice/EscrowRequestPaymentPage'),
    { header: 'single', needsOpener: false },
  ),
  EscrowCheckPaymentByParentPage: screen<params.DepositParams>(
    'standard',
    () => import('./Deposit/EscrowCheckPaymentByParentPage'),
    { needsOpener: false },
  ),
  EscrowVirtualAccountPaymentInfoPage: screen<params.DepositParams>(
    'single',
    () => import('./Deposit/EscrowVirtualAccountPaymentInfoPage'),
    { needsOpener: false },
  ),
};
