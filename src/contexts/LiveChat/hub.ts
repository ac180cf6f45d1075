import type { ChatModuleType } from '@/records/chat';
import { withoutNulls } from '@/services/reply';
import { settings } from '@/settings';

/** The events that the hub sends. */
export const HUB_EVENTS = [
  'onRoomAdded',
  'onRoomRemoved',
  'onMessageReceived',
  'onRoomJoined',
  'onMessageRead',
  'onError',
] as const;
export type HubEvent = (typeof HUB_EVENTS)[number];

/** One connection to a hub. It is used once: a lost one is replaced. */
export interface Hub {
  /** Known once it has started. */
  readonly id: string | null;
  start: () => Promise<void>;
  stop: () => Promise<void>;
  invoke: (method: string, ...args: unknown[]) => Promise<unknown>;
  on: (event: HubEvent, handler: (...args: never[]) => void) => void;
  onClose: (handler: () => void) => void;
}

export type OpenHub = (module: ChatModuleType) => Promise<Hub>;

/** The library loads with the first chat. */
export const openHub: OpenHub = async (module) => {
  const { HubConnectionBuilder, LogLevel } = await import('@microsoft/signalr');
  const connection = new HubConnectionBuilder()
    .withUrl(`${settings.servers.LiveChatServer}/liveChat/${module}`, { withCredentials: false })
    .configureLogging(LogLevel.None)
    .build();
  return {
    get id() {
      return connection.connectionId;
    },
    start: () => connection.start(),
    stop: () => connection.stop(),
    invoke: (method, ...args) => connection.invoke(method, ...args),
    on: (event, handler) =>
      connection.on(event, (...args) => handler(...(args.map(withoutNulls) as never[]))),
    onClose: (handler) => connection.onclose(handler),
  };
};
