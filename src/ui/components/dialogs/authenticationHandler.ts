/*
 * Turns the result of a phone identity check into its consequences. A failure opens the dialog
 * that fits `failType` and stops there; a success saves the user as verified, clears the call to
 * action and only then continues with the caller's next step.
 */
import type { AppNavigation } from '@/platform/navigation';
import type { CallToAction } from '@/records/cta';
import type { LoginUser } from '@/records/user';

import { OpenAuthMatchingPhoneDialog, OpenAuthUnder14Dialog } from './openers';

type CallsToAction = CallToAction[] | undefined;

export interface AuthenticationOutcome {
  navigation: AppNavigation;
  isSuccess: boolean;
  /**
   * A value other than the two handled below ends the failure without a dialog.
   */
  failType?: string | null;
  user: LoginUser;
  save: (user: LoginUser) => unknown;
  logout: () => unknown;
  setCTAs?: (change: (list: CallsToAction) => CallsToAction) => void;
  onPressAuthenticationPage?: () => void;
  onNextAction?: () => void;
  onRemoveCTA?: () => void;
}

/** What follows a phone identity check, wherever it was started. */
export function authenticationHandler(outcome: AuthenticationOutcome): void {
  const { navigation, isSuccess, failType, user, save, logout, setCTAs } = outcome;
  if (!isSuccess) {
    if (failType === 'under_14') OpenAuthUnder14Dialog(navigation, () => logout());
    if (failType === 'matching_phone') {
      OpenAuthMatchingPhoneDialog(navigation, outcome.onPressAuthenticationPage);
    }
    return;
  }
  // Saves a copy, so the caller's `user` object stays as it was.
  save({ ...user, isAuth: true });
  outcome.onRemoveCTA?.();
  // An undefined list stays undefined rather than becoming an empty one.
  setCTAs?.((list) => list?.filter(({ name }) => name !== 'user_auth_self_not_completed'));
  outcome.onNextAction?.();
}
