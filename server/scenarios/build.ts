/*
 * Gives the scenarios their building blocks: times relative to now, pictures, members, requests
 * and consultations. Members come first, since post needs an owner and talk needs both a tutor and
 * a request. The records go through the same role functions that signup, requests and offers use,
 * and are then dated back.
 */
import type { LessonRequestBody } from '@/records/request';
import type { Picture, UserRole } from '@/records/user';
import { FILES } from '../http';
import type { Account } from '../records/account';
import type { StoredOffer } from '../records/offer';
import type { StoredRequest } from '../records/request';
import { say } from '../rooms';
import { openOffer } from '../roles/lesson/offers';
import { addRequest } from '../roles/lesson/requests';
import { newMember } from '../roles/user/signup';
import type { Town } from '../town';

export const SEOUL = 'e283758a-37d1-e411-9018-cafe0600b00b';

const HOUR = 60 * 60 * 1000;
export const hoursAgo = (hours: number) => new Date(Date.now() - hours * HOUR).toISOString();
export const daysAgo = (days: number) => hoursAgo(days * 24);

export const picture = (name: string): Picture => ({ fileUrl: `${FILES}${name}.png` });

type Who = Partial<Account> & Pick<Account, 'id' | 'nickname' | 'phoneNumber'>;

/** A member who has been here for a while, with identity proven and the rules agreed. */
export function addMember(town: Town, userRole: UserRole, who: Who): Account {
  // The order of the spreads decides: signup values first, then these defaults, then the caller's
  // fields. A list is replaced whole, so a caller that passes authentications must repeat
  // auth_self.
  return town.members.add({
    ...newMember(town, who.phoneNumber, userRole),
    createdAt: daysAgo(200),
    accessedAt: hoursAgo(3),
    agreedStandardRuleAt: daysAgo(200),
    authentications: [{ type: 'auth_self', state: 'accept' }],
    ...who,
  });
}

export function post(
  town: Town,
  owner: Account,
  { id, daysAgo: days, ...written }: LessonRequestBody & { id: string; daysAgo: number },
): StoredRequest {
  const request = addRequest(town, owner, written);
  // addRequest gives the request an id of its own, so it is taken out and added again under the
  // fixed id that scenarios refer to. Views follow age: 12 days give 84.
  town.requests.remove(request.id);
  const at = daysAgo(days);
  return town.requests.add({ ...request, id, createdAt: at, updatedAt: at, viewCount: days * 7 });
}

interface Talk {
  tutor: Account;
  request: StoredRequest;
  startedBy: Account;
  comment?: string;
  /** In hours ago, like the time of each line. */
  since: number;
  /**
   * Spoken in the order given, so list the oldest first, with falling hours.
   */
  lines: [speaker: Account, text: string, hoursAgo: number][];
}

/** A consultation with its conversation; what was said after one's last line is unread. */
export function talk(town: Town, { tutor, request, startedBy, since, lines, comment }: Talk) {
  const offer: StoredOffer = openOffer(town, {
    sender: startedBy,
    tutorId: tutor.id,
    request,
    subjectIds: request.subjects.map(({ id }) => id),
    comment,
    at: hoursAgo(since),
  });
  const room = town.rooms.get(offer.chatRoomId)!;
  for (const seat of room.seats) seat.agreedAt = hoursAgo(since);
  for (const [speaker, text, hours] of lines) {
    say(town, room, speaker.id, text, { sentAt: hoursAgo(hours) });
    // Confirmed as soon as somebody other than the starter speaks, and it stays so. The accounts
    // are compared as objects, so pass the very same one as speaker and as startedBy.
    offer.isConfirmed ||= speaker !== startedBy;
  }
  return { offer, room };
}
