import type { ChatModuleType } from '@/records/chat';
import type { Id } from '@/utils/ids';

import { members } from '../records';
import { reloadChats } from './chats';

/** To be called once the server has blocked somebody for the viewer, or no longer. */
export function blockChanged(id: Id, isBlock: boolean, module: ChatModuleType = 'lesson') {
  // Also whom no list of members has told of: an academy with its jobs.
  members.put({ id: String(id), isBlock });
  // Rooms that the block has kept from the list come back.
  reloadChats(module);
}
