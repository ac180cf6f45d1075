/*
 * Offers functions from five modules as static fields of one class without state. The fields take
 * their references when the module loads, so an export replaced afterwards is not picked up
 * through Utility.
 */
import { isValidEmail, isValidKorean, isValidNickname } from './inputRules';
import { getNotificationLinkUrl } from './notificationLink';
import { GetOGData } from './openGraph';
import { OpenURL } from './openUrl';
import { NormalToast, RedToast, Toast } from './toasts';

/** Small jobs that screens of every feature call for. */
export class Utility {
  static readonly OpenURL = OpenURL;
  static readonly Toast = Toast;
  static readonly RedToast = RedToast;
  static readonly NormalToast = NormalToast;
  static readonly GetOGData = GetOGData;
  static readonly isValidNickname = isValidNickname;
  static readonly isValidKorean = isValidKorean;
  static readonly isValidEmail = isValidEmail;
  static readonly getNotificationLinkUrl = getNotificationLinkUrl;
}
