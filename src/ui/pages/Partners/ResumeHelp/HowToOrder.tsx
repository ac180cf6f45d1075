/*
 * Explains in four steps how to order help with an application, and sells the coupons in the
 * second. Unlike a fixed price list, the coupons here are products asked from the service, so that
 * step can be loading or failed while the others stay readable. A pressed product is turned into
 * an offer and handed up through onBuy to the page, which asks and pays.
 */
import { useAppNavigation } from '@/platform/navigation';
import { PartnershipService } from '@/services/PartnershipService';
import { settings } from '@/settings';
import { refused } from '@/state/queries/refused';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { WidePicture } from '@/ui/components/guides/parts';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';

import { CouponItem } from '../Coupons/CouponItem';
import { type Offer, RESUME_HELP } from '../Coupons/shops';
import { DetailUsageGuide } from '../shared/DetailUsageGuide';
import { NoteBox } from '../shared/NoteBox';

const { coupon_background_light_green, resume_help_step1, resume_help_step2 } =
  AppAssets.images.illustration.banner;
/**
 * Width to height, about 1.54, for the two pictures of the third step.
 */
const RATIO = 1035 / 672;
/**
 * Shared by the step titles and the coupons, so the section keeps one colour.
 */
const titleColor = Color.ZuzodiRizuz_D1;

/**
 * A component of its own, so that a missing product list replaces the coupons alone and not the
 * whole guide.
 */
function Coupons({ onBuy }: { onBuy: (offer: Offer) => void }) {
  // Tests for undefined and not for a falsy value: the products are asked for as soon as user is
  // anything else.
  const isKnown = useLoginUser().user !== undefined;
  // The key names neither member nor partner, so the cached list is shared by whatever uses this
  // key. A successful answer without a list is treated as refused, but an empty list is accepted
  // and draws an empty row.
  const { data: products, missing } = useSyncQuery(
    'get_product_detail',
    async ({ signal }) => {
      const answer = await PartnershipService.getProductList({ partnerId: RESUME_HELP }, signal);
      return answer.isSuccess && answer.list ? answer.list : refused(answer);
    },
    { enabled: isKnown },
  );
  // Has to come before the list is drawn: past this line products is there and can be mapped. The
  // product's id becomes the kind of the offer, which the shop later sends as productId, with the
  // price as the cash to spend. A product without a price counts as 0.
  if (missing) return <NotLoaded {...missing} title="쿠폰을 불러오지 못했어요" />;
  return (
    <Row style={styles.coupons}>
      {products.map(({ id, price = 0 }) => (
        <CouponItem
          key={id}
          price={price}
          color={titleColor}
          couponBackground={coupon_background_light_green}
          onPressButton={() => onBuy({ kind: id, price })}
        />
      ))}
    </Row>
  );
}

/** From the form to the finished text. */
export function HowToOrder({ onBuy }: { onBuy: (offer: Offer) => void }) {
  // Used by the first step, whose forms open in a web view within the app.
  const navigation = useAppNavigation();
  return (
    <Section title="이용방법 안내">
      <DetailUsageGuide
        guideNumber={1}
        titleColor={titleColor}
        title="원하는 서비스의 신청양식을 다운받아서 작성해주세요."
      >
        <TextButton
          title="신청양식 다운 페이지로 이동"
          {...outline}
          onPress={() =>
            OpenCommonWebviewPage(navigation, { uri: settings.partners.resumeHelp.forms })
          }
        />
      </DetailUsageGuide>
      <DetailUsageGuide
        guideNumber={2}
        titleColor={titleColor}
        title="벨모과외 학습자료 캐시로 할인쿠폰을 구매해주세요."
      >
        <Coupons onBuy={onBuy} />
        <NoteBox>
          {[
            '20,000원 쿠폰은 60,000원 이상의 서비스에 사용할 수 있으니, 구매 전에 서비스를 꼭 확인해주세요.',
            '쿠폰은 상품 1건당 1장만 사용할 수 있습니다.',
            '레쥬메 사이트에서 신청하실 때 쿠폰 번호를 입력하셔야 할인이 적용됩니다.',
          ]}
        </NoteBox>
      </DetailUsageGuide>
      <DetailUsageGuide
        guideNumber={3}
        titleColor={titleColor}
        title="서비스 신청 페이지로 이동해서 작성하신 신청 양식과 함께 신청글을 올려주세요."
      >
        <WidePicture source={resume_help_step1} ratio={RATIO} />
        <WidePicture source={resume_help_step2} ratio={RATIO} />
      </DetailUsageGuide>
      <DetailUsageGuide
        guideNumber={4}
        titleColor={titleColor}
        title="신청하시면 레쥬메에서 전화로 결제를 안내해드리고, 결제 후 2~3일 이내에 이메일로 결과물을 보내드려요."
      />
    </Section>
  );
}

/**
 * Centred, so that a last line with fewer coupons does not hang to one side.
 */
const styles = { coupons: Style({ wrap: true, flex: 'center', item: 'start', gx: 7, gy: 20 }) };
