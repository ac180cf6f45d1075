import type { ChatModuleType } from '@/records/chat';
import { type Id, sameId } from '@/utils/ids';

import { HeardRooms } from './HeardRooms';
import { type Hub, HUB_EVENTS, type HubEvent, type OpenHub } from './hub';

export type LiveChatConnectionState = 'Disconnected' | 'Connecting' | 'Connected' | 'Reconnecting';

export interface LiveChatStatus {
  state: LiveChatConnectionState;
  module?: ChatModuleType;
  /** Another one after each time the connection was lost: whoever listens asks anew. */
  connectionId?: string;
}

const PAUSES = [0, 1000, 2000, 5000, 10_000];
/** A screen that follows another one takes the connection over. */
const REST_BEFORE_CHANGING = 1000;
/** Who comes back to the chats so soon finds them as they are, and loads nothing. */
const REST_BEFORE_STOPPING = 60_000;
/** A connection that stood for so long was a good one: the next pause is short again. */
const STEADY = 10_000;
/** A line that gives no sign of life for so long is a broken one. */
const SILENCE = 5000;
/** Neither the library nor every phone ever ends a try that gets no answer. */
const LONGEST_TRY = 20_000;

/** What `invoke` fails with when the call did not reach the hub, or nobody knows whether it did. */
export class ConnectionLost extends Error {}

type Handler = (...args: never[]) => void;

/**
 * The one connection of the live chat. Screens hold it for their module; the last to ask decides.
 * A lost connection is tried again with growing pauses for as long as somebody holds it.
 */
export class LiveChatConnection {
  private status: LiveChatStatus = { state: 'Disconnected' };
  private hub?: Hub;
  private holders: { module: ChatModuleType }[] = [];
  private userId?: Id;
  private failures = 0;
  private connectedAt?: number;
  private count = 0;
  private retry?: ReturnType<typeof setTimeout>;
  private rest?: ReturnType<typeof setTimeout>;
  private readonly watchers = new Set<() => void>();
  private readonly handlers = new Map<HubEvent, Set<Handler>>();
  private readonly rooms = new HeardRooms(() => this.tellWatchers());

  constructor(private readonly openHub: OpenHub) {}

  readonly getStatus = () => this.status;
  get state() {
    return this.status.state;
  }

  readonly isUp = (module: ChatModuleType) =>
    this.status.state === 'Connected' && this.status.module === module;

  /** Calls back with every new status. */
  readonly watch = (watcher: () => void) => {
    this.watchers.add(watcher);
    return () => void this.watchers.delete(watcher);
  };

  /** Keeps the module connected until the returned function is called. */
  readonly hold = (module: ChatModuleType) => {
    const holder = { module };
    this.holders.push(holder);
    this.settle();
    return () => {
      this.holders = this.holders.filter((other) => other !== holder);
      clearTimeout(this.rest);
      const rest = this.holders.length ? REST_BEFORE_CHANGING : REST_BEFORE_STOPPING;
      this.rest = setTimeout(() => this.settle(), rest);
    };
  };

  /** Hears what is said in these rooms until the returned function is called. */
  readonly hear = (module: ChatModuleType, roomIds: readonly Id[]) =>
    this.rooms.want(module, roomIds);

  /** The connection on which every message of the room arrives. */
  readonly heardOn = (module: ChatModuleType, roomId: Id | undefined) =>
    roomId !== undefined && this.rooms.hears(module, roomId) ? this.status.connectionId : undefined;

  /** The member whom the hub hears of; nobody after a logout, which also ends the connection. */
  readonly setUser = (userId: Id | undefined) => {
    if (userId === this.userId || sameId(userId, this.userId)) return;
    this.userId = userId;
    if (userId === undefined) this.leave();
    else if (this.status.state === 'Connected') void this.setUp('ConnectUser', String(userId));
    this.settle();
  };

  readonly on = (event: HubEvent, handler: Handler) => {
    const handlers = this.handlers.get(event) ?? new Set();
    this.handlers.set(event, handlers.add(handler));
    return () => void handlers.delete(handler);
  };

  /** Ends when the hub has done it, fails with its refusal or with `ConnectionLost`. */
  readonly invoke = async (method: string, ...args: unknown[]): Promise<unknown> => {
    const { hub } = this;
    if (!hub || this.status.state !== 'Connected') throw new ConnectionLost();
    try {
      return await hub.invoke(method, ...args);
    } catch (error) {
      // A refusal comes over a connection that stands.
      throw this.hub === hub && this.status.state === 'Connected' ? error : new ConnectionLost();
    }
  };

  /** Calls where nobody waits for the end: a lost call is made up for on the next connection. */
  readonly tell = (method: string, ...args: unknown[]) =>
    void this.invoke(method, ...args).catch(() => {});

  /** Ends a pause between two tries. A try that is under way goes on: the line may be slow. */
  readonly hurry = () => {
    if (this.retry !== undefined && this.status.module) void this.connect(this.status.module);
  };

  /**
   * To be called when the app comes to the front or the network returns: as `hurry`, and asks for a
   * sign of life, since a line that broke meanwhile may not tell. A try that is under way may have
   * begun on the old line.
   */
  readonly wake = () => {
    if (this.retry !== undefined) this.hurry();
    else if (this.status.state === 'Connected') void this.probe();
    else this.limitTry(SILENCE);
  };

  /** Begins the current try anew if it has not ended by then. */
  private limitTry(time: number) {
    const { status } = this;
    const { module } = status;
    if (!module) return;
    setTimeout(() => {
      if (this.status !== status) return;
      void this.hub?.stop().catch(() => {});
      void this.connect(module);
    }, time);
  }

  private async probe() {
    const { hub } = this;
    const silence = setTimeout(() => this.replace(hub), SILENCE);
    await this.setUp('ConnectUser', String(this.userId));
    clearTimeout(silence);
  }

  private replace(hub: Hub | undefined) {
    const { module } = this.status;
    if (!module || this.hub !== hub) return;
    void hub?.stop().catch(() => {});
    this.tryAgain(module);
  }

  private become(status: LiveChatStatus) {
    this.status = status;
    if (!status.connectionId) this.rooms.end();
    this.tellWatchers();
  }

  private tellWatchers() {
    for (const watcher of [...this.watchers]) watcher();
  }

  /** Brings what is there to what is wanted. */
  private settle() {
    clearTimeout(this.rest);
    const wanted = this.userId === undefined ? undefined : this.holders.at(-1)?.module;
    if (wanted === this.status.module) return;
    this.leave();
    if (wanted) void this.connect(wanted);
  }

  private leave() {
    clearTimeout(this.retry);
    this.retry = undefined;
    this.failures = 0;
    const { hub } = this;
    this.hub = undefined;
    void hub?.stop().catch(() => {});
    if (this.status.module) this.become({ state: 'Disconnected' });
  }

  private async connect(module: ChatModuleType) {
    clearTimeout(this.retry);
    this.retry = undefined;
    this.hub = undefined;
    this.become({ state: this.failures ? 'Reconnecting' : 'Connecting', module });
    this.limitTry(LONGEST_TRY);
    const { status } = this;
    // What comes late from a connection that was replaced meanwhile concerns nobody.
    const isCurrent = () => this.status === status;
    let hub: Hub | undefined;
    try {
      hub = await this.openHub(module);
      if (!isCurrent()) return;
      const opened = (this.hub = hub);
      for (const event of HUB_EVENTS) {
        hub.on(event, (...args) => {
          if (this.hub === opened) this.handlers.get(event)?.forEach((handler) => handler(...args));
        });
      }
      hub.onClose(() => this.hub === opened && this.tryAgain(module));
      await hub.start();
    } catch {
      if (isCurrent()) this.tryAgain(module);
      return;
    }
    if (!isCurrent()) return void hub.stop().catch(() => {});
    this.connectedAt = Date.now();
    this.become({ state: 'Connected', module, connectionId: hub.id ?? `${++this.count}` });
    void this.setUp('ConnectUser', String(this.userId));
    this.rooms.begin(module, this.setUp);
  }

  /** Without these calls nothing arrives: a connection that refuses one is replaced. */
  private readonly setUp = async (method: string, argument: string | string[]) => {
    const { hub } = this;
    try {
      await this.invoke(method, argument);
    } catch (error) {
      if (!(error instanceof ConnectionLost)) this.replace(hub);
    }
  };

  private tryAgain(module: ChatModuleType) {
    this.hub = undefined;
    if (this.connectedAt !== undefined && Date.now() - this.connectedAt >= STEADY) {
      this.failures = 0;
    }
    this.connectedAt = undefined;
    const pause = PAUSES[Math.min(this.failures++, PAUSES.length - 1)];
    this.become({ state: 'Reconnecting', module });
    this.retry = setTimeout(() => void this.connect(module), pause);
  }
}
