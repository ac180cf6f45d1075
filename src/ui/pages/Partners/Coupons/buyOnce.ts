import type { ServiceResult } from '@/services/serverApi';
import { type Id, sameId } from '@/utils/ids';

import type { CouponShop, HeldCoupon, Offer } from './shops';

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

/** What was held before a purchase that has had no clear answer: it may have arrived all the same. */
const inDoubt = new Map<string, HeldCoupon[]>();

/**
 * Buys a coupon that the member doesn't hold yet. A purchase carries nothing that tells it from
 * another one, so a coupon of the kind that has come since the question was asked is taken for it:
 * an answer got lost, or another phone was faster.
 */
export async function buyOnce(
  shop: CouponShop,
  userId: Id,
  offer: Offer,
  heldBefore: readonly HeldCoupon[] | undefined,
): Promise<ServiceResult> {
  const name = `${userId} ${shop.name} ${offer.kind}`;
  const before = inDoubt.get(name) ?? heldBefore ?? (await holdings(shop, userId));
  if (!before) return { isSuccess: false, isUnanswered: true };

  const hasArrived = async () => {
    const held = await holdings(shop, userId);
    return held?.some(
      ({ id, kind }) => sameId(kind, offer.kind) && !before.some((one) => sameId(one.id, id)),
    );
  };
  const finish = (answer: ServiceResult) => {
    inDoubt.delete(name);
    return answer;
  };
  const isThere = await hasArrived();
  if (isThere) return finish({ isSuccess: true });
  if (isThere === undefined) return { isSuccess: false, isUnanswered: true };

  const answer = await shop.buy(userId, offer);
  if (answer.isSuccess) return finish(answer);
  // A refusal may be the answer to a repeat: phones and browsers repeat what broke off.
  if (await hasArrived()) return finish({ isSuccess: true });
  if (!answer.isUnanswered) return finish(answer);
  inDoubt.set(name, [...before]);
  return answer;
}
