/*
 * Renders a dialog with a tall text field for feedback under a title and a description. Unlike the
 * single-text dialog, it can tell its caller about every change while typing, and again about the
 * final text when the send button is pressed.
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

/**
 * Later entries win, so these sizes add to or override the shared field style.
 */
const field = [styles.field, Style({ h: 114, mt: 20, ty: 'top' })];

/** Asks for an opinion. */
export default function FormDialogWithDescModal() {
  const {
    title,
    description,
    placeholder,
    initialValue = '',
    onChangeText,
    onComplete,
  } = useScreenParams<'FormDialogWithDescModal'>();
  const [text, setText] = useState(initialValue);

  return (
    <DialogFrame
      withKeyboard
      buttons={[
        closeButton('취소'),
        {
          title: '의견 보내기',
          flex: 3,
          disabled: text.length === 0,
          // The dialog is closed before the caller gets the text.
          onPress(close) {
            close();
            onComplete?.(text);
          },
        },
      ]}
    >
      <View style={styles.content}>
        <Text style={styles.title}>{title}</Text>
        <Text style={[styles.description, styles.gap]}>{description}</Text>
        <CTextInput
          autoFocus
          multiline
          value={text}
          onChangeText={(next) => {
            // The local state drives the field; `onChangeText` is an extra report, so a caller can
            // keep a draft that the cancel button would otherwise drop.
            setText(next);
            onChangeText?.(next);
          }}
          placeholder={placeholder}
          placeholderTextColor={Color.Grayscale_4}
          aria-label={title}
          style={field}
        />
      </View>
    </DialogFrame>
  );
}
