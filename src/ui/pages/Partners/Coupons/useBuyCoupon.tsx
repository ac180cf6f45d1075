/*
 * Takes a member from picking an offer to paying for it, in two mutations. The first checks the
 * cash, starts reading the coupons already held and opens the question; the second runs when the
 * member agrees, and hands that earlier reading to the purchase. Both results, bought or refused,
 * refresh the cash and the coupon list before anything is told. Apart from that, an effect looks
 * for coupons that turned up late and refreshes the same two.
 */
import { useEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { cashMoved, useMyLearningContentCash } from '@/state/hooks/useMyLearningContentCash';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { AppAssets } from '@/theme/assets';
import { DialogPicture } from '@/ui/components/dialogs/DialogPicture';
import { ShowConfirmDialog } from '@/ui/components/dialogs/ShowDialog';
import {
  isShortOfCash,
  OpenPayByCashDialog,
  OpenShortCashDialog,
} from '@/ui/components/payment/cashDialogs';
import { sayDone, sayOn } from '@/ui/components/toast/sayDone';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { Parser } from '@/utils/Parser';

import { buyOnce, findLateCoupons, holdings } from './buyOnce';
import type { CouponShop, HeldCoupon, Offer } from './shops';
import { couponsMoved } from './useHeldCoupons';

const { receipt, coupon, noCoupon } = AppAssets.images.illustration._100;

interface Texts {
  /** Follows the price. */
  question: string;
  note?: string;
  buyTitle: string;
  bought: string;
  chargeTitle: string;
}

interface Options {
  texts: Texts;
  showToast: ShowToast;
}

/**
 * What the question hands on to the payment. The reading in before is a promise, so the dialog
 * need not wait for it; it may also yield undefined, which buyOnce has to accept.
 */
interface Purchase {
  offer: Offer;
  before: Promise<HeldCoupon[] | undefined>;
  close: () => void;
}

/** Sells coupons of one partner for cash, after a question. */
export function useBuyCoupon(shop: CouponShop, { texts, showToast }: Options) {
  const navigation = useAppNavigation();
  const userId = useLoginUser().user?.id;
  const { isSurelyShortOf } = useMyLearningContentCash();

  const openShort = () =>
    OpenShortCashDialog(navigation, {
      picture: noCoupon,
      headline: '캐시가 부족해 쿠폰을 구매할 수 없어요!\n캐시를 충전할까요?',
      buttonTitle: texts.chargeTitle,
    });

  const { mutate: pay } = useSyncMutation(
    ['buy_coupon', shop.name],
    async ({ offer, before, close }: Purchase) => {
      // The user id is surely there, as the question is not opened without one. The earlier
      // holdings are awaited first, because buyOnce takes them as its last argument.
      const answer = await buyOnce(shop, userId!, offer, await before);
      // Done before the answer is looked at, so that a refused purchase refreshes the figures too.
      cashMoved();
      couponsMoved();
      close();
      if (answer.isSuccess) {
        // The first line alone serves as the short headline; the dialog opened from it shows the
        // whole text.
        const [headline] = texts.bought.split('\n');
        return sayDone(navigation, headline, () =>
          ShowConfirmDialog(navigation, {
            body: <DialogPicture source={coupon} headline={texts.bought} align="center" />,
          }),
        );
      }
      // A lack of cash that the local check could not be sure of is found here, and leads to the
      // same dialog.
      if (isShortOfCash(answer)) openShort();
      else sayRefusal(answer, sayOn(navigation, showToast));
    },
  );

  // Runs when the page opens and again when the shop or the member changes. Without a late coupon
  // nothing is refreshed.
  useEffect(() => {
    const look = async () => {
      if (userId === undefined || !(await findLateCoupons(shop, userId))) return;
      cashMoved();
      couponsMoved();
    };
    void look();
  }, [shop, userId]);

  const { mutate: ask } = useSyncMutation(['offer_coupon', shop.name], async (offer: Offer) => {
    if (userId === undefined) return;
    // Stops just where the shortage is certain; otherwise the question opens and the server's
    // answer decides.
    if (isSurelyShortOf(offer.price)) return openShort();
    // By the time the member has read the question, this is known.
    const before = holdings(shop, userId);
    OpenPayByCashDialog(navigation, {
      picture: receipt,
      headline: `${Parser.numberWithCommas(offer.price)}캐시를 사용해서\n${texts.question}`,
      text: texts.note,
      buttonTitle: texts.buyTitle,
      onPay: (close) => pay({ offer, before, close }),
    });
  });
  return ask;
}
