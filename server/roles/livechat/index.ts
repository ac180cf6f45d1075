/*
 * Handles the calls that arrive on the live hub, looked up by name with their arguments as an
 * untyped list. ConnectUser has to come first, since reading and sending compare the given userId
 * with the one kept on the client. A room found in town.rooms is handled by the shared room
 * functions; an id not found there goes to the academy rooms instead.
 */
import type { ChatMessageBody } from '@/records/chat';
import { Refusal } from '../../call';
import type { HubClient } from '../../hub';
import { markRead, say } from '../../rooms';
import type { Town } from '../../town';
import { readAcademyRoom, sayInAcademyRoom } from '../academy/rooms';

type HubOperation = (town: Town, client: HubClient, args: unknown[]) => void;

/** Nobody reads or writes for another member. */
function seat(town: Town, client: HubClient, roomId: string, userId: unknown) {
  // An unknown room is no refusal here: undefined comes back, and the caller takes that to mean an
  // academy room.
  const room = town.rooms.get(roomId);
  // Ids from the client may be numbers, so they are compared as strings. Before ConnectUser
  // client.userId is unset and matches nothing.
  if (client.userId !== String(userId)) throw new Refusal('다른 회원의 채팅이에요.');
  if (room && !room.seats.some((one) => one.userId === client.userId)) {
    throw new Refusal('채팅방을 찾을 수 없어요.');
  }
  return room;
}

const listen = (client: HubClient, ids: unknown) => {
  // Anything but an array counts as an empty list, so a malformed call changes nothing.
  for (const id of Array.isArray(ids) ? ids : []) client.rooms.add(String(id));
};

/** What the app calls on the live hub, by name. */
export const hubOperations: Record<string, HubOperation> = {
  ConnectUser(_town, client, [userId]) {
    client.userId = String(userId);
  },
  ConnectRooms: (_town, client, [ids]) => listen(client, ids),
  DisconnectRooms(_town, client, [ids]) {
    for (const id of Array.isArray(ids) ? ids : []) client.rooms.delete(String(id));
  },
  DisconnectRoom: (_town, client, [id]) => void client.rooms.delete(String(id)),
  JoinRoom(_town, client, [id]) {
    client.joined = String(id);
    client.send('onRoomJoined');
  },
  LeaveRoom(_town, client, [id]) {
    // A late leave for an earlier room must not clear the room joined since.
    if (client.joined === String(id)) client.joined = undefined;
  },
  ReadMessages(town, client, [roomId, userId]) {
    const room = seat(town, client, String(roomId), userId);
    if (room) markRead(town, room, String(userId));
    else readAcademyRoom(town, String(roomId), String(userId));
  },
  SendMessage(town, client, [roomId, userId, sent]) {
    const room = seat(town, client, String(roomId), userId);
    const { message, data: card } = (sent ?? {}) as { message?: string; data?: ChatMessageBody };
    // Whoever gets a card trusts it: all others are the servers' own.
    const safetyNumber = card?.body?.safetyNumber;
    // The card is built anew from its safetyNumber alone, so other fields the sender put into it
    // are dropped.
    const data = safetyNumber ? { ver: 1, body: { safetyNumber } } : undefined;
    if (!message) throw new Refusal('빈 메시지예요.');
    if (!room) return sayInAcademyRoom(town, String(roomId), String(userId), message, client.id);
    const other = room.seats.find((one) => one.userId !== client.userId);
    // Whom the other has blocked must not learn of it.
    if (town.hasMark(town.blocks, client.userId, other?.userId)) {
      throw new Refusal('대화할 수 없는 회원이에요.');
    }
    say(town, room, String(userId), message, { data, from: client.id });
  },
};
