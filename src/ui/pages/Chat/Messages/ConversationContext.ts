import { createContext } from 'react';

import type { ChatMember } from '@/records/chat';

interface Surroundings {
  /** The other member. */
  target?: ChatMember;
  showToast?: (message: string) => void;
}

/** What every message of a conversation is drawn with. */
export const ConversationContext = createContext<Surroundings>({});
