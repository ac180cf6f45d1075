import { type Ref, useMemo } from 'react';
import { Platform, TextInput, type TextInputInstance, type TextInputProps } from 'react-native';

import { Color, Font } from '@/theme';

import { lineHeightAsPadding } from './inputStyle';

export interface CTextInputProps extends Omit<TextInputProps, 'ref'> {
  ref?: Ref<TextInputInstance>;
  /** "number" reports the digits alone, still as text. */
  valueType?: 'string' | 'number';
}

// The browser's own frame around a focused field; the app marks focus itself.
const plain = { outlineWidth: 0 };

export function CTextInput({
  valueType,
  onChangeText,
  style,
  allowFontScaling = false,
  multiline = false,
  placeholderTextColor = Color.Grayscale_4,
  ...props
}: CTextInputProps) {
  const ownStyle = useMemo(
    () => (Platform.OS === 'ios' && !multiline ? lineHeightAsPadding(style) : style),
    [style, multiline],
  );
  return (
    <TextInput
      {...props}
      allowFontScaling={allowFontScaling}
      multiline={multiline}
      placeholderTextColor={placeholderTextColor}
      onChangeText={(text) =>
        onChangeText?.(valueType === 'number' ? text.replace(/[^0-9]/g, '') : text)
      }
      style={[Font.style.Body2_R, plain, ownStyle]}
    />
  );
}
