/*
 * Renders a scrolling-free block of guide content that explains safe payment to parents: a lead
 * picture, a comparison with direct payment, the steps in pictures, and the points to know
 * beforehand. The component takes no props and holds no state, so its output depends on the
 * constants here alone. The step pictures come from a list, while the texts stand in the markup.
 */
import { Color } from '@/theme';
import { AppAssets } from '@/theme/assets';
import {
  Card,
  CardLine,
  GuideSection,
  Headline,
  Note,
  WidePicture,
  Words,
} from '@/ui/components/guides/parts';

const { illustration, large_images } = AppAssets.images;

/**
 * Each entry is spread into WidePicture, so the field names must stay equal to its props. The
 * ratio also serves as the React key, so two steps must not share one: 0.5208, 0.606, 0.5115 and
 * 0.4902 are distinct.
 */
const steps = [
  { source: large_images.escrow_payment_guide_for_parent1, ratio: 0.5208 },
  { source: large_images.escrow_payment_guide_for_parent2, ratio: 0.606 },
  { source: large_images.escrow_payment_guide_for_parent3, ratio: 0.5115 },
  { source: large_images.escrow_payment_guide_for_parent4, ratio: 0.4902 },
];

/**
 * Phrases in marked repeat part of their text character for character, so both must change
 * together. JSX joins wrapped lines with one space, which is why a phrase may run across a line
 * end in the source; a phrase over a real break has to contain \n, as in the cancellation card.
 */
export const GuideForParents = () => (
  <>
    <WidePicture source={large_images.escrow_payment_detail_main_for_parent} ratio={0.7411} />
    <GuideSection
      glyph="clipboard"
      glyphColor={Color.ZuzodiRizuz}
      title="안심결제, 기존 벨모과외 결제방식과 무엇이 다른가요?"
    >
      <Card tint="green">
        <Headline>직접결제(기존 벨모과외 결제방식)</Headline>
        <Words marked={['수업이 실제로 진행되기 전', ' 선생님에게 직접 전액 선불로 결제']}>
          수업이 실제로 진행되기 전 한 달 수업료, 총 수업료 등을 선생님에게 직접 전액 선불로
          결제하는 방식이에요.
        </Words>
      </Card>
      <Card tint="blue">
        <Headline>안심결제</Headline>
        <Words marked={['회차별 수업이 완료될 때마다 해당 회차의 수업료를 선생님에게 정산']}>
          결제하신 수업료를 토스페이먼츠(PG사)에 안전하게 보관했다가, 회차별 수업이 완료될 때마다
          해당 회차의 수업료를 선생님에게 정산하는 방식이에요.
        </Words>
        <CardLine />
        <Note>
          [예시] 학부모님이 한 달 (8회) 수업료 40만원을 벨모과외에 결제 → 1회차 수업이 완료되면
          벨모과외에서 40만원의 1/8 금액인 5만원을 선생님께 정산
        </Note>
      </Card>
    </GuideSection>
    <GuideSection picture={illustration.database} title="안심결제는 어떻게 이용할 수 있나요?">
      {steps.map((step) => (
        <WidePicture key={step.ratio} {...step} />
      ))}
    </GuideSection>
    <GuideSection glyph="chatbubble-ellipses-outline" title="안심결제 이용 전 꼭 알아주세요!">
      <Card tint="blue">
        <Headline marked={['서울 강남구에서만 시범운영']}>
          {'안심결제는 현재,\n서울 강남구에서만 시범운영되고 있어요'}
        </Headline>
        <Words>
          과외 수요가 가장 많은 지역 중 하나인 강남구에서 먼저 시범운영하며, 학부모님들의 의견을
          듣고 더 좋은 서비스로 만들어가고 있어요.
        </Words>
      </Card>
      <Card tint="blue">
        <Headline marked={['안심결제 과외 요청을 거절']}>
          {'선생님이 학부모님의\n안심결제 과외 요청을 거절할 수도 있어요'}
        </Headline>
        <Words>
          모든 선생님이 안심결제로 수업을 진행하지는 않아요. 안심결제를 지원하지 않는 선생님과는
          기존처럼 직접결제 방식으로 상담을 진행하실 수 있어요.
        </Words>
      </Card>
      <Card tint="blue">
        <Headline marked={['\n수업료가 결제되지 않을 경우,\n선생님과의 수업이 자동 취소']}>
          {
            '선생님과 협의한 첫 수업일 전까지\n수업료가 결제되지 않을 경우,\n선생님과의 수업이 자동 취소될 수 있어요'
          }
        </Headline>
        <Words>
          수업료가 결제되지 않으면 수업이 자동 취소될 수 있어요. 첫 수업일 전, 벨모과외의 안내에
          따라 수업료를 꼭 결제해주세요.
        </Words>
      </Card>
      <Card tint="blue">
        <Headline marked={['벨모과외에서 환불 과정을 도와드려요']}>
          {'수업이 중단 또는 취소될 경우\n벨모과외에서 환불 과정을 도와드려요'}
        </Headline>
        <Words>벨모과외에서 진행되는 모든 과외의 환불은 벨모과외 표준규정에 따라 진행됩니다.</Words>
      </Card>
    </GuideSection>
  </>
);
