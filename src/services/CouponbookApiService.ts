/*
 * Lists a member's coupons, uses them and gets codes for them on the academy server. Where a last
 * function is given, it picks from the raw reply what the caller receives, so the nesting under
 * `data` stays in here. canIssue asks whether a further code may be had, and Issue gets it.
 */
import type { CouponbookCoupon, CouponKind } from '@/records/couponbook';
import type { Id } from '@/utils/ids';

import { callerFindsOut } from './serverApi';
import { callAcademyServer } from './snakeCaseServer';

interface Coupon {
  userId: Id;
  couponbookId: Id;
}

interface CouponQuery {
  userId: Id;
  page: number;
  exposureType: CouponKind;
}

export const CouponbookApiService = {
  // `ver` is fixed here and not open to the caller. A reply without `data` gives an undefined list
  // instead of an exception.
  List: ({ userId, page, exposureType }: CouponQuery, signal?: AbortSignal) =>
    callAcademyServer<{ data?: { list?: CouponbookCoupon[] } }, { list: CouponbookCoupon[] }>(
      'GET',
      '/couponbook/list',
      { query: { userId, page, exposureType, ver: '1' }, signal },
      ({ data }) => ({ list: data?.list }),
    ),

  // Unlike Issue it goes out as a POST and needs no `isWrite`, and it picks nothing from the
  // reply.
  Use: (query: Coupon) =>
    callAcademyServer('POST', '/couponbook/use', { query, ...callerFindsOut }),

  /** Gives the member a code: no mere question, though it goes out as one. */
  Issue: (query: Coupon, signal?: AbortSignal) =>
    callAcademyServer<{ data?: { couponbookCode?: string } }, { code: string }>(
      'GET',
      '/couponbook/code/issue',
      { query, signal, isWrite: true, ...callerFindsOut },
      ({ data }) => ({ code: data?.couponbookCode }),
    ),

  /** Whether a coupon that has a code may have the next. */
  canIssue: (query: Coupon, signal?: AbortSignal) =>
    callAcademyServer('GET', '/couponbook/code/canIssue', {
      query,
      needUsingAlertOrSystemMessage: true,
      signal,
    }),
};
