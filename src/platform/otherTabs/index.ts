import type { OtherTabs } from './types';

// Older browsers lack it: there each tab learns of a logout by its next request.
const channel =
  typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel('session');

export const otherTabs = {
  tellLogout: () => channel?.postMessage('logout'),
  onLogout: (run) => channel?.addEventListener('message', run),
} satisfies OtherTabs as OtherTabs;
