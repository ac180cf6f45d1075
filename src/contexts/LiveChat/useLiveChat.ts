import { createContext, useContext, useEffect, useRef, useSyncExternalStore } from 'react';

import { pause } from '@/platform/pause';
import type { ChatModuleType } from '@/records/chat';
import { untilWritesAnswered } from '@/services/serverApi';
import type { Id } from '@/utils/ids';

import { GlobalConnection } from './globals';
import type { HubEvent } from './hub';

export const LiveChatContext = createContext(GlobalConnection);

/** Keeps the live chat of a module connected while the screen needs it. */
export function useLiveChat(module: ChatModuleType, isNeeded = true) {
  const connection = useContext(LiveChatContext);
  useEffect(() => {
    if (isNeeded) return connection.hold(module);
  }, [connection, module, isNeeded]);

  const status = useSyncExternalStore(connection.watch, connection.getStatus);
  const connectionId = status.module === module ? status.connectionId : undefined;
  return { connection, connectionId, isConnected: connectionId !== undefined };
}

/** Hears what is said in a room. Gives the connection from which on nothing is missed. */
export function useHeardRoom(module: ChatModuleType, roomId: Id) {
  const connection = useContext(LiveChatContext);
  useEffect(() => connection.hear(module, [roomId]), [connection, module, roomId]);
  return useSyncExternalStore(connection.watch, () => connection.heardOn(module, roomId));
}

/** Hears an event of the hub for as long as the screen is there. */
export function useHubEvent<Arguments extends unknown[]>(
  event: HubEvent,
  handler: (...args: Arguments) => void,
) {
  const connection = useContext(LiveChatContext);
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(
    () => connection.on(event, (...args: never[]) => latest.current(...(args as never))),
    [connection, event],
  );
}

/**
 * What a write changes here is newer than a load that was asked for before its answer. The other
 * side may have taken the next step by then, and this load brought it.
 */
async function loadNews(load: () => unknown) {
  const written = untilWritesAnswered();
  await load();
  if (!written) return;
  await written;
  // Who has written takes up the answer first.
  await pause(0);
  await load();
}

/**
 * Loads once more what was asked for before the connection listened, since nobody told what
 * happened in between, or before the last of the `news` that tell only that something has. Each of
 * them is a reason for one load at most, whatever comes of it.
 */
export function useCatchUp(
  connectionId: string | undefined,
  news: number,
  isFetching: boolean,
  load: () => unknown,
) {
  const reason = connectionId && `${connectionId} ${news}`;
  const known = useRef<string>(undefined);
  const wasFetching = useRef(false);
  useEffect(() => {
    if (isFetching && !wasFetching.current) known.current = reason;
    wasFetching.current = isFetching;
    if (isFetching || !reason || known.current === reason) return;
    known.current = reason;
    void (news > 0 ? loadNews(load) : load());
  }, [reason, news, isFetching, load]);
}

/** How long a list waits for a connection that is not up yet. */
const PATIENCE = 500;

/** Without a connection a list loads whenever it comes to the front. */
export function useLoadUnheard(isHeard: boolean, isInFront: boolean, load: () => unknown) {
  const heard = useRef(false);
  useEffect(() => {
    heard.current = isHeard;
  }, [isHeard]);
  useEffect(() => {
    if (!isInFront) return;
    const timer = setTimeout(() => !heard.current && void load(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isInFront, load]);
}
