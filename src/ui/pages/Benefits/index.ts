import type { AppNavigation } from '@/platform/navigation';
import type { UserRole } from '@/records/user';

import type { MyMembershipParams } from './params';

export const goMyMembershipPage = (navigation: AppNavigation, type: MyMembershipParams['type']) =>
  navigation.navigate('MyMembershipPage', { type });

/** The tab of the benefits page that tells of cashback. Students have one less before it. */
export const cashbackTab = (role: UserRole | undefined) => (role === 'tutee' ? 2 : 3);
