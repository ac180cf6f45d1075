/*
 * A text field that reports digits alone when asked to, and on iOS sends the style of single-line
 * fields through `lineHeightAsPadding`.
 */
import { type Ref, useMemo } from 'react';
import { Platform, type TextInputInstance, type TextInputProps } from 'react-native';

import { Font } from '@/theme';

import { TextInput } from '../native';
import { lineHeightAsPadding } from './inputStyle';

export interface CTextInputProps extends Omit<TextInputProps, 'ref'> {
  ref?: Ref<TextInputInstance>;
  /** "number" reports the digits alone, still as text. */
  valueType?: 'string' | 'number';
}

export function CTextInput({
  valueType,
  onChangeText,
  style,
  multiline = false,
  ...props
}: CTextInputProps) {
  const ownStyle = useMemo(
    () => (Platform.OS === 'ios' && !multiline ? lineHeightAsPadding(style) : style),
    [style, multiline],
  );
  // With "number", typing 1,200 reports 1200; a text without digits reports an empty string, not
  // 0.
  return (
    <TextInput
      {...props}
      multiline={multiline}
      onChangeText={(text) =>
        onChangeText?.(valueType === 'number' ? text.replace(/[^0-9]/g, '') : text)
      }
      style={[Font.style.Body2_R, ownStyle]}
    />
  );
}
