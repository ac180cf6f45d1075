/*
 * Adapts the Firebase messaging functions to the `Messaging` shape, passing each incoming message
 * through `toNotification` before a listener or handler gets it. Whether this adapter or the
 * silent `absentMessaging` is exported is settled once, while the module loads, by whether a
 * Firebase app exists. The methods call `getMessaging()` themselves rather than share one taken at
 * load, so a build without a Firebase app never asks for the service.
 */
import { getApps } from '@react-native-firebase/app';
import {
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  isDeviceRegisteredForRemoteMessages,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  registerDeviceForRemoteMessages,
  requestPermission,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import { requireOptionalNativeModule } from 'expo';
import { Linking, PermissionsAndroid, Platform } from 'react-native';

import { absentMessaging } from './absent';
import { toNotification } from './notification';
import type { Messaging } from './types';

/**
 * Null in a build that lacks this native module; `setBadge` then does nothing, by its `?.`.
 */
const appBadge = requireOptionalNativeModule<{ set(count: number): void }>('AppBadge');

const firebaseMessaging = {
  requestPermission: async (options) =>
    Platform.OS === 'android' && Platform.Version > 24
      ? PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS)
      : requestPermission(getMessaging(), options),
  async register() {
    const service = getMessaging();
    // A device that is registered already is left as it is, so `register` can be called again at
    // any time.
    if (!isDeviceRegisteredForRemoteMessages(service))
      await registerDeviceForRemoteMessages(service);
  },
  getToken: () => getToken(getMessaging()),
  deleteToken: () => deleteToken(getMessaging()),
  onToken: (listener) => onTokenRefresh(getMessaging(), listener),
  setBackgroundHandler: (handler) =>
    setBackgroundMessageHandler(getMessaging(), async (message) =>
      handler(toNotification(message)),
    ),
  onMessage: (listener) =>
    onMessage(getMessaging(), (message) => listener(toNotification(message))),
  onOpened: (listener) =>
    onNotificationOpenedApp(getMessaging(), (message) => listener(toNotification(message))),
  async getLaunchNotification() {
    // Before the app has its window the push package finds nothing. This waits for the window.
    await Linking.getInitialURL();
    const message = await getInitialNotification(getMessaging());
    return message ? toNotification(message) : undefined;
  },
  setBadge: (count) => appBadge?.set(count),
} satisfies Messaging;

/** A build without the settings of the push service runs without push. */
export const messaging: Messaging = getApps().length > 0 ? firebaseMessaging : absentMessaging;
