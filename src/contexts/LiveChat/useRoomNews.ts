import { useContext, useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { useAppState } from '@/platform/appState';
import type { ChatMessage } from '@/records/chat';
import { type Id, sameId } from '@/utils/ids';

import { LiveChatContext, useHubEvent, useLiveChat } from './useLiveChat';

/**
 * For pages outside the chat that show where a deal stands: loads anew whenever the servers write a
 * card about it into its room, and once after each time that nobody could hear of one.
 */
export function useRoomNews(roomId: Id | undefined, load: () => unknown) {
  const connection = useContext(LiveChatContext);
  useLiveChat('lesson', roomId !== undefined);
  useEffect(() => {
    if (roomId !== undefined) return connection.hear('lesson', [roomId]);
  }, [connection, roomId]);

  const heardOn = useSyncExternalStore(connection.watch, () =>
    connection.heardOn('lesson', roomId),
  );
  const isHeard = useAppState() === 'active' && heardOn !== undefined;
  const catchUp = useEffectEvent(() => void load());
  useEffect(() => {
    if (isHeard) catchUp();
  }, [isHeard, heardOn]);
  useHubEvent('onMessageReceived', (message: ChatMessage) => {
    if (sameId(message.roomId, roomId) && message.data?.body) void load();
  });
}
