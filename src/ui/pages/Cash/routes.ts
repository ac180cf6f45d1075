/*
 * Maps the route names of the cash pages to their screens. Each page is given as a function around
 * import(), so its module is loaded only when that function runs.
 */
import { screen } from '@/platform/navigation';

import type { MyCashParams } from './params';

/**
 * Shared by the purchase page and the deposit page, which therefore carry the same title.
 */
const memberPass = { title: '멤버십전용 이용권 구매' };

/**
 * The names under news are keys of MyCashParams and have to change along with them.
 */
export const cashRoutes = {
  LearningContentMyCashPage: screen<MyCashParams | undefined>(
    'standard',
    () => import('./History/LearningContentMyCashPage'),
    { news: ['addedCash', 'needRefetch'] },
  ),
  UsageHistoryPage: screen('standard', () => import('./History/UsageHistoryPage'), {
    title: '이용내역',
  }),
  LearningContentChargeCashPage: screen(
    'standard',
    () => import('./Charge/LearningContentChargeCashPage'),
  ),
  MemberContentGuidePage: screen('single', () => import('./MemberPass/MemberContentGuidePage')),
  MemberPassPurchasePage: screen(
    'standard',
    () => import('./MemberPass/MemberPassPurchasePage'),
    memberPass,
  ),
  MemberPassDepositCompletePage: screen(
    'standard',
    () => import('./MemberPass/MemberPassDepositCompletePage'),
    memberPass,
  ),
};
