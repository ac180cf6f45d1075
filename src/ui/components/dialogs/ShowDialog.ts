/*
 * Opens and closes the general question dialog from outside its screen. The alert and confirm
 * variants only build buttons and then go through `ShowDialog`, which checks whether the same
 * question is already on top before it adds a page. Questions are recognised by title and
 * description together, and `closeDialog` uses the same comparison to find those to take away.
 */
import { type AppNavigation, closeRoute, navigationRef } from '@/platform/navigation';
import { Color } from '@/theme';

import type { DialogButton } from './DialogFrame';
import { closeButton } from './closeButton';
import type { CommonDialogParams } from './params';

/**
 * `body` takes no part in the comparison: two questions with equal texts but different pictures
 * count as the same.
 */
type Texts = Pick<CommonDialogParams, 'title' | 'description' | 'body'>;

/** Pictures alone don't tell which question it is. */
const isSame = ({ title, description }: Texts, route?: { name: string; params?: Texts }) =>
  !!(title || description) &&
  route?.name === 'CommonDialogModal' &&
  route?.params?.title === title &&
  route?.params?.description === description;

/** Pressing a button twice must not ask the same question twice. */
const isShowing = (texts: Texts) =>
  navigationRef.isReady() && isSame(texts, navigationRef.getCurrentRoute());

export function ShowDialog(
  navigation: AppNavigation,
  {
    title,
    description,
    body,
    buttons,
    onCompleteAgree,
    enableBackbutton,
    page,
  }: CommonDialogParams,
): void {
  const params = { title, description, body, buttons, onCompleteAgree, enableBackbutton, page };
  // Navigating to the dialog already on top refreshes its parameters instead of stacking a second
  // one. A different question must be pushed, or it would take over the open dialog and the first
  // would lose its answer.
  if (isShowing(params)) navigation.navigate('CommonDialogModal', params);
  else navigation.push('CommonDialogModal', params);
}

/** Takes a question away that has settled itself. */
export function closeDialog(texts: Texts) {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  // Goes through the root routes, so a matching question is found under other pages too, and more
  // than one may be closed.
  for (const route of state?.routes ?? []) if (isSame(texts, route)) closeRoute(route.key);
}

interface AlertDialog extends Texts {
  buttonTitle?: string;
  cancelTitle?: string;
  buttonColor?: string;
  onButtonPress?: () => void;
}

/**
 * A question about a page: a way out and an action, which runs once the dialog is closed. It goes
 * with the page.
 */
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
    // Closing comes first, so the action can open a page or another dialog without this one still
    // being there.
    onPress(close) {
      close();
      onButtonPress?.();
    },
  };
  const buttons = [closeButton(cancelTitle), action];
  // The key of the asking page ties the question to it.
  ShowDialog(navigation, { ...texts, buttons, page: navigation.key });
}

interface ConfirmDialog extends Texts {
  buttonText?: string;
  buttonColor?: string;
  textColor?: string;
  isOutline?: boolean;
  onButtonPress?: () => void;
  /**
   * With `false` the button is the only way out that the user has; otherwise going back closes the
   * notice without calling `onButtonPress`.
   */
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
