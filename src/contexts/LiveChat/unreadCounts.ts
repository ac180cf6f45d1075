import type { UnreadChatMessages, UnreadChatRoomEntry } from '@/records/chat';
import type { LoginUser } from '@/records/user';
import { sameId } from '@/utils/ids';

/** Unread messages by kind of room. A question that waits for a tutor's answer counts as one. */
export function countUnread(
  unread: UnreadChatMessages | undefined,
  { id: userId, userRole }: Partial<LoginUser> = {},
) {
  const countMessages = ({ additionalCount = 0, messages = [] }: UnreadChatRoomEntry) =>
    additionalCount + messages.filter((message) => !sameId(message.userId, userId)).length;
  const sum = (entries: UnreadChatRoomEntry[], count: (entry: UnreadChatRoomEntry) => number) =>
    entries.reduce((total, entry) => total + count(entry), 0);
  const countLesson = (entry: UnreadChatRoomEntry) =>
    countMessages(entry) + (userRole === 'tutor' && entry.lessonOffer?.showProgressPopup ? 1 : 0);

  const { lesson = [], academy = [] } = unread ?? {};
  const isEscrow = ({ paymentMethod }: UnreadChatRoomEntry) => paymentMethod === 'escrow';
  const escrowCount = sum(lesson.filter(isEscrow), countLesson);
  const lessonCount = sum(lesson, countLesson) - escrowCount;
  const academyCount = sum(academy, countMessages);
  return {
    lessonCount,
    escrowCount,
    academyCount,
    totalCount: sum(lesson, countLesson) + academyCount,
  };
}
