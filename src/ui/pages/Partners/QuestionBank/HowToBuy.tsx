/*
 * Shows the four steps from buying a coupon to giving the first lesson, with the rules that go
 * with them. The coupons on sale come from the fixed offers of the shop, not from a request, so
 * this section has no loading or failed state. Pressing one hands the whole offer to the page
 * through onBuy; the question, the payment and the messages are dealt with there.
 */
import { useAppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import { Color, Style } from '@/theme';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';
import { Utility } from '@/utils/Utility';

import { CouponItem } from '../Coupons/CouponItem';
import { type Offer, questionBankOffers } from '../Coupons/shops';
import { DetailUsageGuide } from '../shared/DetailUsageGuide';
import { NoteBox } from '../shared/NoteBox';

/** From the coupon to the first lesson. */
export function HowToBuy({ onBuy }: { onBuy: (offer: Offer) => void }) {
  // Needed just for the guide at the end, which opens inside the app.
  const navigation = useAppNavigation();
  // The partner's home page goes through Utility.OpenURL, whereas the guide is shown in a web
  // view.
  const { home, guide } = settings.partners.questionBank;
  // The kind serves as the React key, so no two offers may share one. The first item shows 5000,
  // and pressing it passes on { kind: 'k5', price: 5000 }, of which the shop sends the kind alone.
  return (
    <Section title="문제은행 2000 구매 및 이용방법">
      <DetailUsageGuide guideNumber={1} title="벨모과외 학습자료 캐시로 할인쿠폰 구매하기">
        <Row style={styles.coupons}>
          {questionBankOffers.map((offer) => (
            <CouponItem key={offer.kind} price={offer.price} onPressButton={() => onBuy(offer)} />
          ))}
        </Row>
        <NoteBox>
          {[
            '구매하신 쿠폰의 번호는 문제은행 2000 홈페이지에서 상품을 구매하실 때 입력해주세요.',
            '쿠폰 번호는 본 페이지 하단에서 확인 가능합니다.',
            [
              '쿠폰은 상품 1건당 1장만, 요금제의 최대 할인 가능 금액 한도 내에서 사용하실 수 있습니다.',
              '최대 할인 가능 금액 한도 내',
            ],
          ]}
        </NoteBox>
      </DetailUsageGuide>
      <DetailUsageGuide
        guideNumber={2}
        title="아래 버튼을 눌러 문제은행 2000 홈페이지에서 회원가입 또는 로그인해주세요."
      >
        <TextButton
          title="문제은행 2000 홈페이지 바로가기"
          {...lightGreen}
          onPress={() => Utility.OpenURL(home)}
        />
      </DetailUsageGuide>
      <DetailUsageGuide
        guideNumber={3}
        title="이용권 구매 페이지에서 원하는 요금제를 선택하고, 구매한 쿠폰 번호를 넣어 결제를 완료해주세요."
      />
      <DetailUsageGuide
        guideNumber={4}
        title="이제 원하는 서비스를 이용해서 국어 과외를 진행하면 끝!"
      />
      <Row style={styles.more} onPress={() => OpenCommonWebviewPage(navigation, { uri: guide })}>
        <Text style={styles.moreText}>더 자세한 이용방법 보기</Text>
        <VectorIcon name="chevron-forward" size={18} />
      </Row>
      <NoteBox title="유의사항">
        {['문제은행 2000 상품은 모바일 버전에서 구매할 수 없으며, PC 버전에서만 구매 가능합니다.']}
      </NoteBox>
    </Section>
  );
}

/**
 * The coupons wrap onto further lines, with a wider gap between lines than between neighbours.
 */
const styles = {
  coupons: Style({ wrap: true, item: 'start', gx: 7, gy: 20 }),
  more: Style({ flex: 'between', py: 16, mt: 8, by: 1, bColor: Color.Grayscale_2 }),
  moreText: Style({ t: 'b1-m' }),
};
