/*
 * Keeps the native splash screen up until `hide`, ignoring a failure to keep it.
 */
import * as SplashScreen from 'expo-splash-screen';

import type { Splash } from './types';

export const splash = {
  keep: () => void SplashScreen.preventAutoHideAsync().catch(() => {}),
  hide: () => SplashScreen.hide(),
} satisfies Splash;
