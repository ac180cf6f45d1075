import { type PropsWithChildren, useContext, useEffect } from 'react';

import { useAppState } from '@/platform/appState';
import { onNetworkReturn } from '@/platform/network';
import { useLoginUser } from '@/state/session/useLoginUser';

import { followHub } from './followHub';
import { GlobalChatRoom } from './globals';
import { LiveChatContext, useHubEvent } from './useLiveChat';

/**
 * Stands round all screens: it restores the session, or sends a visitor to the login page, and ends
 * the live chat with the session.
 */
export function LiveChatProvider({ children }: PropsWithChildren) {
  const { user } = useLoginUser();
  const connection = useContext(LiveChatContext);
  const userId = user?.id;

  useEffect(() => {
    connection.setUser(userId);
    if (userId !== undefined) return followHub(connection, userId);
    GlobalChatRoom.id = undefined;
  }, [connection, userId]);

  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (isActive) connection.wake();
  }, [connection, isActive]);

  useEffect(() => onNetworkReturn(connection.wake), [connection]);

  useHubEvent('onError', (error: unknown) => console.log('onError', error));

  return children;
}
