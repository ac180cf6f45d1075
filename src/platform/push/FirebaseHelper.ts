import { Platform } from 'react-native';

import { analytics, type ScreenView } from '@/platform/analytics';
import type { ReceivedNotification } from '@/records/notification';

import { messaging } from './messaging';
import type { PushPermission } from './types';

/** The push and screen-view services. Tokens and message texts never reach the console. */
export class FirebaseHelper {
  static requestUserPermission(options?: PushPermission) {
    return messaging.requestPermission(options);
  }

  static startForegroundReceiver() {
    messaging.setBackgroundHandler(FirebaseHelper._OnReceiveForeground);
  }

  static startBackgroundReceiver() {
    messaging.setBackgroundHandler(FirebaseHelper._OnReceiveBackground);
  }

  /** Hands every token that the service renews to `onToken`, until the result is called. */
  static startTokenUpdater(onToken: (fcmToken: string) => void): () => void {
    return messaging.onToken(onToken);
  }

  /** A fresh token in place of the old one, or nothing where the service gives none. */
  static async getToken(): Promise<string | undefined> {
    try {
      await messaging.deleteToken();
      return (await messaging.getToken()) || undefined;
    } catch {
      console.warn('The push service gave no token.');
      return undefined;
    }
  }

  static deleteToken(): Promise<void> {
    return messaging.deleteToken();
  }

  /** The tray entry whose tap launched the app. */
  static getInitialNotification() {
    return messaging.getLaunchNotification();
  }

  static async logScreen(screen_name: string, extra?: Partial<ScreenView>) {
    const view = { screen_name, screen_class: screen_name, ...extra } as ScreenView;
    console.log('firebase.logScreen', view);
    await analytics.logScreenView(view);
  }

  static _OnReceiveForeground(message: ReceivedNotification) {
    console.log(Platform.OS, 'push received', message.identifier);
  }

  static _OnReceiveBackground(message: ReceivedNotification) {
    console.log(Platform.OS, 'push received', message.identifier);
  }
}
