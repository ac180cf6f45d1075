/*
 * Holds the member's coupons of one shop for the page being looked at, and lets one be marked as
 * used. The query is kept per shop, member and page, while a separate state remembers the last
 * list worth showing, so that turning a page does not blank the list. Marking first asks the
 * service, then changes the cached page at once, and last has the coupons loaded anew.
 */
import { useState } from 'react';

import { loadAnew, queryClient } from '@/state/queryClient';
import { refused } from '@/state/queries/refused';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { sameId } from '@/utils/ids';

import type { CouponShop, HeldCoupon, HeldPage } from './shops';

/**
 * The first part of the query key, shared by both shops and all pages, so one reload by this name
 * concerns them all.
 */
const HELD_COUPONS = 'partner_coupons';

/** To be called once there may be another coupon. */
export const couponsMoved = () => void loadAnew(HELD_COUPONS);

/** The member's coupons of one partner, page by page. */
export function useHeldCoupons(shop: CouponShop, showToast: ShowToast) {
  const userId = useLoginUser().user?.id;
  const [page, setPage] = useState(1);
  const queryKey = [HELD_COUPONS, shop.name, userId, page];
  const { data, missing } = useSyncQuery<HeldPage>(
    queryKey,
    async ({ signal }) => {
      const answer = await shop.load(userId!, page, signal);
      const { isSuccess, coupons = [], totalPage = 0 } = answer;
      return isSuccess ? { coupons, totalPage } : refused(answer);
    },
    { enabled: userId !== undefined },
  );
  // On its way to another page the list shows the one before.
  const [held, setHeld] = useState(data);
  // Setting state while rendering ends after one extra pass, since held then equals data. An empty
  // page is taken only if nothing is held yet: after page 2 with one coupon, an empty page 3
  // leaves the list of page 2 standing.
  if (data && data !== held && (data.coupons.length || !held)) setHeld(data);

  const { mutate: markUsed } = useSyncMutation(
    ['use_coupon', shop.name],
    async (coupon: HeldCoupon) => {
      if (userId === undefined) return;
      const answer = await shop.markUsed(userId, coupon);
      // Compares by sameId rather than ===, as an Id may come in more than one form.
      const isCoupon = ({ id }: HeldCoupon) => sameId(id, coupon.id);
      // After a failure the page has loaded again, and may tell that it is done.
      const isDone = queryClient.getQueryData<HeldPage>(queryKey)?.coupons.find(isCoupon)?.isUsed;
      if (!answer.isSuccess && !isDone) return sayRefusal(answer, showToast);
      // Marks the coupon in the cache without waiting for the reload. If this page is not cached,
      // all is undefined and stays so.
      queryClient.setQueryData<HeldPage>(
        queryKey,
        (all) =>
          all && {
            ...all,
            coupons: all.coupons.map((one) => (isCoupon(one) ? { ...one, isUsed: true } : one)),
          },
      );
      showToast('쿠폰을 사용 상태로 변경했어요.');
      couponsMoved();
    },
  );
  // Hides the loading state while an older list can be shown. A failure has hasFailed set and is
  // still passed on, even with a list held.
  const isOnItsWay = !!held && missing?.hasFailed === false;
  return { held, missing: isOnItsWay ? undefined : missing, page, setPage, markUsed };
}
