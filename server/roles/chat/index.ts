/*
 * Answers a member's chat requests: listing rooms, opening or leaving one, setting marks on the
 * member's seat, and counting what is unread. Reads across rooms start from roomsOf, which drops
 * rooms the member has left or shares with somebody they blocked. Requests about a single room go
 * through ownSeat, which refuses without a seat there. Leaving, bookmark, alarm and agreement are
 * written to that seat, so the other side keeps its own values.
 */
import type { UnreadChatRoomEntry } from '@/records/chat';
import { Refusal, type Call, type Operations } from '../../call';
import { unreadBy, type StoredRoom } from '../../records/chat';
import { unreadAcademyRooms } from '../academy';
import type { Town } from '../../town';
import { roomSeenBy, seatOf } from '../../views/room';

/** The rooms in which the member still sits, with nobody whom the member has blocked. */
const roomsOf = (town: Town, userId: string | undefined) =>
  town.rooms.filter(
    (room) =>
      seatOf(room, userId)?.hasLeft === false &&
      !room.seats.some((seat) => town.hasMark(town.blocks, userId, seat.userId)),
  );

/**
 * An unknown room and a room without the member's seat give the same refusal. Unlike roomsOf, this
 * looks at neither hasLeft nor blocks.
 */
function ownSeat({ town, query }: Call) {
  const room = town.rooms.get(query.text('roomId'));
  const seat = room && seatOf(room, query.text('userId'));
  if (!seat) throw new Refusal('채팅방을 찾을 수 없어요.');
  return { room, seat };
}

function list({ town, query }: Call) {
  const userId = query.text('userId') ?? '';
  const requestId = query.text('requestId');
  const subjectIds = query.list('subjectIds');
  // A condition whose query value is absent lets the room through. If the room's offer is gone, a
  // request or subject filter drops the room, while the bookmark filter alone does not.
  const rooms = roomsOf(town, userId).filter((room) => {
    const offer = town.offers.get(room.offerId);
    return (
      (!requestId || offer?.requestId === requestId) &&
      (!query.flag('isBookmark') || seatOf(room, userId)?.isBookmarked === true) &&
      (!subjectIds.length || offer?.subjects.some(({ id }) => subjectIds.includes(id)))
    );
  });
  // Times are compared as text. A room without messages is placed by its creation, so a new empty
  // room can stand above an old talk.
  const latest = (room: StoredRoom) => room.messages.at(-1)?.sentAt ?? room.createdAt;
  return {
    rooms: rooms
      .sort((a, b) => latest(b).localeCompare(latest(a)))
      .map((room) => {
        // A list row counts what is unread and shows the last message, also one of the member's own.
        const told = new Set([...unreadBy(room, userId), ...room.messages.slice(-1)]);
        // The Set drops the last message when it is the same object as an unread one: unread m4
        // and m5 plus last m5 give m4, m5.
        return roomSeenBy(town, room, userId, [...told]);
      }),
  };
}

function detail(call: Call) {
  const { town, query } = call;
  const userId = query.text('userId') ?? '';
  const { room } = ownSeat(call);
  const offer = town.offers.get(room.offerId);
  // Opening the room confirms the offer, but not when its own sender is the one looking.
  if (offer && offer.sentBy !== userId) offer.isConfirmed = true;
  // Only the live hub hears what was read: somebody may just be looking back.
  return { room: roomSeenBy(town, room, userId) };
}

export const chat: Operations = {
  'GET /api/chat': (call) => (call.query.text('roomId') ? detail(call) : list(call)),
  'DELETE /api/chat': (call) => {
    const { room, seat } = ownSeat(call);
    seat.hasLeft = true;
    // Remembers where the talk stood on leaving; a room without messages gives undefined.
    seat.clearedUpTo = room.messages.at(-1)?.id;
  },
  'POST /api/chat/bookmark': (call) => {
    ownSeat(call).seat.isBookmarked = call.query.flag('state');
  },
  'POST /api/chat/alarm': (call) => {
    ownSeat(call).seat.isAlarm = call.query.flag('state');
  },
  'POST /api/chat/agree': (call) => {
    ownSeat(call).seat.agreedAt = new Date().toISOString();
  },
  'GET /api/chat/room/messageCount': ({ town, query }) => {
    const userId = query.text('userId') ?? '';
    const isTutor = town.members.get(userId)?.userRole === 'tutor';
    // An empty array makes flatMap leave the room out. A tutor's room with no unread messages
    // still appears while its offer has showProgressPopup set; other members get that flag as
    // false.
    const lesson = roomsOf(town, userId).flatMap((room): UnreadChatRoomEntry[] => {
      const { paymentMethod, showProgressPopup = false } = town.offers.get(room.offerId) ?? {};
      const messages = unreadBy(room, userId);
      const owesAnswer = isTutor && showProgressPopup;
      return messages.length || owesAnswer
        ? [{ id: room.id, messages, paymentMethod, lessonOffer: { showProgressPopup: owesAnswer } }]
        : [];
    });
    return { lesson, academy: isTutor ? unreadAcademyRooms(town, userId) : [] };
  },
};
