/*
 * Gives two partners' services one common shape, so that the buying and listing hooks need not
 * know which partner they serve. A shop loads a page of held coupons, buys an offer and marks a
 * coupon as used; its loaders turn the partner's own records into held coupons. The rest of a
 * service answer passes through unchanged, so a refusal still reaches the caller with its details.
 */
import type { PartnerCoupon, PartnerProduct } from '@/records/partnership';
import { PartnershipService } from '@/services/PartnershipService';
import type { ServiceResult } from '@/services/serverApi';
import type { Id } from '@/utils/ids';

/** What a partner sells a discount on, and a coupon for it: the same amount in cash and in won. */
export interface Offer {
  kind: Id;
  price: number;
}

export interface HeldCoupon extends Offer {
  id: Id;
  code?: string;
  /** The member has ticked it off. */
  isUsed: boolean;
}

export interface HeldPage {
  coupons: HeldCoupon[];
  totalPage: number;
}

/** Where coupons of one partner are bought and kept. */
export interface CouponShop {
  /** Tells the partners apart. */
  name: string;
  load: (userId: Id, page: number, signal?: AbortSignal) => Promise<ServiceResult<HeldPage>>;
  buy: (userId: Id, offer: Offer) => Promise<ServiceResult>;
  markUsed: (userId: Id, coupon: HeldCoupon) => Promise<ServiceResult>;
}

export const questionBankOffers: Offer[] = [5, 10, 15, 20, 25].map((thousands) => ({
  kind: `k${thousands}`,
  price: thousands * 1000,
}));

/**
 * A type that is not among the offers gets the price 0, and a missing one also the empty kind. Any
 * state but 'issued' counts as used, a missing one included. So 'k10' in state 'issued' becomes an
 * unused coupon of 10000.
 */
const toHeldCoupon = (coupon: PartnerCoupon): HeldCoupon => ({
  id: coupon.id,
  kind: coupon.couponType ?? '',
  price: questionBankOffers.find(({ kind }) => kind === coupon.couponType)?.price ?? 0,
  code: coupon.couponCode,
  isUsed: coupon.usingState !== 'issued',
});

export const questionBankShop: CouponShop = {
  name: 'question_bank',
  // On an answer without a list, coupons stays undefined, and the reader has to supply a default.
  async load(userId, page, signal) {
    const answer = await PartnershipService.List({ userId, page }, signal);
    return { ...answer, coupons: answer.couponList?.map(toHeldCoupon) };
  },
  buy: (userId, { kind }) => PartnershipService.buyCoupon({ userId, couponType: String(kind) }),
  markUsed: (userId, { id }) => PartnershipService.UseCoupon({ userId, id }),
};

export const RESUME_HELP = 2;

/**
 * The coupon may be absent from a product: then the id is empty, the kind falls back to the
 * product's own id, and the coupon counts as unused.
 */
const toHeldProduct = ({ id, price = 0, coupon }: PartnerProduct): HeldCoupon => ({
  id: coupon?.id ?? '',
  kind: coupon?.productId ?? id,
  price,
  code: coupon?.couponNumber,
  isUsed: !!coupon?.usedAt,
});

export const resumeHelpShop: CouponShop = {
  name: 'resume_help',
  async load(userId, page, signal) {
    const query = { userId, partnerId: RESUME_HELP, page };
    const answer = await PartnershipService.getProduct(query, signal);
    return { ...answer, coupons: answer.list?.map(toHeldProduct) };
  },
  buy: (userId, { kind: productId, price: learningCash }) =>
    PartnershipService.buyProductWithAllCash({ userId, productId, learningCash }),
  // Here the kind doubles as the product id, which this partner needs beside the coupon id.
  markUsed: (userId, { id, kind: productId }) =>
    PartnershipService.UseCoupon({ userId, id, productId }),
};
