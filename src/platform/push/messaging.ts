/*
 * Plays push in a browser: one `EventSource` feeds two sets of listeners, and `deliver` picks the
 * set by the `opened` flag of each event. The stream opens with the first subscription and closes
 * once both sets are empty, so a later subscription opens a new one. What is not overridden here
 * comes from `absentMessaging`.
 */
import type { ReceivedNotification } from '@/records/notification';
import { settings } from '@/settings';

import { absentMessaging } from './absent';
import { toNotification } from './notification';
import type { Messaging } from './types';

type Listener = (notification: ReceivedNotification) => void;

interface LocalPush {
  identifier: string;
  title?: string;
  body?: string;
  data?: Record<string, string>;
  opened?: boolean;
}

const received = new Set<Listener>();
const opened = new Set<Listener>();
let events: EventSource | undefined;

const TOKEN = 'push token';

function deliver({ data }: MessageEvent<string>) {
  const push = JSON.parse(data) as LocalPush;
  const notification = toNotification({
    messageId: push.identifier,
    data: push.data,
    notification: push,
  });
  for (const listener of push.opened ? opened : received) listener(notification);
}

function subscribe(listeners: Set<Listener>, listener: Listener) {
  listeners.add(listener);
  if (!events && typeof EventSource !== 'undefined') {
    events = new EventSource(`${settings.localServers}/control/events`);
    events.addEventListener('push', deliver);
  }
  return () => {
    listeners.delete(listener);
    // Both sets share the stream: the last `opened` listener may leave while a `received` one
    // still needs it.
    if (received.size + opened.size > 0) return;
    events?.close();
    events = undefined;
  };
}

/** In a browser the local servers play the push service. */
export const messaging: Messaging = {
  ...absentMessaging,
  requestPermission: async () => 'granted',
  getToken: async () => {
    // The token outlives a reload, and changes only after `deleteToken` or a cleared storage.
    const token = localStorage.getItem(TOKEN) ?? `browser-${crypto.randomUUID()}`;
    localStorage.setItem(TOKEN, token);
    return token;
  },
  deleteToken: async () => localStorage.removeItem(TOKEN),
  onMessage: (listener) => subscribe(received, listener),
  onOpened: (listener) => subscribe(opened, listener),
};
