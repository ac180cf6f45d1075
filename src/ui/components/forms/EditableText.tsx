/*
 * Shows a form value as text under a header with a pencil. Editing happens elsewhere: a press on
 * the pencil calls `onEditPress`, and the new value arrives as a prop.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';

import { Column } from '../layout/Column';
import { Text } from '../native';
import { FormHeader } from './FormHeader';

interface Props {
  label: string;
  placeholder?: string;
  value?: string | null;
  subValue?: string;
  isRequired?: boolean;
  textStyle?: StyleProp<TextStyle>;
  onEditPress: () => void;
  style?: StyleProp<ViewStyle>;
}

const text = Style({ t: 'b1-r', mt: 12, tColor: Color.Grayscale_7 });
const subText = Style({ t: 'b1-r', mt: 10, tColor: Color.Grayscale_7 });
/**
 * Comes after `textStyle` in the list, so a placeholder stays light even when the caller sets a
 * colour.
 */
const empty = { color: Color.Grayscale_4 };

/** A field that is read here and edited on a page or sheet of its own. */
export function EditableText({
  label,
  placeholder,
  value,
  subValue,
  isRequired,
  textStyle,
  onEditPress,
  style,
}: Props) {
  // Null, undefined and an empty string all show the placeholder. `subValue` is drawn even without
  // a value, but then in the light colour as well.
  return (
    <Column style={style}>
      <FormHeader label={label} isRequired={isRequired} onEditPress={onEditPress} />
      <Text style={[text, textStyle, !value && empty]}>{value || placeholder}</Text>
      {!!subValue && <Text style={[subText, !value && empty]}>{subValue}</Text>}
    </Column>
  );
}
