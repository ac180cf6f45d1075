/*
 * Provides bordered text inputs for forms, one plain and one with a clear button. Both draw the
 * same box around Field, which sets the shared defaults of CTextInput. The text is kept by the
 * caller and usually arrives with its handlers in `inputProps`.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Color, Radius, Style } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { CTextInput, type CTextInputProps } from '../text/CTextInput';

interface FieldProps {
  /** The `props` of `useInput`. */
  inputProps?: CTextInputProps;
  placeholder?: string;
  multiline?: boolean;
  /** The box. */
  style?: StyleProp<ViewStyle>;
}

interface Props extends FieldProps {
  /** Wins over `inputProps`. */
  textInputProps?: CTextInputProps;
}

interface PropsWithDelete extends FieldProps {
  onPressDeleteBtn?: () => void;
  showDeleteBtn?: boolean;
}

/**
 * The input grows to fill the row and shrinks to leave room for the icon. Android centres text
 * vertically by default, so a multiline field asks for the top.
 */
const styles = StyleSheet.create({
  box: Style({ px: 16, py: 13, r: Radius.md, b: 1, bColor: Color.Grayscale_3 }),
  input: { ...Style({ t: 'b1-r', tColor: Color.Grayscale_8 }), flexGrow: 1, flexShrink: 1 },
  multiline: { textAlignVertical: 'top', alignSelf: 'stretch' },
  beforeIcon: { marginRight: 10 },
});

/**
 * The placeholder colour stands before the spread and can be overridden; `style` is merged after
 * the base styles instead of replacing them.
 */
const Field = ({ multiline = false, style, ...props }: CTextInputProps) => (
  <CTextInput
    placeholderTextColor={Color.Grayscale_4}
    multiline={multiline}
    {...props}
    style={[styles.input, multiline && styles.multiline, style]}
  />
);

/**
 * `placeholder` and `multiline` follow the spreads and win even when undefined, so they have to be
 * passed as props of their own, not inside `inputProps`. `style` is for the box; the input takes
 * its style from the spread props.
 */
export const FormTextInput = ({
  inputProps,
  textInputProps,
  placeholder,
  multiline,
  style,
}: Props) => (
  <Row style={[styles.box, style]}>
    <Field {...inputProps} {...textInputProps} placeholder={placeholder} multiline={multiline} />
  </Row>
);

/**
 * The button shows only while `showDeleteBtn` is set and there is text. It clears nothing itself:
 * `onPressDeleteBtn` has to empty the value. A `style` in `inputProps` is replaced by the margin
 * before the icon.
 */
export const FormTextInputWithDelete = ({
  inputProps,
  placeholder,
  multiline,
  onPressDeleteBtn,
  showDeleteBtn,
  style,
}: PropsWithDelete) => (
  <Row style={[styles.box, style]}>
    <Field
      {...inputProps}
      placeholder={placeholder}
      multiline={multiline}
      style={styles.beforeIcon}
    />
    {showDeleteBtn && !!inputProps?.value && (
      <ThrottledPressable
        keepsFocus
        // It may go with the focus of the field, and would take the way on along.
        tabIndex={-1}
        aria-label="지우기"
        hitSlop={10}
        onPress={() => onPressDeleteBtn?.()}
      >
        <VectorIcon name="close-circle" size={18} />
      </ThrottledPressable>
    )}
  </Row>
);
