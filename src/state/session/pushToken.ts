import { AppState } from 'react-native';

import { FirebaseHelper, messaging } from '@/platform/push';

import { LoginUserIDState } from '../atoms/session';
import { store } from '../store';

/**
 * Stops the pushes of a member who is signed out, and what the icon tells of them. What fails now is
 * tried again when the app next comes to the front; a login gets a new token in any case.
 */
export function dropPushToken() {
  messaging.setBadge(0);
  FirebaseHelper.deleteToken().catch(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      if (store.get(LoginUserIDState) === undefined) dropPushToken();
    });
  });
}
