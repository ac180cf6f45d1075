import type { Id } from './id';

/** A discount at a partner's shop, bought with cash by its kind. */
export interface PartnerCoupon {
  id: Id;
  /** "k5", "k10", "k15", "k20" or "k25". */
  couponType?: string;
  /** What the member types in at the partner's. */
  couponCode?: string;
  /** "issued" until the member has ticked it off as used. */
  usingState?: string;
}

/** What a partner sells for cash. */
export interface PartnerProduct {
  id: Id;
  /** In cash, which is also the coupon's value in won. */
  price?: number;
  /** Among the products that the member has bought. */
  coupon?: {
    id: Id;
    couponNumber?: string;
    productId?: Id;
    /** When the member has ticked it off as used. */
    usedAt?: string;
  };
}
