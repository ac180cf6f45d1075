import { createContext } from 'react';

import type { ChatMember } from '@/records/chat';

export interface Surroundings {
  /** The other member. */
  target?: ChatMember;
  showToast?: (message: string) => void;
  /** Where the talk ended when its room was last loaded; until then only its end is there. */
  loadedUpTo?: number;
}

/** What every message of a conversation is drawn with. */
export const ConversationContext = createContext<Surroundings>({});

/**
 * The last message that the other member has read. It moves with every message, and draws no card.
 */
export const ReadUpToContext = createContext(0);
