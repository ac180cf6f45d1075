/*
 * Turns an application record into the chat room that the app shows, and takes in what the tutor
 * reads and says there. Both sides share one message list, where a message with a `user_id` is the
 * tutor's. Saying something stores the message, tells the listeners and then moves the read mark,
 * in that order.
 */
import type { AcademyChatRoom } from '@/records/academy';
import { Refusal } from '../../call';
import type { JobApply } from '../../records/academy';
import type { Town } from '../../town';

/** With the letter of an application a talk begins; it leads back to the job. */
export const openingOf = (jobOfferId: number, letter: string) =>
  `<header>지원서</header>${letter}<button link='job_offer_id=${jobOfferId}'>채용공고 보기</button>`;

/**
 * The tutor's own messages carry a `user_id` and are not counted as unread.
 */
export const unreadIn = ({ messages, lastReadId }: JobApply) =>
  messages.filter((message) => message.id > lastReadId && !message.user_id);

/**
 * Shifts a stored time by nine hours: 2030-01-05T00:00Z is written as 2030-01-05T09:00Z.
 */
const KOREA = 9 * 3_600_000;
/** This server writes Korean times and marks them as UTC. */
const asWritten = (messages: JobApply['messages']) =>
  messages.map(({ send_at, ...message }) => ({
    ...message,
    send_at: send_at && new Date(Date.parse(send_at) + KOREA).toISOString(),
  }));

export function roomOf(town: Town, apply: JobApply): AcademyChatRoom {
  // Relies on the job and its academy still being stored; without either of them this throws.
  const academy = town.jobAcademies.get(town.jobOffers.get(apply.jobOfferId)!.academyId)!;
  const tutor = town.members.get(apply.tutorId)!;
  // The academy is shown as having read up to the last message; 0 stands for an empty room.
  const last = apply.messages.at(-1)?.id ?? 0;
  return {
    id: apply.id,
    members: [
      {
        user_id: tutor.id,
        name: tutor.nickname,
        profile_url: tutor.primaryProfileImage?.fileUrl,
        last_read_message_id: apply.lastReadId,
      },
      {
        academy_id: academy.academy_id,
        name: academy.name,
        profile_url: academy.logo_url,
        last_read_message_id: last,
        description: `${academy.state_name} ${academy.city_name}`,
      },
    ],
    messages: asWritten(apply.messages),
    unread_messages: asWritten(unreadIn(apply)),
    isAlarmed: apply.isAlarmed,
    isBookmarked: apply.isBookmarked,
  };
}

function applyOf(town: Town, roomId: string, userId: string): JobApply {
  const apply = town.jobApplies.get(roomId);
  // A room of another tutor gets the same answer as an unknown one.
  if (!apply || apply.tutorId !== userId) throw new Refusal('채팅방을 찾을 수 없어요.');
  return apply;
}

export function readAcademyRoom(town: Town, roomId: string, userId: string) {
  const apply = applyOf(town, roomId, userId);
  // An empty room sets the mark to 0.
  apply.lastReadId = apply.messages.at(-1)?.id ?? 0;
  town.tell({ kind: 'read', roomId, userId });
}

export function sayInAcademyRoom(
  town: Town,
  roomId: string,
  userId: string,
  message: string,
  from?: string,
) {
  const apply = applyOf(town, roomId, userId);
  // One id and one time serve both the stored message and the event.
  const [id, sentAt] = [town.nextId(), new Date().toISOString()];
  apply.messages.push({ id, message, user_id: userId, send_at: sentAt });
  // The event carries the plain UTC time, while `roomOf` writes the shifted one.
  town.tell({ kind: 'message', roomId, message: { id, roomId, userId, message, sentAt }, from });
  // Must follow the push, since it marks the last message as read; otherwise the mark would stop
  // before the tutor's own words.
  readAcademyRoom(town, roomId, userId);
}
