import type { UserRole } from '@/records/user';
import type { BenefitListType } from '@/services/MembershipBenefitApiService';
import type { TabItem } from '@/ui/layouts/TabView';

import { CouponbookTab } from '../Coupons/CouponbookTab';
import { MembershipBenefitListTab } from '../Lists/MembershipBenefitListTab';
import { MembershipLevelBenefitTab } from './MembershipLevelBenefitTab';

const names: Record<BenefitListType, string> = {
  event: '벨모과외 10주년 감사 이벤트',
  content: '벨모과외 회원전용 콘텐츠',
  cashback: '캐시백',
};

function listsFor(role: UserRole | undefined): BenefitListType[] {
  if (role === 'tutor') return ['event', 'cashback'];
  return role === 'parent' ? ['content', 'cashback'] : ['cashback'];
}

/** Pages elsewhere open these tabs by their place. */
export const tabsFor = (role: UserRole | undefined): TabItem[] => [
  { name: '벨모과외 멤버십 혜택', contentTab: MembershipLevelBenefitTab },
  { name: '교육/생활지원 쿠폰', contentTab: CouponbookTab },
  ...listsFor(role).map((type) => ({
    name: names[type],
    contentTab: MembershipBenefitListTab,
    tabProps: { type },
  })),
];
