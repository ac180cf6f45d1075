/*
 * Ties the live chat to one member for as long as it is mounted: it names the member to the
 * connection, follows the hub, and wakes the connection when the app becomes active or the network
 * returns.
 */
import { useContext, useEffect } from 'react';

import { useAppState } from '@/platform/appState';
import { onNetworkReturn } from '@/platform/network';
import type { Id } from '@/utils/ids';

import { followHub } from './followHub';
import { GlobalChatRoom } from './globals';
import { LiveChatContext, useHubEvent } from './useLiveChat';

/** Draws nothing. Follows the live chat for a member, and ends it with the session. */
export default function LiveChatFollower({ userId }: { userId: Id }) {
  const connection = useContext(LiveChatContext);

  useEffect(() => {
    connection.setUser(userId);
    const stop = followHub(connection, userId);
    // Also runs when the member changes, so the old connection ends before the next member is set.
    return () => {
      stop();
      connection.setUser(undefined);
      GlobalChatRoom.id = undefined;
    };
  }, [connection, userId]);

  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (isActive) connection.wake();
  }, [connection, isActive]);

  useEffect(() => onNetworkReturn(connection.wake), [connection]);

  useHubEvent('onError', (error: unknown) => console.log('onError', error));

  return null;
}
