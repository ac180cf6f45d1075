import { AppState, Platform } from 'react-native';

import { restoreSession } from '@/state/session/session';
import { mainRoutes } from '@/ui/pages/Main/routes';

/** The first screen waits for these, so they begin while the app is still being drawn. */
export function prepareFirstScreen() {
  // iOS also starts the app in the background for a silent push: no screen follows then.
  if (Platform.OS === 'ios' && AppState.currentState === 'background') return;
  void restoreSession();
  mainRoutes.MainPage.load?.().catch(() => {});
}
