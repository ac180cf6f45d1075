/*
 * Draws a text field inside a labelled row and keeps its own copy of the text, so it also works
 * for a caller that passes no value. The caller's value seeds that copy and replaces it when it
 * changes to something that isn't empty. Typing runs the other way: `take` formats the text,
 * stores it and then reports it. With both `isCol` and `onFocus` the field becomes a button whose
 * text only the caller changes.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';

import { keepCaret } from '@/platform/caret';
import { Color, Radius, Style } from '@/theme';

import { Row } from '../layout/Row';
import { Text } from '../native';
import { CTextInput, type CTextInputProps } from '../text/CTextInput';
import { LabeledBox, type LabeledBoxProps } from './LabeledBox';

interface Props
  extends
    LabeledBoxProps,
    Pick<
      CTextInputProps,
      'placeholder' | 'onChangeText' | 'keyboardType' | 'maxLength' | 'multiline'
    > {
  value?: string | number;
  /** Behind the text, inside the box. */
  unitLabel?: string;
  /** Takes digits alone. */
  needNumFormat?: boolean;
  /** What the box makes of a typed number, such as one in groups. */
  format?: (text: string) => string;
  /** Takes any text, as without it. */
  needStrFormat?: boolean;
  isError?: boolean;
  textInputProps?: CTextInputProps;
  /** In a column it takes the presses instead of the field, which can't be written in. */
  onFocus?: () => void;
}

const isNumber = (text: string) => text !== '' && !Number.isNaN(Number(text));

/**
 * Commas go only when what is left is a number: with `needNumFormat`, '1,250,000' becomes
 * '1250000', while a text such as '1,000원' stays as it came. Null and undefined give an empty
 * text.
 */
function textOf(value: Props['value'], needNumFormat?: boolean) {
  const text = String(value ?? '');
  const plain = text.replaceAll(',', '');
  return needNumFormat && isNumber(plain) ? plain : text;
}

/** A field with its label. It keeps what was typed when the caller's value goes empty. */
export function LabeledTextInputBox({
  value,
  placeholder,
  unitLabel,
  needNumFormat,
  format,
  onChangeText,
  keyboardType = 'number-pad',
  maxLength,
  isError,
  multiline,
  textInputProps,
  onFocus,
  disabled,
  ...row
}: Props) {
  const [text, setText] = useState(() => textOf(value, needNumFormat));
  const [known, setKnown] = useState(value);
  // Compared while rendering, so the new text is drawn at once and no frame shows the old one.
  // `setKnown` has to run for each change, or the comparison would hold again on the next render
  // and never settle. Undefined, '' and 0 count as empty and leave the text alone.
  if (known !== value) {
    setKnown(value);
    if (value) setText(textOf(value, needNumFormat));
  }
  const isLocked = !!row.isCol && !!onFocus;
  const field = useRef<TextInputInstance>(null);

  function take(typed: string) {
    const next = format ? format(typed) : typed;
    // Needs the field as it stands before the formatted text is drawn, hence the call ahead of
    // `setText`.
    if (format) keepCaret(field.current, next);
    setText(next);
    onChangeText?.(next);
  }

  // `textInputProps` may replace the label and the shown value, but not what is set after it: its
  // `onChangeText`, for one, would be dropped in favour of `take`.
  return (
    <LabeledBox {...row}>
      <Row
        onPress={isLocked ? onFocus : undefined}
        style={[
          styles.box,
          disabled && styles.disabled,
          isError && styles.wrong,
          multiline && row.isCol && styles.high,
        ]}
      >
        <CTextInput
          ref={field}
          aria-label={row.labelText}
          value={text}
          {...textInputProps}
          style={[
            styles.input,
            disabled && styles.disabledText,
            isLocked && styles.locked,
            textInputProps?.style,
          ]}
          keyboardType={keyboardType}
          placeholder={placeholder}
          placeholderTextColor={Color.Grayscale_4}
          onChangeText={take}
          editable={!disabled && !isLocked}
          valueType={needNumFormat ? 'number' : 'string'}
          maxLength={maxLength}
          multiline={multiline}
          onFocus={isLocked ? undefined : onFocus}
        />
        {!!unitLabel && <Text style={styles.unit}>{unitLabel}</Text>}
      </Row>
    </LabeledBox>
  );
}

const styles = StyleSheet.create({
  box: Style({ px: 16, py: 13, g: 8, b: 1, r: Radius.md, bgColor: Color.White }),
  disabled: { backgroundColor: Color.Grayscale_1 },
  wrong: { borderColor: Color.ZidudiVov },
  high: { height: 80 },
  input: {
    ...Style({ t: 'b1-r', ty: 'top', self: 'stretch', tColor: Color.Grayscale_8 }),
    flexGrow: 1,
    flexShrink: 1,
  },
  disabledText: { color: Color.Grayscale_4 },
  locked: { pointerEvents: 'none' },
  unit: Style({ t: 'b1-r', tColor: Color.Grayscale_8 }),
});
