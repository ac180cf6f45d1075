import type { OtherTabs } from './types';

// Older browsers lack it: there each tab learns of a logout by its next request.
const channel =
  typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel('session');

export const otherTabs = {
  tellMember: (id) => channel?.postMessage(id),
  onMember: (run) => channel?.addEventListener('message', ({ data }) => run(data)),
} satisfies OtherTabs as OtherTabs;
