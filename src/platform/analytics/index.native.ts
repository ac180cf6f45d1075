import { getAnalytics, logEvent } from '@react-native-firebase/analytics';

import type { Analytics } from './types';

export type { ScreenView } from './types';

export const analytics = {
  logScreenView: async (view) => logEvent(getAnalytics(), 'screen_view', view),
} satisfies Analytics;
