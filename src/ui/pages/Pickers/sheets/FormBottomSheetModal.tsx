/*
 * Asks for a piece of text in a sheet with one button. The text lives in `useInput` and leaves the
 * sheet when the button is pressed, through `closeAndAnswerLater`; closing it otherwise calls no
 * `onComplete` here.
 */
import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { FormTextInput } from '@/ui/components/forms/FormTextInput';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';
import { useInput } from '@/ui/components/forms/useInput';

const margin = { margin: 16 };

export default function FormBottomSheetModal() {
  // The defaults for height and button title step in for `undefined` alone; an empty title stays
  // empty.
  const {
    title,
    description,
    initialValue,
    placeholder,
    formHeight = 114,
    buttonTitle = '확인',
    onComplete,
  } = useCheckedParams<'FormBottomSheetModal'>(
    'title',
    'description',
    'initialValue',
    'placeholder',
    'buttonTitle',
  );
  const { closeAndAnswerLater } = useAnswer();
  // `initialValue` fills the field at first. The value is handed over without a check.
  const { value, props } = useInput(initialValue);
  return (
    <BottomSheet
      title={title}
      description={description}
      footer={
        <TextButton
          title={buttonTitle}
          style={margin}
          onPress={() => closeAndAnswerLater(() => onComplete?.(value))}
        />
      }
    >
      <FormTextInput
        inputProps={props}
        placeholder={placeholder}
        multiline
        style={[margin, { height: formHeight, paddingVertical: 12 }]}
      />
    </BottomSheet>
  );
}
