/*
 * Opens the usage history, so that callers needn't know its route name.
 */
import type { AppNavigation } from '@/platform/navigation';

export const goUsageHistoryPage = (navigation: AppNavigation) =>
  navigation.navigate('UsageHistoryPage');
