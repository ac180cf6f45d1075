/*
 * Puts together the page of the Korean question bank and connects its parts. The same shop goes to
 * the hook that lists coupons and to the one that sells them, so a purchase made in the buying
 * guide shows up in the list below it. Both hooks report through one toast, which the page frame
 * displays.
 */
import { useAppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import { AppAssets } from '@/theme/assets';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import type { Point } from '@/ui/components/guides/parts';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';

import { MyCoupons } from '../Coupons/MyCoupons';
import { RefundPolicy } from '../Coupons/RefundPolicy';
import { questionBankShop } from '../Coupons/shops';
import { useBuyCoupon } from '../Coupons/useBuyCoupon';
import { useHeldCoupons } from '../Coupons/useHeldCoupons';
import { PartnerPage } from '../shared/PartnerPage';
import { useWayTo } from '../shared/useWayTo';
import { HowToBuy } from './HowToBuy';
import { Introduction } from './Introduction';
import { Plans } from './Plans';

/**
 * The question follows the price in the dialog's headline. In bought, the part before the line
 * break is also used alone as a short message, so it must make sense by itself.
 */
const texts = {
  question: '쿠폰을 발급받으시겠어요?',
  note: '사용하실 요금제의 최대 할인금액을 꼭 확인해주세요.',
  buyTitle: '쿠폰 발급하기',
  bought: '쿠폰을 구매했어요!\n상품 구매 페이지 하단에서 쿠폰번호를 확인하실 수 있어요.',
  chargeTitle: '충천하기',
};

/**
 * In a pair, the second text is a phrase taken word for word from the first.
 */
const notes: Point[] = [
  [
    '벨모과외에서는 쿠폰의 사용 여부를 확인할 수 없어, [사용완료] 버튼을 눌러 직접 관리해주셔야 합니다.',
    '[사용완료] 버튼을 눌러 직접 관리',
  ],
  '쿠폰은 문제은행 2000에서 결제하실 때 쿠폰 번호를 입력하셔야만 사용 처리됩니다.',
  '이 화면에서 사용완료 상태로 전환했더라도, 실제로 쿠폰을 사용한 것으로 처리되지 않으니 안심하세요.',
];

/** The Korean question bank, and coupons for it. */
export default function LearningContentIAPDetailPage() {
  const navigation = useAppNavigation();
  const { toast, showToast } = usePageToast();
  // Spread into MyCoupons as a whole, so what this hook returns has to fit that component's props.
  const coupons = useHeldCoupons(questionBankShop, showToast);
  const buy = useBuyCoupon(questionBankShop, { texts, showToast });
  // The three belong together: scroller goes to the page, onLayout to the coupon list, and go is
  // called when the list turns a page.
  const { scroller, onLayout, go } = useWayTo();
  return (
    <PartnerPage
      banner={AppAssets.images.illustration.banner.detail_2000}
      toast={toast}
      scroller={scroller}
      footer={
        <TextButton
          title="상품 구매방법 보기"
          {...lightGreen}
          onPress={() =>
            OpenCommonWebviewPage(navigation, { uri: settings.partners.questionBank.buyingGuide })
          }
        />
      }
    >
      <Introduction />
      <Plans />
      <HowToBuy onBuy={buy} />
      <MyCoupons {...coupons} notes={notes} showToast={showToast} onLayout={onLayout} onTurn={go} />
      <RefundPolicy partner="문제은행 2000" />
    </PartnerPage>
  );
}
