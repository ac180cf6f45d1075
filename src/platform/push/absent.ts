import type { Messaging } from './types';

/** Where no push service is at hand, nothing arrives and nothing fails. */
export const absentMessaging: Messaging = {
  requestPermission: async () => 'denied',
  register: async () => {},
  getToken: async () => '',
  deleteToken: async () => {},
  onToken: () => () => {},
  setBackgroundHandler() {},
  onMessage: () => () => {},
  onOpened: () => () => {},
  getLaunchNotification: async () => undefined,
  setBadge() {},
};
