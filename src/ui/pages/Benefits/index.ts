/*
 * Opens the membership page; without a `type` its points tab comes first.
 */
import type { AppNavigation } from '@/platform/navigation';

import type { MyMembershipParams } from './params';

export const goMyMembershipPage = (navigation: AppNavigation, type: MyMembershipParams['type']) =>
  navigation.navigate('MyMembershipPage', { type });
