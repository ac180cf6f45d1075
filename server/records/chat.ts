import type { ChatMessageBody } from '@/records/chat';

export interface StoredMessage {
  id: number;
  roomId: string;
  userId: string;
  message: string;
  data?: ChatMessageBody;
  sentAt: string;
}

export interface RoomSeat {
  userId: string;
  lastReadMessageId: number;
  agreedAt?: string;
  isBookmarked: boolean;
  isAlarm: boolean;
  hasLeft: boolean;
  /** The last message that is gone for the member, who has left the room since. */
  clearedUpTo?: number;
  /** The tutor has been told how safe payment works here. */
  hasSeenEscrowTip?: boolean;
}

export interface StoredRoom {
  id: string;
  /** The service's own account talks without an offer. */
  offerId?: number;
  seats: RoomSeat[];
  messages: StoredMessage[];
  createdAt: string;
}

/** Read from the end, since a long room has few unread messages. */
export function unreadBy(room: StoredRoom, userId: string): StoredMessage[] {
  const seat = room.seats.find((one) => one.userId === userId);
  const read = Math.max(seat?.lastReadMessageId ?? 0, seat?.clearedUpTo ?? 0);
  const unread: StoredMessage[] = [];
  for (let i = room.messages.length - 1; i >= 0 && room.messages[i].id > read; i--) {
    if (room.messages[i].userId !== userId) unread.push(room.messages[i]);
  }
  return unread.reverse();
}
