/*
 * Turns a press on a coupon into its action, by the same couponButton that titles the button.
 * Issuing and using first ask in a dialog, then send, then write the result into the shared
 * coupons records, from which the lists show it. If an answer is in doubt, the coupon's page can
 * be read again through lookUp to see what really happened.
 */
import type { InfiniteData } from '@tanstack/react-query';

import { useAppNavigation } from '@/platform/navigation';
import type { CouponbookCoupon, CouponKind } from '@/records/couponbook';
import { CouponbookApiService } from '@/services/CouponbookApiService';
import type { ServiceResult } from '@/services/serverApi';
import { queryClient } from '@/state/queryClient';
import { loadRecords } from '@/state/queries/loadRecords';
import { useSentOnce } from '@/state/queries/useSentOnce';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { coupons } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayOn } from '@/ui/components/toast/sayDone';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { type Id, sameId } from '@/utils/ids';
import { Utility } from '@/utils/Utility';

import { couponButton, type CouponPress } from './couponButton';
import { askToIssue, askToUse } from './couponDialogs';

/**
 * First part of the list's query key, shared by CouponbookTab and lookUp.
 */
export const COUPONS = 'couponbook-list';
type Lists = InfiniteData<CouponbookCoupon[]>;

/**
 * Asks again for the page on which it stands, and gives it as it is now: null where it has gone from
 * there, nothing if that can't be told.
 */
async function lookUp({ id }: CouponbookCoupon, userId: Id) {
  const lists = queryClient.getQueriesData<Lists>({ queryKey: [COUPONS, userId] });
  for (const [[, , exposureType], { pages = [] } = {}] of lists) {
    // Pages count from 1 and findIndex gives -1 for no match, so adding one makes 0 mean not here.
    // A coupon in the second page has index 1 and asks for page 2.
    const page = pages.findIndex((rows) => rows.some((row) => sameId(row.id, id))) + 1;
    if (!page) continue;
    const query = { userId, page, exposureType: exposureType as CouponKind };
    const load = async () => (await CouponbookApiService.List(query)).list;
    const list = await loadRecords(coupons, load);
    // A list that failed to load is passed on as it is; null is kept for a loaded list without the
    // coupon. If no cached list holds it, the loop ends and the result is undefined.
    return list && (list.find((row) => sameId(row.id, id)) ?? null);
  }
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
  const say = sayOn(navigation, showToast);
  const onFailed = (answer: ServiceResult) => sayRefusal(answer, say);

  const takeCode = useSentOnce<CouponbookCoupon, string>({
    async send(coupon) {
      // Success is judged by the code alone: an answer without one counts as failed, whatever else
      // it says.
      const { code, ...answer } = await CouponbookApiService.Issue(idsOf(coupon));
      return { ...answer, isSuccess: !!code, stored: code };
    },
    async find(coupon) {
      const now = await lookUp(coupon, userId!);
      // A code counts only if it differs from the one held before. Holding '1', a page that still
      // says '1' gives null and one that says '2' gives '2'; undefined passes through as not
      // known.
      return now && (now.code && now.code !== coupon.code ? now.code : null);
    },
    findsNewOnly: true,
    onFailed,
  });
  const { mutate: issue } = useSyncMutation<Press>(
    ['issueCoupon', userId],
    async ({ coupon, close }) => {
      const code = await takeCode(coupon);
      // Runs only with a code in hand, so a failure leaves the old one in place. The dialog closes
      // either way.
      if (code) coupons.change(coupon.id, { code });
      close();
    },
  );

  const spend = useSentOnce<CouponbookCoupon, true>({
    send: async (coupon) => ({ ...(await CouponbookApiService.Use(idsOf(coupon))), stored: true }),
    async find(coupon) {
      const now = await lookUp(coupon, userId!);
      // Gives true or null, never false, so a coupon found unused reads the same as one that is
      // gone.
      return now && (now.isUsed || null);
    },
    onFailed,
  });
  const { mutate: use } = useSyncMutation<Press>(
    ['useCoupon', userId],
    async ({ coupon, close }) => {
      const isUsed = await spend(coupon);
      // Closes before the result is looked at, so the dialog also goes after a failure, and the
      // message comes once it is away.
      close();
      if (!isUsed) return;
      coupons.change(coupon.id, { isUsed });
      say('쿠폰을 사용했어요.');
    },
  );

  const { mutate: checkAgain } = useSyncMutation<CouponbookCoupon>(
    ['checkCanIssue', userId],
    async (coupon) => {
      const answer = await CouponbookApiService.canIssue(idsOf(coupon));
      if (!answer.isSuccess) return onFailed(answer);
      if (answer.alertMessage) say(answer.alertMessage);
      // The member may have left the page while the server was asked, and then no question is
      // opened. steps is declared further down, but this runs only on a press, when it is already
      // set.
      if (navigation.isFocused()) steps.issue(coupon);
    },
  );

  // The record type demands an entry for each CouponPress, so a new kind of press won't compile
  // until it has a step.
  const steps: Record<CouponPress, (coupon: CouponbookCoupon) => void> = {
    issue: (coupon) => askToIssue(navigation, (close) => issue({ coupon, close })),
    issueAgain: (coupon) => void checkAgain(coupon),
    openPartner: ({ landingUrl }) => Utility.OpenURL(landingUrl),
    use: (coupon) => askToUse(navigation, (close) => use({ coupon, close })),
  };
  return (coupon: CouponbookCoupon) => {
    const { press } = couponButton(coupon);
    // A coupon with nothing left to do has no press and is passed over.
    if (press) steps[press](coupon);
  };
}
