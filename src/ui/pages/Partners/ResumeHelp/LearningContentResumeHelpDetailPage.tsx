/*
 * Puts together the page for help with applications: the services, the way to order, the member's
 * coupons and the refund rules. Buying and listing use the same shop, so a coupon bought in the
 * ordering guide appears in the list further down. The footer leads to the order page outside the
 * app and, once coupons are held, also to that list.
 */
import { settings } from '@/settings';
import { Color, Layout } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import type { Point } from '@/ui/components/guides/parts';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { Utility } from '@/utils/Utility';

import { MyCoupons } from '../Coupons/MyCoupons';
import { RefundPolicy } from '../Coupons/RefundPolicy';
import { resumeHelpShop } from '../Coupons/shops';
import { useBuyCoupon } from '../Coupons/useBuyCoupon';
import { useHeldCoupons } from '../Coupons/useHeldCoupons';
import { PartnerPage } from '../shared/PartnerPage';
import { useWayTo } from '../shared/useWayTo';
import { HowToOrder } from './HowToOrder';
import { Services } from './Services';

/**
 * There is no note here, as the option may be left out; the question then has no text under its
 * headline.
 */
const texts = {
  question: '쿠폰을 구매하시겠어요?',
  buyTitle: '쿠폰 구매하기',
  bought: '쿠폰을 구매했어요!\n상품 구매 페이지 하단에서 쿠폰번호를 복사하여 사용하실 수 있어요.',
  chargeTitle: '충전하기',
};

/**
 * A pair gives a sentence and the phrase in it to be marked, so both have to be changed together.
 */
const notes: Point[] = [
  ['사용한 쿠폰은 [사용완료] 버튼을 눌러 직접 관리해주세요.', '[사용완료] 버튼을 눌러 직접 관리'],
  '이 화면에서 버튼을 잘못 누르셨더라도 실제로 쿠폰이 사용되지 않으니 안심하세요.',
  '쿠폰은 레쥬메 사이트에서 쿠폰 번호를 입력하고 결제하셔야만 사용 처리됩니다.',
];

/** Help with applications, and coupons for it. */
export default function LearningContentResumeHelpDetailPage() {
  const { toast, showToast } = usePageToast();
  // Also read by the footer: until a list with at least one coupon is held, the button leading to
  // the coupons is left out.
  const coupons = useHeldCoupons(resumeHelpShop, showToast);
  const buy = useBuyCoupon(resumeHelpShop, { texts, showToast });
  // One go serves both the footer button and the turning of pages in the list, whose place is
  // reported through onLayout.
  const { scroller, onLayout, go } = useWayTo();
  return (
    <PartnerPage
      banner={AppAssets.images.illustration.banner.detail_resume_help}
      toast={toast}
      scroller={scroller}
      footer={
        <ButtonRow>
          {!!coupons.held?.coupons.length && (
            <TextButton title="내 쿠폰현황 보기" {...outline} style={Layout.fit} onPress={go} />
          )}
          <TextButton
            title="레쥬메 서비스 신청"
            buttonColor={Color.ZuzodiRizuz_L02}
            textColor={Color.ZuzodiRizuz_D1}
            style={Layout.fit}
            buttonStyle={styles.order}
            onPress={() => Utility.OpenURL(settings.partners.resumeHelp.orders)}
          />
        </ButtonRow>
      }
    >
      <Services />
      <HowToOrder onBuy={buy} />
      <MyCoupons {...coupons} notes={notes} showToast={showToast} onLayout={onLayout} onTurn={go} />
      <RefundPolicy partner="레쥬메" />
    </PartnerPage>
  );
}

/**
 * Removes the border of the order button, which has a fill colour of its own beside the outlined
 * one.
 */
const styles = { order: { borderWidth: 0 } };
