import { AppState, Platform } from 'react-native';

import { links } from '@/platform/links';
import { pause, untilIdle } from '@/platform/pause';
import { LoginUserIDState } from '@/state/atoms/session';
import { loadUser, restoreSession } from '@/state/session/session';
import { store } from '@/state/store';

import { routes } from './routes';

const PATIENCE_WITH_DEVICE = 500;
/** Leaving the place of a closed page takes a few frames. */
const PATIENCE_WITH_BROWSER = 3000;

/**
 * The first screen waits for the member, who is asked for while the app is still being drawn.
 * Settles when the device has told who is signed in, or takes too long over it.
 */
export async function prepareFirstScreen(): Promise<void> {
  // iOS also starts the app in the background for a silent push: no screen follows then.
  if (Platform.OS === 'ios' && AppState.currentState === 'background') return;
  const restored = restoreSession();
  void restored.then(loadUser);
  await Promise.all([
    Promise.race([restored, pause(PATIENCE_WITH_DEVICE)]),
    Promise.race([links.leaveClosedPage(), pause(PATIENCE_WITH_BROWSER)]),
  ]);
}

/**
 * Who is not signed in begins at the login; the first page of a member comes with the app. Ends when
 * a newcomer's next pages are here too, so that on a slow line no letters come before them.
 */
export async function loadVisitorsPage(): Promise<void> {
  if (store.get(LoginUserIDState) !== undefined) return;
  await routes.LoginByPhonePage.load();
  await untilIdle();
  await routes.ConsentForSignupPage.load();
  await routes.SelectSignupAccountTypePage.load();
  // The first sheet that they meet: all sheets share a large script.
  await routes.SelectParentsGenderModal.load();
  // Who comes back is asked at the home: a page that is still on its way would cover it.
  await routes.SelectLessonRequirementStateModal.load();
}
