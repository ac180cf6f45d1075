import { restoreSession } from '@/state/session/session';
import { mainRoutes } from '@/ui/pages/Main/routes';

/** The first screen waits for these, so they begin while the app is still being drawn. */
export function prepareFirstScreen() {
  void restoreSession();
  mainRoutes.MainPage.load?.().catch(() => {});
}
