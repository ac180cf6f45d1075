/*
 * Assembles the tabs of the benefits page for one role, giving each a name and the component that
 * draws it. The keys belong to benefitsTab, from which targetTab takes indices too, so a change to
 * the tabs concerns both.
 */
import type { UserRole } from '@/records/user';
import type { BenefitListType } from '@/services/MembershipBenefitApiService';
import { type TabItem, tabsInOrder } from '@/ui/layouts/TabView';
import { benefitsTab } from '@/utils/tabs';

import { CouponbookTab } from '../Coupons/CouponbookTab';
import { MembershipBenefitListTab } from '../Lists/MembershipBenefitListTab';
import { MembershipLevelBenefitTab } from './MembershipLevelBenefitTab';

/**
 * `type` in tabProps tells the shared list component what to load.
 */
const listTab = (name: string, type: BenefitListType) => ({
  name,
  contentTab: MembershipBenefitListTab,
  tabProps: { type },
});

/**
 * A role without an entry, such as tutee, leaves `ofRole` undefined.
 */
const tabsOfRole: { [Role in UserRole]?: TabItem } = {
  tutor: listTab('벨모과외 10주년 감사 이벤트', 'event'),
  parent: listTab('벨모과외 회원전용 콘텐츠', 'content'),
};

export const tabsFor = (role: UserRole) =>
  tabsInOrder(benefitsTab, {
    levels: { name: '벨모과외 멤버십 혜택', contentTab: MembershipLevelBenefitTab },
    coupons: { name: '교육/생활지원 쿠폰', contentTab: CouponbookTab },
    ofRole: tabsOfRole[role],
    cashback: listTab('캐시백', 'cashback'),
  });
