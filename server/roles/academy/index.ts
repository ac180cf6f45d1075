/*
 * Puts the academy operations together and adds those of the chat rooms. A room is the application
 * record itself, so reading, leaving and the two switches change fields of that record. The room
 * operations look the record up through `applyOf`, which refuses a room that belongs to another
 * tutor.
 */
import { Refusal, type Call, type Operations } from '../../call';
import type { JobApply } from '../../records/academy';
import type { Town } from '../../town';
import { applicationOperations } from './applications';
import { couponbookOperations } from './couponbook';
import { jobOperations } from './jobs';
import { roomOf, unreadIn } from './rooms';

/** The academy rooms with something to read, as the chat server counts them. */
export const unreadAcademyRooms = (town: Town, tutorId: string) =>
  town.jobApplies
    .filter((apply) => apply.tutorId === tutorId && !apply.hasLeft)
    .map((apply) => ({ id: apply.id, messages: unreadIn(apply) }))
    .filter(({ messages }) => messages.length > 0);

function applyOf({ town, query, params }: Call): JobApply {
  // The room id may come in the path or under either of two query names; the path wins.
  const id = params.roomId ?? query.text('room_id') ?? query.text('roomId');
  const apply = town.jobApplies.get(id);
  const userId = query.text('user_id') ?? query.text('userId');
  if (!apply || apply.tutorId !== userId) throw new Refusal('채팅방을 찾을 수 없어요.');
  return apply;
}

/** Changes the room and answers it. */
const change = (by: (apply: JobApply, call: Call) => void) => (call: Call) => {
  // The lookup throws before the change runs, so a refused call alters nothing.
  const apply = applyOf(call);
  by(apply, call);
  return { room: roomOf(call.town, apply) };
};

export const academy: Operations = {
  ...jobOperations,
  ...applicationOperations,
  ...couponbookOperations,
  'GET /chat/room/:roomId': (call) => {
    const apply = applyOf(call);
    // Built before the read mark moves; the other way round, the answer would show no unread
    // messages.
    const room = roomOf(call.town, apply);
    apply.lastReadId = apply.messages.at(-1)?.id ?? 0;
    return { room };
  },
  'DELETE /chat/room': change((apply) => {
    // The record stays and is merely marked, so that a later application can take the room up
    // again, with its old messages gone.
    apply.hasLeft = true;
    apply.messages = [];
  }),
  'POST /chat/bookmark': change((apply, { query }) => {
    apply.isBookmarked = query.flag('state');
  }),
  'POST /chat/alarm': change((apply, { query }) => {
    apply.isAlarmed = query.flag('state');
  }),
};
