/*
 * Builds the tutor's guide to safe payment as one run of sections without props or state. The
 * exported component sets the order: what it is and why it exists, whether it is required, common
 * worries, cost, benefits, and at last the steps in pictures. Two of these parts are imported from
 * neighbouring modules, the others are local components that only split up the markup.
 */
import { Color } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { SizedImage } from '@/ui/components/images/SizedImage';
import {
  Card,
  CardLine,
  GuideSection,
  Headline,
  Note,
  WidePicture,
  Words,
} from '@/ui/components/guides/parts';

import { TutorBenefits } from './TutorBenefits';
import { TutorWorries } from './TutorWorries';

const { illustration, large_images } = AppAssets.images;

/**
 * Array order is display order. The ratios double as React keys in GuideForTutors, so a new step
 * needs a ratio that none of the others has, or React would see duplicate keys.
 */
const steps = [
  { source: large_images.escrow_payment_guide1, ratio: 0.2553 },
  { source: large_images.escrow_payment_guide2, ratio: 0.479 },
  { source: large_images.escrow_payment_guide3, ratio: 0.472 },
  { source: large_images.escrow_payment_guide4, ratio: 0.446 },
  { source: large_images.escrow_payment_guide5, ratio: 0.4255 },
];

/**
 * Returns two sections in a fragment, so they become siblings of the others without a wrapping
 * view. The worked example in the note divides a month's fee by its lessons: 400,000 won over 8
 * lessons gives 50,000 won after the first one. The parents' guide uses the same figures, so a
 * change belongs in both.
 */
const WhatAndWhy = () => (
  <>
    <GuideSection glyph="clipboard" title="안심결제가 무엇인가요?">
      <Card tint="blue">
        <Words marked={['회차별 수업이 완료될 때마다, 해당 회차의 수업료를 선생님에게 정산']}>
          학부모님이 수업료를 결제하면 토스페이먼츠(PG사)에 안전하게 보관했다가, 회차별 수업이
          완료될 때마다, 해당 회차의 수업료를 선생님에게 정산해드리는 결제방식이에요.
        </Words>
        <CardLine />
        <Note>
          * 예를 들어, 월 8회 40만원의 과외에서 1회차 수업을 진행했을 때 수업 완료 후 선생님에게
          40만원의 1/8 금액인 5만원을 정산해드려요.
        </Note>
      </Card>
    </GuideSection>
    <GuideSection
      glyph="help-circle-outline"
      glyphColor={Color.VelmosPurple}
      title="왜 도입되었나요?"
    >
      <Card tint="purple">
        <Words>벨모과외는 오랜 기간 학부모님들의 의견에 귀를 기울여 왔어요.</Words>
        <Words>
          많은 학부모님이 처음 만나는 선생님에게 큰 금액을 미리 결제하는 것을 과외를 결정할 때 가장
          부담스러운 점으로 꼽아주셨어요.
        </Words>
        <Words
          marked={[
            ' 학부모님의 결제 부담을 덜어 더 쉽게 과외를 결정할 수 있도록 돕고,',
            ' 선생님은 더 많은 수업이 매칭될 수 있도록 돕기 위해 시작',
          ]}
        >
          안심결제는 학부모님의 결제 부담을 덜어 더 쉽게 과외를 결정할 수 있도록 돕고, 선생님은 더
          많은 수업이 매칭될 수 있도록 돕기 위해 시작되었어요.
        </Words>
      </Card>
    </GuideSection>
  </>
);

/**
 * Headlines with a line break are strings in braces, because JSX text would show \n as two
 * characters and fold a real line end into a space. The marked phrase with square brackets matches
 * the brackets in the text, so they are part of the match.
 */
const Freedom = () => (
  <GuideSection glyph="chatbubble-ellipses-outline" title="안심결제, 필수로 해야 하나요?">
    <Card tint="blue">
      <Headline marked={['서울 강남구에서만 시범운영']}>
        {'안심결제는 현재,\n서울 강남구에서만 시범운영되고 있어요'}
      </Headline>
      <Words marked={['[서울 강남구]의 [안심결제를 희망하시는 학부모님]들을 대상']}>
        새로운 서비스인 만큼 시행착오가 있을 수 있고 기대만큼 수요가 늘지 않을 수도 있어, [서울
        강남구]의 [안심결제를 희망하시는 학부모님]들을 대상으로 시범운영하고 있어요. 안심결제를
        희망하는 선생님은 이 학부모님들과의 수업을 구하실 수 있고, 희망하지 않는 선생님은 기존처럼
        수업을 구하시면 돼요.
      </Words>
    </Card>
    <Card tint="blue">
      <Headline marked={['직접결제 또는 안심결제로 진행할지 선택']}>
        선생님은 수업을 직접결제 또는 안심결제로 진행할지 선택할 수 있어요.
      </Headline>
      <Words>
        학생과 학부모님은 직접결제 공고와 안심결제 공고를 만들 수 있어요. 직접결제만 원하시면
        직접결제 공고에, 안심결제도 원하시면 안심결제 공고에도 제안해보세요. 한 학생과는 직접결제로,
        다른 학생과는 안심결제로 동시에 수업하실 수도 있어요.
      </Words>
      <CardLine />
      <Note>
        *직접결제란? 수업이 실제로 진행되기 전 한 달 수업료, 총 수업료 등을 선생님에게 직접 전액
        선불로 결제하는 방식으로 기존 벨모과외 결제방식이에요.
      </Note>
    </Card>
    <Card tint="blue">
      <Headline marked={['안심결제 과외 요청을 거절']}>
        {'선생님은\n안심결제 과외 요청을 거절할 수 있어요'}
      </Headline>
      <Words marked={['안심결제 수업을 거절하더라도 선생님께는 아무런 불이익이 없어요.']}>
        학부모님이 안심결제로 상담을 요청하더라도 선생님은 거절하실 수 있어요. 안심결제 수업을
        거절하더라도 선생님께는 아무런 불이익이 없어요. 거절한 학부모님의 다른 공고에는 다시
        제안하거나 상담을 진행하실 수 있어요.
      </Words>
    </Card>
  </GuideSection>
);

/**
 * The title needs braces as well: a plain quoted JSX attribute does not turn \n into a line break.
 * The note states that the usage fee comes out of the first month's lesson fees, so it qualifies
 * the zero in the title.
 */
const Cost = () => (
  <GuideSection color={Color.VelmosBlue_L4} title={'안심결제 이용시\n별도로 지불하는 비용은 0원!'}>
    <Words style={{ textAlign: 'center' }}>
      {
        '수업료 정산을 위한 안심결제 이체 수수료 등\n모든 비용은 벨모과외에서 지불해요! 선생님은\n기존처럼 벨모과외 이용요금만 납부해주세요.'
      }
    </Words>
    <CardLine />
    <Note>
      * 벨모과외 이용요금은 번거롭게 따로 납부하실 필요 없이, 첫 달 수업료에서 이용요금을 자동으로
      제하고 나머지 수업료를 정산해드려요. (지불할 총 이용요금을 회차별로 나누어 납부)
    </Note>
    <SizedImage source={illustration._240.wallet} size={240} />
  </GuideSection>
);

/**
 * The steps come last, after cost and benefits, whereas the parents' guide shows them before its
 * cautions.
 */
export const GuideForTutors = () => (
  <>
    <WidePicture source={large_images.escrow_payment_detail_main} ratio={0.9236} />
    <WhatAndWhy />
    <Freedom />
    <TutorWorries />
    <Cost />
    <TutorBenefits />
    <GuideSection picture={illustration.searching} pictureSize={[80, 80]} title="안심결제 이용방법">
      {steps.map((step) => (
        <WidePicture key={step.ratio} {...step} />
      ))}
    </GuideSection>
  </>
);
