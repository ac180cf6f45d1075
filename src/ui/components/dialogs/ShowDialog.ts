import { type AppNavigation, navigationRef, rootNavigation } from '@/platform/navigation';
import { Color } from '@/theme';

import type { DialogButton } from './DialogFrame';
import { closeButton } from './closeButton';
import type { CommonDialogParams } from './params';

type Texts = Pick<CommonDialogParams, 'title' | 'description' | 'body'>;

/** Pressing a button twice must not ask the same question twice. Pictures alone don't tell which. */
function isShowing({ title, description }: Texts) {
  if (!title && !description) return false;
  const top = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  const asked = top?.name === 'CommonDialogModal' && (top.params as Texts | undefined);
  return asked && asked.title === title && asked.description === description;
}

export function ShowDialog(
  navigation: AppNavigation,
  { title, description, body, buttons, onCompleteAgree, enableBackbutton }: CommonDialogParams,
): void {
  const params = { title, description, body, buttons, onCompleteAgree, enableBackbutton };
  if (isShowing(params)) navigation.navigate('CommonDialogModal', params);
  else navigation.push('CommonDialogModal', params);
}

/** Takes a question away that has settled itself. */
export function closeDialog(texts: Texts) {
  if (isShowing(texts)) rootNavigation.goBack();
}

interface AlertDialog extends Texts {
  buttonTitle?: string;
  cancelTitle?: string;
  buttonColor?: string;
  onButtonPress?: () => void;
}

/** A question: a way out and an action, which runs once the dialog is closed. */
export function ShowAlertDialog(
  navigation: AppNavigation,
  {
    buttonTitle,
    cancelTitle = '취소',
    buttonColor = Color.ZidudiVov,
    onButtonPress,
    ...texts
  }: AlertDialog,
): void {
  const action: DialogButton = {
    title: buttonTitle,
    buttonColor,
    textColor: Color.White,
    onPress(close) {
      close();
      onButtonPress?.();
    },
  };
  ShowDialog(navigation, { ...texts, buttons: [closeButton(cancelTitle), action] });
}

interface ConfirmDialog extends Texts {
  buttonText?: string;
  buttonColor?: string;
  textColor?: string;
  isOutline?: boolean;
  onButtonPress?: () => void;
  enableBackbutton?: boolean;
}

/** A notice with one button. */
export function ShowConfirmDialog(
  navigation: AppNavigation,
  {
    buttonText = '확인',
    buttonColor = Color.Grayscale_2,
    textColor = Color.Grayscale_6,
    isOutline = true,
    onButtonPress,
    enableBackbutton = true,
    ...texts
  }: ConfirmDialog,
): void {
  const button: DialogButton = {
    title: buttonText,
    buttonColor,
    textColor,
    isOutline,
    onPress(close) {
      close();
      onButtonPress?.();
    },
  };
  ShowDialog(navigation, { ...texts, buttons: [button], enableBackbutton });
}
