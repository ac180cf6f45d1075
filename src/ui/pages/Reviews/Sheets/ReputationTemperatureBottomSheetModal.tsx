/*
 * Offers the same list of choices twice, once for consulting and trial lessons and once for
 * lessons and their ending. Both selections start from the params and live here until the footer
 * button is pressed. Only then are they handed to the opener, through two separate callbacks, so
 * leaving in another way reports nothing.
 */
import { useMemo, useState } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';
import { Color, Style } from '@/theme';
import { Divider } from '@/ui/components/labels/Divider';
import { Box } from '@/ui/components/layout/Box';
import { Text } from '@/ui/components/native';
import { FilterButtonFooter } from '@/ui/components/search/FilterButtonFooter';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import { chooseOne } from '@/ui/components/selectors/selection';
import type { TemperatureCode } from '@/ui/components/sheets/params';
import { ScrollBottomSheet } from '@/ui/components/sheets/ScrollBottomSheet';

type Item = SelectorItem<TemperatureCode>;
/**
 * Covers one item in both lists, since each item is shown twice. Three items give a body height of
 * 720.
 */
const HEIGHT_PER_ITEM = 240;
/**
 * One shared array, so that missing items are the same reference on each render and the memo in
 * `Choice` is not recomputed.
 */
const none: readonly Item[] = [];
/**
 * Narrows a loose string to the codes this sheet handles: 'over365' passes, and anything else,
 * undefined included, becomes the empty code.
 */
const known = (code: string | undefined): TemperatureCode => (code === 'over365' ? code : '');

interface ChoiceProps {
  title: string;
  items: readonly Item[];
  code: TemperatureCode;
  onChange: (code: TemperatureCode) => void;
}

/**
 * One titled list. It keeps no selection of its own: a press goes up through `onChange`, and the
 * new `code` comes back down to mark the item.
 */
function Choice({ title, items, code, onChange }: ChoiceProps) {
  // Derives the marked items from the plain list and the code, so the list in the params does not
  // have to carry the selection.
  const shown = useMemo(() => chooseOne(items, code), [items, code]);
  return (
    <>
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      <RadioButtonContainer items={shown} onItemSelected={(item) => onChange(known(item.code))} />
    </>
  );
}

/** Asks how warm the reputation must be of the members that a search shows. */
export default function ReputationTemperatureBottomSheetModal() {
  const params = useCheckedParams<'ReputationTemperatureBottomSheetModal'>(
    'title',
    'description',
    'tempChatSelectedItemCode',
    'tempLessonSelectedItemCode',
  );
  const { title, description, items = none, modalHeight } = params;
  const { answerAndClose } = useAnswer();
  // Read once on opening. Later changes of the params do not replace what was picked here.
  const [chat, setChat] = useState(known(params.tempChatSelectedItemCode));
  const [lesson, setLesson] = useState(known(params.tempLessonSelectedItemCode));

  // Clears both picks on the sheet only. The opener hears of it when the button is pressed
  // afterwards.
  const reset = () => {
    setChat('');
    setLesson('');
  };
  // Reports both codes even if just one or neither was changed, so the callbacks must cope with
  // receiving the same value again.
  const confirm = () =>
    answerAndClose(() => {
      params.onTempChatSelected?.(chat);
      params.onTempLessonSelected?.(lesson);
    });
  return (
    <ScrollBottomSheet
      title={title}
      modalHeight={modalHeight}
      bodyHeight={HEIGHT_PER_ITEM * items.length}
      contentContainerStyle={styles.body}
      bottomButton={<FilterButtonFooter title="필터 설정 완료" onReset={reset} onPress={confirm} />}
    >
      {!!description && <Box>{description}</Box>}
      <Choice title="상담과 시범과외" items={items} code={chat} onChange={setChat} />
      <Divider width="100%" color={Color.Grayscale_2} />
      <Choice title="수업과 마무리" items={items} code={lesson} onChange={setLesson} />
    </ScrollBottomSheet>
  );
}

const styles = {
  body: Style({ px: 20 }),
  title: Style({ t: 'h3-m', mt: 20, mb: 4, tColor: Color.Grayscale_9 }),
};
