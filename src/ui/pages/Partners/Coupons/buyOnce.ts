import { pause } from '@/platform/pause';
import type { ServiceResult } from '@/services/serverApi';
import { type Purchase, PurchaseService } from '@/storage/PurchaseService';
import { type Id, sameId } from '@/utils/ids';

import type { CouponShop, HeldCoupon, Offer } from './shops';

/** How long a purchase without an answer may still be on its way, and how often to look for it. */
const TIME_TO_ARRIVE = 10_000;
const TIME_BETWEEN_LOOKS = 1000;
/** By then a purchase without an answer has failed: a coupon of its kind is from another purchase. */
const TIME_IN_DOUBT = 600_000;

/** All that the member holds by now, or nothing while that can't be told. */
export async function holdings(shop: CouponShop, userId: Id): Promise<HeldCoupon[] | undefined> {
  const first = await shop.load(userId, 1);
  const others = Array.from({ length: (first.totalPage ?? 1) - 1 }, (_, index) =>
    shop.load(userId, index + 2),
  );
  const pages = [first, ...(await Promise.all(others))];
  return pages.every(({ isSuccess }) => isSuccess)
    ? pages.flatMap(({ coupons = [] }) => coupons)
    : undefined;
}

/** Whether a coupon of the kind has come since, or nothing while that can't be told. */
async function hasArrived(shop: CouponShop, { userId, kind, heldIds }: Purchase) {
  const held = await holdings(shop, userId);
  return held?.some(
    (coupon) => sameId(coupon.kind, kind) && !heldIds.some((id) => sameId(id, coupon.id)),
  );
}

const isNewerThan = (time: number, { sentAt }: Purchase) => Math.abs(Date.now() - sentAt) < time;

async function waitForArrival(shop: CouponShop, purchase: Purchase) {
  let isThere = await hasArrived(shop, purchase);
  while (isThere === false && isNewerThan(TIME_TO_ARRIVE, purchase)) {
    await pause(TIME_BETWEEN_LOOKS);
    isThere = await hasArrived(shop, purchase);
  }
  return isThere;
}

/** Looks for what was sent before the app was closed or loaded anew, and says whether some has come. */
export async function findLateCoupons(shop: CouponShop, userId: Id): Promise<boolean> {
  const sent = await PurchaseService.list({ userId: String(userId), shop: shop.name });
  const arrivals = await Promise.all(
    sent.map(async (purchase) => {
      const isThere = await waitForArrival(shop, purchase);
      if (isThere || !isNewerThan(TIME_IN_DOUBT, purchase)) await PurchaseService.forget(purchase);
      return isThere;
    }),
  );
  return arrivals.includes(true);
}

/**
 * Buys a coupon that the member doesn't hold yet. A purchase carries nothing that tells it from
 * another one, so a coupon of the kind that has come since the question was asked is taken for it:
 * an answer got lost, also by a restart, or another phone was faster.
 */
export async function buyOnce(
  shop: CouponShop,
  userId: Id,
  offer: Offer,
  heldBefore: readonly HeldCoupon[] | undefined,
): Promise<ServiceResult> {
  const own = { userId: String(userId), shop: shop.name, kind: String(offer.kind) };
  const inDoubt = await PurchaseService.find(own);
  const held = inDoubt ? [] : (heldBefore ?? (await holdings(shop, userId)));
  if (!held) return { isSuccess: false, isUnanswered: true };
  const heldIds = inDoubt?.heldIds ?? held.map(({ id }) => String(id));
  const purchase = { ...own, heldIds, sentAt: inDoubt?.sentAt ?? 0 };

  const finish = async (answer: ServiceResult) => {
    await PurchaseService.forget(own);
    return answer;
  };
  const isThere = await waitForArrival(shop, purchase);
  if (isThere) return finish({ isSuccess: true });
  if (isThere === undefined) return { isSuccess: false, isUnanswered: true };

  await PurchaseService.save({ ...purchase, sentAt: Date.now() });
  const answer = await shop.buy(userId, offer);
  if (answer.isSuccess) return finish(answer);
  // A refusal may be the answer to a repeat: phones and browsers repeat what broke off.
  if (await hasArrived(shop, purchase)) return finish({ isSuccess: true });
  return answer.isUnanswered ? answer : finish(answer);
}
