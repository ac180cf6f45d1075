/*
 * Shows two independent radio groups whose choices stay in local state until the footer button is
 * pressed. The opener's params give the starting codes, and the two answers go back through
 * separate callbacks. Resetting touches only the local state, so it too needs the footer button to
 * take effect.
 */
import { useMemo, useState } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { FilterButtonFooter } from '@/ui/components/filters/FilterButtonFooter';
import { Divider } from '@/ui/components/labels/Divider';
import { Text } from '@/ui/components/native';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import { chooseOne } from '@/ui/components/selectors/selection';
import type { ReputationTemperatureParams, TemperatureCode } from '@/ui/components/sheets/params';
import { ScrollBottomSheet } from '@/ui/components/sheets/ScrollBottomSheet';

type Items = ReputationTemperatureParams['items'];

/**
 * A single shared array: a literal default in the component would be new on each render and defeat
 * the useMemo in Section.
 */
const noItems: Items = [];
/**
 * Narrows a loose string to the codes known here: 'over365' stays, while undefined or anything
 * else becomes '', which stands for no limit chosen.
 */
const codeOf = (code: string | undefined): TemperatureCode => (code === 'over365' ? code : '');

/** Asks for the least temperature of members, for the talk before the lessons and for the lessons. */
export default function ReputationTemperatureBottomSheetModal() {
  const params = useCheckedParams<'ReputationTemperatureBottomSheetModal'>('title', 'description');
  const { items = noItems } = params;
  const { answerAndClose } = useAnswer();
  // The params seed the state on the first render only; afterwards the taps decide.
  const [chat, setChat] = useState(codeOf(params.tempChatSelectedItemCode));
  const [lesson, setLesson] = useState(codeOf(params.tempLessonSelectedItemCode));

  return (
    <ScrollBottomSheet
      title={params.title}
      modalHeight={params.modalHeight}
      contentContainerStyle={styles.body}
      bottomButton={
        <FilterButtonFooter
          title="필터 설정 완료"
          onReset={() => {
            setChat('');
            setLesson('');
          }}
          onPress={() =>
            answerAndClose(() => {
              // Both callbacks run, one right after the other, even if a choice did not change. A
              // receiver that keeps both in one object must therefore merge into its latest value,
              // or the second call would undo the first.
              params.onTempChatSelected?.(chat);
              params.onTempLessonSelected?.(lesson);
            })
          }
        />
      }
    >
      <Text style={styles.note}>{params.description}</Text>
      <Section title="상담과 시범과외" items={items} chosen={chat} onChoose={setChat} />
      <Divider width="100%" color={Color.Grayscale_2} style={styles.divider} />
      <Section title="수업과 마무리" items={items} chosen={lesson} onChoose={setLesson} />
    </ScrollBottomSheet>
  );
}

interface SectionProps {
  title: string;
  items: Items;
  chosen: TemperatureCode;
  onChoose: (code: TemperatureCode) => void;
}

/**
 * Recomputes the marked items only when the items or the choice change. A picked item without a
 * code counts as ''.
 */
const Section = ({ title, items, chosen, onChoose }: SectionProps) => (
  <>
    <Text role="heading" style={styles.heading}>
      {title}
    </Text>
    <RadioButtonContainer
      items={useMemo(() => chooseOne(items, chosen), [items, chosen])}
      onItemSelected={({ code = '' }) => onChoose(code)}
    />
  </>
);

const styles = {
  body: Style({ px: 20, mt: 20 }),
  note: Style({ t: 'b2-r', p: 16, r: 8, bgColor: Color.Grayscale_1, tColor: Color.Grayscale_6 }),
  heading: Style({ t: 'b1-b', mt: 20, mb: 4, tColor: Color.Grayscale_9 }),
  divider: Style({ mt: 12 }),
};
