/*
 * Asks for the lowest monthly fee and, as an extra, the reasoning behind it. Both answers go into
 * the shared signup data as they change, but only the fee is needed to go on. Choosing a fee or
 * focusing the text field plans a scroll to the end of the page, and both plans share one timer.
 */
import { useEffect, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { useSystemCode } from '@/state/codes';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Text } from '@/ui/components/native';
import type { StepProps } from '@/ui/components/steps/StepView';
import { OpenPayDescriptionGuidePage } from '@/ui/pages/WritingGuides';

import { ChoiceList } from '../../steps/ChoiceList';
import { priceName } from '../../steps/priceName';
import { StepPage } from '../../steps/StepPage';
import { useSignupData } from '../../steps/useSignupData';
import { LongAnswer } from './LongAnswer';

/** The reason is asked for once the fee is seen to be chosen; the keyboard needs less time. */
const AFTER_CHOICE = 500;
const AFTER_FOCUS = 200;

export function SelectPayPriceStepView({ step, stepSize, goNext }: StepProps) {
  const navigation = useAppNavigation();
  const { lessonPayPrices } = useSystemCode();
  // A missing guide is shown as an empty text, and clearing the field stores undefined again.
  const [{ payPrice, payPriceGuide = '' }, change] = useSignupData();
  const scroll = useRef<ScrollViewInstance>(null);
  // Kept in a ref because choosing a fee draws the step again, and the pending timer must survive
  // that.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving the step within the delay cancels the scroll that is still due.
  useEffect(() => () => clearTimeout(timer.current), []);
  const showEnd = (delay: number) => {
    // Only the latest plan counts: a focus 100 ms after a choice drops the scroll due at 500 ms
    // and scrolls at 300 ms instead.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => scroll.current?.scrollToEnd(), delay);
  };

  return (
    <StepPage
      title="1달 기준의 최소 수업료를 알려주세요"
      subTitle="자세한 기준을 작성하면 먼저 제안받을 확률이 높아져요!"
      counter={{ step, stepSize }}
      scrollRef={scroll}
      footer={<TextButton title="다음" disabled={!payPrice} onPress={goNext} />}
    >
      <ChoiceList
        items={lessonPayPrices.map((price) => ({ code: price.id, name: priceName(price) }))}
        chosen={payPrice}
        onChosen={(id) => {
          change({ payPrice: id });
          showEnd(AFTER_CHOICE);
        }}
      />
      <Text style={styles.label}>자세한 기준</Text>
      <LongAnswer
        label="자세한 기준"
        placeholder="조건별 시급으로 표현해 주세요."
        value={payPriceGuide}
        onChangeText={(text) => change({ payPriceGuide: text || undefined })}
        onFocus={() => showEnd(AFTER_FOCUS)}
        recommendedLength={15}
        height={120}
        onGuidePress={() => OpenPayDescriptionGuidePage(navigation)}
      />
    </StepPage>
  );
}

const styles = { label: Style({ t: 'h3-b', mt: 32, mb: 10, tColor: Color.Grayscale_8 }) };
