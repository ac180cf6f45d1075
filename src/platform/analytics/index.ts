import type { Analytics } from './types';

export type { ScreenView } from './types';

/** The browser build reports to nobody. */
export const analytics: Analytics = { logScreenView: async () => {} };
