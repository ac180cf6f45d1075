import { AppState, Platform } from 'react-native';

import { loadUser, restoreSession } from '@/state/session/session';

/** The first screen waits for the member, who is asked for while the app is still being drawn. */
export function prepareFirstScreen() {
  // iOS also starts the app in the background for a silent push: no screen follows then.
  if (Platform.OS === 'ios' && AppState.currentState === 'background') return;
  void restoreSession().then(loadUser);
}
