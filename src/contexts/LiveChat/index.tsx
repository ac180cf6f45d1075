import type { PropsWithChildren } from 'react';

import { useLoginUser } from '@/state/session/useLoginUser';

export { GlobalChatRoom, GlobalRoomList, GlobalUnreadMessages } from './globals';
export { useUnreadChatMessage } from './useUnreadChatMessage';

/** Stands round all screens: it restores the session, or sends a visitor to the login page. */
export function LiveChatProvider({ children }: PropsWithChildren) {
  useLoginUser();
  return children;
}
