import type { ChatMember, ChatMessage } from '@/records/chat';
import { memberIdOf } from '@/rules/member';
import type { Id } from '@/utils/ids';

import { type Conversation, lastMessageId } from './conversation';

/** Servers write the same member in small letters here and in capitals there. */
const keyOf = (memberId: Id | undefined) => String(memberId).toLowerCase();

/** The last message that a member has read. */
export const readUpTo = ({ read }: Conversation, memberId: Id | undefined): number =>
  read?.[keyOf(memberId)] ?? 0;

/** Marks only move on: an answer may have left before its member read on. */
export function withReadUpTo(held: Conversation, memberId: Id | undefined, id = 0): Conversation {
  if (id <= readUpTo(held, memberId)) return held;
  return { ...held, read: { ...held.read, [keyOf(memberId)]: id } };
}

export const withMarks = (held: Conversation, members: readonly ChatMember[] = []): Conversation =>
  members.reduce(
    (next, { lastReadMessageId, lastReadMessage, ...member }) =>
      withReadUpTo(next, memberIdOf(member), lastReadMessageId ?? lastReadMessage?.id),
    held,
  );

export const withAnnounced = (held: Conversation, announced: readonly number[]): Conversation =>
  announced.length || held.announced?.length ? { ...held, announced } : held;

/** The other member has read the talk to its end. */
export const withAllRead = (held: Conversation, memberId: Id | undefined): Conversation =>
  withReadUpTo(held, memberId, lastMessageId(held));

/** The member of this device has. */
export const withNoneUnread = (held: Conversation, memberId: Id | undefined): Conversation =>
  withAnnounced(withAllRead(held, memberId), []);

/** What others have said since the member last read. Ids rise: only the end is looked through. */
export function unreadIn(held: Conversation, memberId: Id | undefined): ChatMessage[] {
  const last = readUpTo(held, memberId);
  if ((held.messages.at(-1)?.id ?? 0) <= last) return [];
  return held.messages
    .slice(held.messages.findLastIndex(({ id }) => id <= last) + 1)
    .filter(({ userId }) => keyOf(userId) !== keyOf(memberId));
}
