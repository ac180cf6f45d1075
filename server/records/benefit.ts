import type { CouponbookCoupon, CouponKind } from '@/records/couponbook';
import type {
  MembershipBenefit,
  MembershipBenefitListItem,
  NameCardApplyItem,
} from '@/records/membership';
import type { UserRole } from '@/records/user';
import type { BenefitListType } from '@/services/MembershipBenefitApiService';

/** What a level brings. One benefit may come with several levels. */
export interface StoredBenefit {
  id: number;
  level: number;
  /** Everybody's when missing. */
  roles?: UserRole[];
  benefit: MembershipBenefit;
}

/** A row in one of the tabs beside the levels. */
export interface StoredNews extends MembershipBenefitListItem {
  id: number;
  tab: BenefitListType;
}

/** What tutors enter once, and may wish for again when it is over. */
export interface StoredEvent {
  id: string;
  startedAt: string;
  finishedAt: string;
}

export interface StoredBookCoupon extends Omit<CouponbookCoupon, 'code' | 'isUsed'> {
  kind: CouponKind;
}

/** What a member has made of a coupon. */
export interface CouponUse {
  /** Of the member and the coupon. */
  id: string;
  code?: string;
  issuedAt?: string;
  usedAt?: string;
}

/** An order of printed cards. */
export interface StoredNameCard extends NameCardApplyItem {
  /** Of the member and the level: each level has a card of its own. */
  id: string;
  level: number;
  createdAt: string;
}
