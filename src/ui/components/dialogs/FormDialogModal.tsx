/*
 * Renders a dialog with a single text field, configured by its screen parameters. The typed text
 * lives in local state and leaves through `onComplete` only when the action button is pressed; the
 * cancel button and the back key drop it. `numberOfLines` decides both the height of the field and
 * whether it accepts line breaks.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useScreenParams } from '@/platform/navigation';
import { Color, Style } from '@/theme';

import { Text } from '../native';
import { CTextInput } from '../text/CTextInput';
import { DialogFrame } from './DialogFrame';
import { closeButton } from './closeButton';
import * as styles from './dialogStyles';

/** Asks for one text, which it hands over as typed. */
export default function FormDialogModal() {
  const {
    title,
    titleOption,
    description,
    body,
    initialValue = '',
    placeholder,
    numberOfLines = 1,
    cancelTitle = '취소',
    buttonTitle = '등록',
    buttonFlex = 3,
    buttonColor,
    onComplete,
  } = useScreenParams<'FormDialogModal'>();
  // Read once when the dialog mounts; a later change of `initialValue` doesn't replace what was
  // typed.
  const [text, setText] = useState(initialValue);
  const isMultiline = numberOfLines > 1;

  // The field is 22 high per line plus 24, which matches its vertical padding of 12 on both sides:
  // one line gives 46, four give 112. Blanks count as text, so "  " enables the action button and
  // is handed over untrimmed.
  return (
    <DialogFrame
      withKeyboard
      buttons={[
        closeButton(cancelTitle),
        {
          title: buttonTitle,
          flex: buttonFlex,
          buttonColor,
          textColor: Color.White,
          disabled: text.length === 0,
          // Closes first, so the caller finds the dialog gone. Nothing is returned, so a promise
          // from `onComplete` holds nothing up.
          onPress(close) {
            close();
            onComplete?.(text);
          },
        },
      ]}
    >
      <View style={styles.content}>
        {!!title && (
          <Text
            style={[
              styles.title,
              Style({ self: titleOption ?? 'center', tx: titleOption ? 'left' : 'center' }),
            ]}
          >
            {title}
          </Text>
        )}
        {!!description && (
          <Text style={[styles.description, !!title && styles.gap]}>{description}</Text>
        )}
        {body}
        <CTextInput
          autoFocus
          value={text}
          onChangeText={setText}
          placeholder={placeholder}
          aria-label={title || placeholder}
          multiline={isMultiline}
          style={[
            styles.field,
            Style({
              h: 22 * numberOfLines + 24,
              mt: body ? 10 : 24,
              ty: isMultiline ? 'top' : 'center',
            }),
          ]}
        />
      </View>
    </DialogFrame>
  );
}
