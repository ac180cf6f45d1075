import { Style } from '@/theme';

import { FormTextInput } from './FormTextInput';

interface Props {
  /** What the field is about, for those who can't see where it stands. */
  label: string;
  placeholder: string;
  value?: string;
  autoFocus?: boolean;
  /** Takes digits alone. */
  isNumber?: boolean;
  onChangeText: (text: string) => void;
}

/** One line of text. The whole frame takes the press. */
export const LineInput = ({ label, placeholder, value, isNumber, ...input }: Props) => (
  <FormTextInput
    placeholder={placeholder}
    textInputProps={{
      ...input,
      ...(isNumber && { valueType: 'number', keyboardType: 'number-pad' }),
      value: value ?? '',
      'aria-label': label,
      style: styles.input,
    }}
    style={styles.frame}
  />
);

const styles = {
  frame: { height: 48, paddingHorizontal: 0, paddingVertical: 0 },
  input: { ...Style({ t: 'b1-r', px: 16 }), height: 46 },
};
