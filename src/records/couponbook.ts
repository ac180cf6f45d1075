import type { UserRole } from './user';

/** Where a partner helps to save money. */
export type CouponKind = 'life' | 'edu' | 'studyPlace' | 'academy';

/** A partner's discount for members. */
export interface CouponbookCoupon {
  id: number;
  name?: string;
  /** In won. */
  discount?: number;
  /** Stands in the place of the amount. */
  discountDescription?: string;
  description1?: string;
  logoUrl?: string;
  address?: string;
  /** The address on a map. */
  areaUrl?: string;
  /** More about the coupon. */
  descriptionUrl?: string;
  /** Where a coupon of the type "company_issue" is used. */
  landingUrl?: string;
  /** Missing until the member has asked for it. */
  code?: string;
  isUsed?: boolean;
  type?: string;
  /** A code to be had once, one to be had again and again, or none. */
  codeCouponType?: 'issue_code' | 'issue_code_daily';
  buttonName?: string;
  /** The lowest level that it is for, by role. */
  listOpenTarget?: { userType: UserRole; level: number | string }[];
}
