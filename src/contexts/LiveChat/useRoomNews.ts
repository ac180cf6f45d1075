import { useCallback, useContext, useEffect, useRef, useSyncExternalStore } from 'react';

import { useAppState } from '@/platform/appState';
import type { ChatMessage } from '@/records/chat';
import { type Id, sameId } from '@/utils/ids';

import { LiveChatContext, useCatchUp, useHubEvent, useLiveChat } from './useLiveChat';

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

  const latest = useRef(load);
  useEffect(() => {
    latest.current = load;
  });
  const loadLatest = useCallback(() => void latest.current(), []);
  useCatchUp(heardOn, false, loadLatest, useAppState() === 'active');
  useHubEvent('onMessageReceived', (message: ChatMessage) => {
    if (sameId(message.roomId, roomId) && message.data?.body.type) loadLatest();
  });
}
