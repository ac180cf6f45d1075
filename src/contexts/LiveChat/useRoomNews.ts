import { useContext, useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';

import { useAppState } from '@/platform/appState';
import type { ChatMessage } from '@/records/chat';
import { loadAfterNews } from '@/state/queries/loadAfterNews';
import { type Id, sameId } from '@/utils/ids';

import { LiveChatContext, useHubEvent, useLiveChat } from './useLiveChat';

/**
 * For pages outside the chat that show where a deal stands: loads anew whenever the servers write a
 * card about it into its room, and once after each time that nobody could hear of one.
 */
export const useRoomNews = (roomId: Id | undefined, load: () => unknown) =>
  useNews(roomId === undefined ? [] : [roomId], load, (message) => sameId(message.roomId, roomId));

const TIME_TO_ASK_AGAIN = 30_000;

/**
 * The same for pages that say where to pay. They ask from time to time, too: no card tells that
 * another phone has been given another account, be it in the same moment.
 */
export function useDepositNews(roomId: Id | undefined, load: () => unknown) {
  const isHeard = useRoomNews(roomId, load);
  const askAgain = useEffectEvent(load);
  useEffect(() => {
    if (!isHeard) return;
    const clock = setInterval(() => void askAgain(), TIME_TO_ASK_AGAIN);
    return () => clearInterval(clock);
  }, [isHeard]);
}

/** The same for a list of deals. One that is new to it may tell of itself in a room of its own. */
export const useDealNews = (roomIds: readonly Id[], load: () => unknown) =>
  useNews(roomIds, load, () => true);

function useNews(
  roomIds: readonly Id[],
  load: () => unknown,
  isMeant: (message: ChatMessage) => boolean,
) {
  const connection = useContext(LiveChatContext);
  const key = [...new Set(roomIds.map(String))].sort().join(' ');
  useLiveChat('lesson', !!key);
  useEffect(() => {
    if (key) return connection.hear('lesson', key.split(' '));
  }, [connection, key]);

  const heardOn = useSyncExternalStore(connection.watch, () => {
    const isAllHeard = key.split(' ').every((id) => connection.heardOn('lesson', id || undefined));
    return isAllHeard ? connection.getStatus().connectionId : undefined;
  });
  const isHeard = useAppState() === 'active' && heardOn !== undefined;
  const isOpen = useRef(false);
  const catchUp = useEffectEvent(() => {
    // What a page loads as it opens is new enough.
    void (isOpen.current ? loadAfterNews(load) : load());
  });
  useEffect(() => {
    if (isHeard) catchUp();
    isOpen.current = true;
  }, [isHeard, heardOn]);
  useHubEvent('onMessageReceived', (message: ChatMessage) => {
    if (isMeant(message) && message.data?.body) void loadAfterNews(load);
  });
  return isHeard;
}
