import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Color, Radius, Style } from '@/theme';

import { Row } from '../layout/Row';
import { Text } from '../native';
import { CTextInput, type CTextInputProps } from '../text/CTextInput';

interface Props extends Pick<
  CTextInputProps,
  'value' | 'placeholder' | 'placeholderTextColor' | 'autoFocus' | 'onFocus' | 'onBlur'
> {
  /** What the field is about, for those who can't see where it stands. */
  label: string;
  onChangeText?: (text: string) => void;
  /** The value stands there to be read. */
  disabled?: boolean;
  /** Buttons at the end of the field. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** One line of text with buttons of its own. */
export const ProfileFormInput = ({ label, disabled, children, style, ...input }: Props) => (
  <Row style={[styles.field, disabled && styles.disabled, style]}>
    {disabled ? (
      <Text numberOfLines={1} style={[styles.text, styles.resting]}>
        {input.value}
      </Text>
    ) : (
      <CTextInput
        placeholderTextColor={Color.Grayscale_4}
        {...input}
        aria-label={label}
        style={styles.text}
      />
    )}
    {children}
  </Row>
);

const styles = StyleSheet.create({
  field: Style({ h: 48, px: 8, r: Radius.md, b: 1, bColor: Color.Grayscale_3 }),
  disabled: { backgroundColor: Color.Grayscale_1 },
  text: Style({ layout: ['fit'], t: 'b1-r', mx: 8, tColor: Color.Grayscale_8 }),
  resting: { color: Color.Grayscale_4 },
});
