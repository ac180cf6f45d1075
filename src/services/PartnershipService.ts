import type { PartnerCoupon, PartnerProduct } from '@/records/partnership';
import type { Id } from '@/utils/ids';

import { callerFindsOut, serverApi } from './serverApi';

interface ProductQuery {
  userId: Id;
  partnerId: number;
  productId?: Id;
  page?: number;
}

interface ProductPurchase {
  userId: Id;
  /** The whole price. */
  learningCash: number;
  productName?: string;
  productId: Id;
}

const api = serverApi('LearningContentServer');

/**
 * Coupons for the shops of partners. A purchase carries nothing that tells it from another one of
 * the same kind: after an answer that got lost, look for the coupon before you buy again.
 */
export const PartnershipService = {
  buyCoupon: ({ userId, couponType }: { userId: Id; couponType: string }) =>
    api.post('/api/partnership/buyCoupon', { query: { userId, couponType }, ...callerFindsOut }),

  List: ({ userId, page }: { userId: Id; page?: number }, signal?: AbortSignal) =>
    api.get<{ couponList: PartnerCoupon[]; totalPage: number }>('/api/partnership/myCoupon', {
      query: { userId, page },
      signal,
    }),

  /** The member's own tick; the partner hears nothing of it. */
  UseCoupon: ({ userId, id, productId }: { userId: Id; id: Id; productId?: Id }) =>
    api.post('/api/partnership/setUsed', { query: { userId, id, productId }, ...callerFindsOut }),

  getProduct: ({ userId, partnerId, productId, page }: ProductQuery, signal?: AbortSignal) =>
    api.get<{ list: PartnerProduct[]; totalPage: number }>('/api/partnership/product', {
      query: { userId, partnerId, productId, page },
      signal,
    }),

  getProductList: ({ partnerId }: { partnerId: number }, signal?: AbortSignal) =>
    api.get<{ list: PartnerProduct[] }>('/api/partnership/productList', {
      query: { partnerId },
      signal,
    }),

  buyProductWithAllCash: ({ userId, learningCash, productName, productId }: ProductPurchase) =>
    api.post('/api/partnership/allCash', {
      query: { userId, learningCash, productName, productId },
      ...callerFindsOut,
    }),
};
