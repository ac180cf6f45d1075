import type { Hub, HubEvent } from '@/contexts/LiveChat/hub';
import { LiveChatConnection } from '@/contexts/LiveChat/LiveChatConnection';

/** For tests: a live chat whose hub says what the test wants, and does all that it is asked. */
export function openLiveChat() {
  const handlers = new Map<HubEvent, (...args: never[]) => void>();
  const calls: string[] = [];
  const hub: Hub = {
    id: 'hub',
    start: async () => {},
    stop: async () => {},
    invoke: async (method, ...args) => void calls.push([method, ...args].join(' ')),
    on: (event, handler) => void handlers.set(event, handler),
    onClose: () => {},
  };
  return {
    connection: new LiveChatConnection(async () => hub),
    /** What the hub was asked. */
    calls,
    say: (event: HubEvent, ...args: unknown[]) => handlers.get(event)?.(...(args as never[])),
  };
}
