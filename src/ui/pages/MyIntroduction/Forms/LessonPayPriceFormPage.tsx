/*
 * Asks for the lowest monthly pay and a description of it, and answers the page that opened it
 * instead of saving. Both values start from initialValue and live here until the header action
 * passes them to onComplete through closeAndAnswer.
 */
import { useState } from 'react';

import { useAnswer, useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { useSystemCode } from '@/state/codes';
import { Color, Style } from '@/theme';
import { useUnsavedQuestion } from '@/ui/components/dialogs/useUnsavedQuestion';
import { PickerButton } from '@/ui/components/dropdown/PickerButton';
import { FormFooter } from '@/ui/components/forms/FormFooter';
import { FormTextInput } from '@/ui/components/forms/FormTextInput';
import { FormTitle } from '@/ui/components/forms/FormTitle';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { PageView } from '@/ui/components/layout/PageView';
import { useLessonPayBottomSheet } from '@/ui/components/sheets/lessonSheets';
import { useInput } from '@/ui/components/forms/useInput';
import { OpenPayDescriptionGuidePage } from '@/ui/pages/WritingGuides';

/**
 * Goes to the footer as a recommendation; the header action doesn't check the length.
 */
const RECOMMENDED_LENGTH = 15;

export default function LessonPayPriceFormPage() {
  const navigation = useAppNavigation();
  const {
    title = '수업료 기준',
    initialValue,
    onComplete,
  } = useCheckedParams<'LessonPayPriceFormPage'>('title');
  // Takes the answer as a function, so it, and not the press, decides when onComplete runs.
  const { closeAndAnswer } = useAnswer();
  const { lessonPayPrices } = useSystemCode();
  // Holds the id of an entry in lessonPayPrices, from which the button looks up the name to show.
  // While it is undefined or not found, the button has no value.
  const [minPayPrice, setMinPayPrice] = useState(initialValue?.minPayPrice);
  // The text is used for counting and for the answer, while `props` ties the input to it.
  const { value: payDescription, props } = useInput(initialValue?.payDescription);
  const choosePrice = useLessonPayBottomSheet({
    selectedItemCode: minPayPrice,
    moreThan: true,
    needAllOption: false,
    onItemSelected: ({ id }) => setMinPayPrice(id),
  });

  // Gets both values that the page edits; a further field has to be added here too, or its changes
  // go unnoticed.
  useUnsavedQuestion([minPayPrice, payDescription]);

  return (
    <PageView title={title} withKeyboard>
      <HeaderAction
        onPress={() => closeAndAnswer(() => onComplete?.({ minPayPrice, payDescription }))}
      />
      <FormTitle isRequired>월 최소 수업료</FormTitle>
      <PickerButton
        value={lessonPayPrices.find(({ id }) => id === minPayPrice)?.name}
        style={styles.field}
        onPress={choosePrice}
      />
      <FormTitle style={styles.next}>자세한 기준</FormTitle>
      <FormTextInput
        multiline
        inputProps={props}
        textInputProps={{ 'aria-label': '자세한 기준', style: styles.text }}
        placeholder="조건별 시급으로 표현해 주세요."
        style={styles.field}
      />
      <FormFooter
        style={styles.footer}
        textLength={payDescription.length}
        recommendedTextLength={RECOMMENDED_LENGTH}
        onGuidePress={() => OpenPayDescriptionGuidePage(navigation)}
      />
    </PageView>
  );
}

const styles = {
  field: Style({ mt: 8, bColor: Color.Grayscale_3 }),
  next: Style({ mt: 24 }),
  text: { height: 88 },
  footer: Style({ mt: 12 }),
};
