import { useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { CouponbookCoupon } from '@/records/couponbook';
import { CouponbookApiService } from '@/services/CouponbookApiService';
import type { ServiceResult } from '@/services/serverApi';
import { queryClient } from '@/state/queryClient';
import { useSentOnce } from '@/state/queries/useSentOnce';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { coupons } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { Utility } from '@/utils/Utility';

import { couponButton, type CouponPress } from './couponButton';
import { askToIssue, askToUse } from './couponDialogs';

export const COUPONS = 'couponbook-list';

/** Loads the open lists again, and gives the coupon as they have it; nothing when they can't tell. */
async function lookUp({ id }: CouponbookCoupon) {
  const open = { queryKey: [COUPONS], type: 'active' } as const;
  return queryClient.refetchQueries(open, { throwOnError: true }).then(
    () => coupons.get(id),
    () => undefined,
  );
}

interface Press {
  coupon: CouponbookCoupon;
  /** Takes the question away that has led here. */
  close: () => void;
}

/** What the main button of a coupon does. */
export function useCoupons(showToast: ShowToast) {
  const navigation = useAppNavigation();
  const userId = useLoginUser().user?.id;
  const idsOf = ({ id }: CouponbookCoupon) => ({ userId: userId!, couponbookId: id });
  const onFailed = (answer: ServiceResult) => sayRefusal(answer, showToast);

  const takeCode = useSentOnce<CouponbookCoupon, string>({
    async send(coupon) {
      const answer = await CouponbookApiService.Issue(idsOf(coupon));
      return { ...answer, stored: answer.code };
    },
    async find(coupon) {
      const now = await lookUp(coupon);
      return now && (now.code && now.code !== coupon.code ? now.code : null);
    },
    onFailed,
  });
  const { mutate: issue } = useSyncMutation<Press>(
    ['issueCoupon', userId],
    async ({ coupon, close }) => {
      const code = await takeCode(coupon);
      if (code) coupons.change(coupon.id, { code });
      close();
    },
  );

  const wasUsed = useRef(false);
  const spend = useSentOnce<CouponbookCoupon, true>({
    async send(coupon) {
      // Who has used it on another phone pays the whole price: that refusal is what it seems.
      wasUsed.current = !!(await lookUp(coupon))?.isUsed;
      return { ...(await CouponbookApiService.Use(idsOf(coupon))), stored: true };
    },
    async find(coupon) {
      const now = await lookUp(coupon);
      return now && (!wasUsed.current && now.isUsed ? true : null);
    },
    isRefusedTwice: true,
    onFailed,
  });
  const { mutate: use } = useSyncMutation<Press>(
    ['useCoupon', userId],
    async ({ coupon, close }) => {
      if (await spend(coupon)) {
        coupons.change(coupon.id, { isUsed: true });
        showToast('쿠폰을 사용했어요.');
      }
      close();
    },
  );

  const { mutate: checkAgain } = useSyncMutation<CouponbookCoupon>(
    ['checkCanIssue', userId],
    async (coupon) => {
      const { isSuccess, alertMessage } = await CouponbookApiService.canIssue(idsOf(coupon));
      if (isSuccess) steps.issue(coupon);
      if (alertMessage) showToast(alertMessage);
    },
  );

  const steps: Record<CouponPress, (coupon: CouponbookCoupon) => void> = {
    issue: (coupon) => askToIssue(navigation, (close) => void issue({ coupon, close })),
    issueAgain: (coupon) => void checkAgain(coupon),
    openPartner: ({ landingUrl }) => Utility.OpenURL(landingUrl),
    use: (coupon) => askToUse(navigation, (close) => void use({ coupon, close })),
  };
  return (coupon: CouponbookCoupon) => {
    const { press } = couponButton(coupon);
    if (press) steps[press](coupon);
  };
}
