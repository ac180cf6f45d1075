import type { Ref } from 'react';
import type { TextInputInstance } from 'react-native';

import { useScreenSize } from '@/platform/screen';

import { FormTextInput } from './FormTextInput';

interface Props {
  /** What the field is about, for those who can't see where it stands. */
  label: string;
  placeholder: string;
  value?: string;
  onChangeText: (text: string) => void;
  ref?: Ref<TextInputInstance>;
}

const HEIGHT = 114;
/** On narrow screens the placeholders take one line more. */
const NARROW = { width: 350, height: 136 };

/** Several lines of text in a field of fixed height. */
export function ParagraphInput({ label, placeholder, value = '', onChangeText, ref }: Props) {
  const { width } = useScreenSize();
  return (
    <FormTextInput
      multiline
      placeholder={placeholder}
      style={{ height: width < NARROW.width ? NARROW.height : HEIGHT }}
      textInputProps={{
        ref,
        value,
        onChangeText,
        'aria-label': label,
      }}
    />
  );
}
