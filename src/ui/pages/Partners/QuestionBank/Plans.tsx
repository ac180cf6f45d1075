/*
 * Lists the monthly plans of the question bank, each with its price, the largest discount and what
 * is left to pay. The figures come from the computed plans; this module merely formats them and
 * subtracts. The first few are shown until the member unfolds the rest.
 */
import { useState } from 'react';

import { Color, Radius, Style } from '@/theme';
import { Headline, Words } from '@/ui/components/guides/parts';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { Parser } from '@/utils/Parser';

import { plans } from './plans';

/** The rest folds away. */
const FIRST = 3;

/**
 * The amount to pay is worked out here and not stored. For 6 students the price is 90,600 won and
 * the largest discount 15,000, which leaves 75,600 won a month.
 */
const PlanCard = ({ people, questions, price, maximumDiscount }: (typeof plans)[number]) => (
  <Column style={styles.card}>
    <Row style={styles.head}>
      <Text style={styles.name}>{`${people}명 요금제`}</Text>
      <Text style={styles.questions}>{`${Parser.numberWithCommas(questions)}문항 사용가능`}</Text>
    </Row>
    <LabeledValueText label="요금제 금액">{Parser.won(price)}</LabeledValueText>
    <LabeledValueText label="최대 할인금액">{Parser.won(maximumDiscount)}</LabeledValueText>
    <LabeledValueText label="실 결제금액" childrenStyle={styles.paid}>
      {`월 ${Parser.won(price - maximumDiscount)}`}
    </LabeledValueText>
  </Column>
);

/**
 * The 5,100 won in the texts is written out by hand: it is the plan for one student, 15,100 less
 * 10,000. A change to the price or the discount must be carried over to these texts, the marked
 * phrases included.
 */
export function Plans() {
  // Folded, the slice ends at 3; unfolded, its end is undefined, which makes slice run to the last
  // of the 19 plans.
  const [isUnfolded, setUnfolded] = useState(false);
  return (
    <Section>
      <Headline marked={['월 5,100원']} markColor={Color.ZuzodiRizuz_D1}>
        월 5,100원으로 선생님의 수업 퀄리티를 확실하게 높여보세요!
      </Headline>
      <Words>
        학원만 비싼 가격에 이용할 수 있었던 문제은행이에요. 오랜 협의 끝에 벨모과외 선생님만을 위한
        저렴한 요금제를 마련했어요.
      </Words>
      <Headline>요금제 소개</Headline>
      <Words marked={['최소 5,100원 부터']} markColor={Color.Grayscale_9}>
        월 최소 5,100원 부터 다양한 요금제와 할인혜택을 확인해보세요.
      </Words>
      {plans.slice(0, isUnfolded ? undefined : FIRST).map((plan) => (
        <PlanCard key={plan.people} {...plan} />
      ))}
      <Row
        role="button"
        aria-expanded={isUnfolded}
        style={styles.fold}
        onPress={() => setUnfolded(!isUnfolded)}
      >
        <VectorIcon name={isUnfolded ? 'chevron-up' : 'chevron-down'} size={16} />
        <Text style={styles.foldText}>{`요금제 ${isUnfolded ? '접기' : '전체보기'}`}</Text>
      </Row>
    </Section>
  );
}

/**
 * The amount to pay stands out from the two above it by a style of its own.
 */
const styles = {
  card: Style({ p: 16, g: 8, r: Radius.md, b: 1, bColor: Color.Grayscale_3 }),
  head: Style({ flex: 'between', mb: 4 }),
  name: Style({ t: 'h3-b', tColor: Color.Grayscale_9 }),
  questions: Style({ t: 'c1-m', tColor: Color.VelmosBlue_D1 }),
  paid: Style({ t: 'b1-b', tColor: Color.ZuzodiRizuz_D1 }),
  fold: Style({ flex: 'center', g: 4, py: 12 }),
  foldText: Style({ t: 'b1-m', tColor: Color.Grayscale_7 }),
};
