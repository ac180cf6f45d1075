/*
 * Lays out the sales page of the maths question bank: the offer, the cash discount, the guide, the
 * company and the rules of purchase. Nothing is bought here. The button in the footer leaves the
 * app for a web address made from the signed-in member, while the guide opens in a web view inside
 * the app. Apart from the member and the addresses from the settings, the content is fixed text
 * and pictures.
 */
import { useAppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Headline, Note, Points, WidePicture, Words } from '@/ui/components/guides/parts';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';
import { Utility } from '@/utils/Utility';

import { NoteBox } from '../shared/NoteBox';
import { PartnerPage } from '../shared/PartnerPage';
import { purchasePage } from './purchasePage';

/**
 * The same banner group holds the picture at the head of the page and the wide ones further down.
 */
const { banner } = AppAssets.images.illustration;
/**
 * Width to height, 1.725, shared by all four wide pictures here. A picture of other proportions
 * would need a ratio of its own.
 */
const RATIO = 1035 / 600;
/**
 * One colour for the marked phrases, so that both headlines with marks look alike.
 */
const purple = Color.VelmosPurple_D1;

/**
 * The maths question bank, whose pass is sold on the web site alone: in the app it would cost more.
 */
export default function LearningContentVuduDetailPage() {
  const navigation = useAppNavigation();
  // The page can be read without signing in, so user may be missing. The purchase address needs
  // the member's id and role; hence the button is disabled without a user, and its handler checks
  // once more, which also lets TypeScript accept the call.
  const { user } = useLoginUser({ required: false });
  // The two addresses open differently: home through Utility.OpenURL, like the purchase page, and
  // guide in the common web view, which needs the navigation.
  const { home, guide } = settings.partners.mathBank;
  // The marked phrases repeat a piece of their text letter for letter, with the line break where
  // there is one. In the list of points, a pair likewise holds the sentence and then the phrase
  // from it. Whoever rewords a sentence must reword its phrase too, or the two no longer match.
  return (
    <PartnerPage
      banner={banner.detail_vudu}
      footer={
        <>
          <Text style={styles.offer}>[매달 선착순 100명] 보유 캐시로 전액 결제 가능!</Text>
          <TextButton
            title="벨모과외 웹사이트에서 상품 구매"
            disabled={!user}
            onPress={() => user && Utility.OpenURL(purchasePage(user))}
          />
        </>
      }
    >
      <Section>
        <Note>학생에게 필요한 문제만 쏙쏙 뽑아 맞춤 제작하는</Note>
        <Headline marked={['벨모과외 선생님\n전용 요금제']} markColor={purple}>
          {'부두 문제은행을 벨모과외 선생님\n전용 요금제로 저렴하게 이용해 보세요'}
        </Headline>
        <Words>
          학원만 비싼 가격에 이용할 수 있었던 문제은행이에요. 오랜 협의 끝에 벨모과외 선생님만을
          위한 학생 1명 요금제를 마련했어요.
        </Words>
        <WidePicture source={banner.vudu_price} ratio={RATIO} />
      </Section>
      <Section>
        <Headline marked={['학습자료 캐시', '추가 할인']} markColor={purple}>
          벨모과외 학습자료 캐시로 추가 할인까지 받을 수 있어요
        </Headline>
        <Words>학습자료 캐시가 부족한 경우, 캐시를 충전하여 할인받을 수 있어요.</Words>
        <WidePicture source={banner.vudu_img_2} ratio={RATIO} />
      </Section>
      <Section>
        <Headline>상품 구매 즉시 이용이 시작돼요!</Headline>
        <Words>
          과외 선생님용 문제은행 상품은 구매 즉시 이용이 시작되니, 꼭 사용하기 직전에 구매해주세요.
        </Words>
        <Words>구매하시면 부두 사이트에 로그인할 수 있는 아이디와 비밀번호를 보내드려요.</Words>
        <Text style={styles.green}>이 상품은 벨모과외 웹사이트에서 구매할 수 있습니다.</Text>
        <Note>
          앱에서 결제하시면 인앱결제 정책에 따라 가격이 30% 올라가기 때문에, 벨모과외 웹사이트에서만
          판매하고 있어요.
        </Note>
        <WidePicture source={banner.vudu_img_3} ratio={RATIO} />
        <TextButton
          title="부두 문제은행 활용법 자세히보기"
          icon="help-circle-outline"
          isOutline
          buttonColor={Color.VelmosOrange}
          onPress={() => OpenCommonWebviewPage(navigation, { uri: guide })}
        />
      </Section>
      <Section title="부두 회사소개">
        <Words>
          이름난 교육 기업들이 부두의 문제은행을 사용하고 있어요. 교과서와 문제집의 문항마다 쌍둥이
          문제와 유사 문제가 연결되어 있고, 쌓인 학습 데이터는 분석표로 확인할 수 있어요. 클릭 한
          번으로 학생마다 다른 학습지를 만들어 1:1 맞춤 수업을 진행해보세요.
        </Words>
        <WidePicture source={banner.vudu_img_4} ratio={RATIO} />
        <Row style={styles.link} onPress={() => Utility.OpenURL(home)}>
          <Text style={styles.linkText}>사이트 바로가기</Text>
          <VectorIcon name="chevron-forward" size={18} />
        </Row>
      </Section>
      <Section title="상품 구매 방법 안내">
        <Points>
          {[
            [
              '인앱결제로는 가격이 크게 오르기 때문에 벨모과외 웹사이트에서만 구매 가능합니다.',
              '벨모과외 웹사이트에서만 구매 가능',
            ],
            '벨모과외 웹사이트에 로그인하신 후, [학습자료찾기] 메뉴에서 구매해주세요.',
            '이 상품은 보유 중인 학습자료 캐시 2만 캐시를 사용해서 추가 할인을 받을 수 있습니다.',
            [
              '캐시가 부족하신 경우, 부족한 금액만큼 캐시를 충전 후 사용해주세요.',
              '부족한 금액만큼 캐시를 충전 후 사용',
            ],
          ]}
        </Points>
        <NoteBox title="유의사항">
          {[
            '구매 즉시 이용이 시작되므로, 구매 후에는 취소나 청약철회가 불가능합니다.',
            '청약철회 시 상품 반환에 필요한 비용은 회원님께서 부담하셔야 합니다.',
            '유료 결제 회원의 환불이나 변경 의사는 벨모과외 고객센터로 알려주세요.',
            '환불이 가능한 경우, 환불까지 3~5일이 소요됩니다.',
            '환불 요청 후 서비스를 이용하시면 환불 요청을 철회하신 것으로 봅니다.',
          ]}
        </NoteBox>
      </Section>
    </PartnerPage>
  );
}

/**
 * The footer offer and the line about buying on the web site share one green, so they read as the
 * same message.
 */
const styles = {
  offer: Style({ t: 'b2-m', tx: 'center', tColor: Color.ZuzodiRizuz_D1 }),
  green: Style({ t: 'b1-m', tColor: Color.ZuzodiRizuz_D1 }),
  link: Style({ flex: 'between', py: 12, by: 1, bColor: Color.Grayscale_2 }),
  linkText: Style({ t: 'b1-m' }),
};
