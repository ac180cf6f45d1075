/*
 * Draws a message, an optional check box and one or two buttons, and turns the press of a button
 * into a late answer. The box's state lives here and leaves only as the argument of onConfirm.
 * Both buttons go through closeAndAnswerLater, so the caller's callback is handed over with the
 * closing instead of being called directly in the press.
 */
import { useState } from 'react';

import { useAnswer, useGoesWith } from '@/platform/navigation';
import { Color, Layout, Space, Style } from '@/theme';

import { ButtonRow } from '../buttons/ButtonRow';
import { TextButton } from '../buttons/TextButton';
import { CustomIcon } from '../icons/CustomIcon';
import { CheckBoxOffIcon, CheckBoxOnIcon } from '../icons/pictures';
import { Row } from '../layout/Row';
import { Text } from '../native';
import { BottomSheet } from './BottomSheet';
import type { ConfirmBottomSheetParams } from './params';
import { SheetMessage } from './SheetMessage';

/** Asks for a decision: only its buttons close it. */
export function ConfirmSheet({
  icon,
  title,
  description,
  body,
  checkBoxText,
  isSingleButton,
  buttonProps,
  cancelButtonTitle,
  cancelButtonProps,
  buttonWrapperStyle,
  onConfirm,
  onCancel,
  page,
}: ConfirmBottomSheetParams) {
  // OpenConfirmBottomSheet sets page to the key of the opening navigation only where the sheet has
  // two buttons; otherwise it is undefined here.
  const { closeAndAnswerLater } = useAnswer();
  useGoesWith(page);
  // Starts unticked at every opening. Without checkBoxText there is nothing to tick, so onConfirm
  // receives false.
  const [isChecked, setChecked] = useState(false);

  // The cancel button needs onConfirm and no isSingleButton; a sheet that merely informs shows the
  // confirm button alone, which then closes with an undefined answer. For the cancel title,
  // cancelButtonTitle goes before cancelButtonProps.title, and "취소" comes last. buttonProps is
  // spread first, so the values after it fill in what it leaves undefined, and an onPress in it is
  // replaced by the one that closes the sheet.
  return (
    <BottomSheet backButtonEnabled={false} contentContainerStyle={styles.sheet}>
      <SheetMessage picture={icon} title={title} description={description}>
        {body}
        {!!checkBoxText && (
          <Row
            role="checkbox"
            aria-checked={isChecked}
            style={styles.check}
            onPress={() => setChecked(!isChecked)}
          >
            <CustomIcon
              icon={isChecked ? CheckBoxOnIcon : CheckBoxOffIcon}
              size={18}
              color={isChecked ? Color.ZuzodiRizuz : Color.Grayscale_4}
            />
            <Text style={styles.checkText}>{checkBoxText}</Text>
          </Row>
        )}
      </SheetMessage>
      <ButtonRow
        style={[styles.buttons, { marginTop: checkBoxText ? 20 : 30 }, buttonWrapperStyle]}
      >
        {onConfirm && !isSingleButton && (
          <TextButton
            title={cancelButtonTitle ?? cancelButtonProps?.title ?? '취소'}
            buttonColor={cancelButtonProps?.buttonColor ?? Color.Grayscale_2}
            textColor={cancelButtonProps?.textColor ?? Color.Grayscale_6}
            style={cancelButtonProps?.style ?? styles.cancel}
            onPress={() => closeAndAnswerLater(onCancel)}
          />
        )}
        <TextButton
          {...buttonProps}
          title={buttonProps?.title ?? '확인'}
          buttonColor={buttonProps?.buttonColor ?? Color.Grayscale_2}
          textColor={buttonProps?.textColor ?? Color.Grayscale_6}
          style={buttonProps?.style ?? Layout.fit}
          onPress={() => closeAndAnswerLater(onConfirm && (() => onConfirm(isChecked)))}
        />
      </ButtonRow>
    </BottomSheet>
  );
}

/**
 * By default the cancel button has a fixed width of 100, while the confirm button takes its style
 * from Layout.fit. A style in the button's props replaces that default whole; it is not merged
 * with it.
 */
const styles = {
  sheet: Style({ px: Space.xl, pt: Space.xxl }),
  check: Style({ flex: 'center', mt: 24 }),
  checkText: Style({ t: 'b2-r', ml: 8, tColor: Color.Grayscale_6 }),
  buttons: { marginBottom: 16 },
  cancel: Style({ w: 100 }),
} as const;
