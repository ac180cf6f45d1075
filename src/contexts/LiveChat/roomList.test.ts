import type { AcademyApplyItem, ChatRoom } from '@/records/chat';
import { Parser } from '@/utils/Parser';

import { roomIdOf, sortedRooms, unreadAfterLoad, withMessages, withRead } from './roomList';

const room = (id: number, more: Partial<ChatRoom> = {}): ChatRoom => ({
  id,
  members: [{ userId: '7', lastReadMessageId: 1 }, { userId: '2' }],
  messages: [],
  ...more,
});
const academy: AcademyApplyItem = {
  apply_id: 1,
  chat_room: {
    id: 5,
    members: [{ user_id: '7' }, { user_id: '' }],
    messages: [{ id: 3, message: '' }],
  },
};
const said = (id: number, roomId: number, userId = '2') => ({ id, roomId, userId, message: '말' });

test('rooms are sorted by their last message, new ones by their beginning', () => {
  const older = { id: 1, message: '', sentAt: '2026-01-01T10:00:00Z' };
  const entries = [
    room(1, { messages: [older] }),
    room(2, { createdAt: '2026-01-01T10:59:00Z' }),
    { ...academy, chat_room: undefined },
  ];
  expect(sortedRooms(entries).map(roomIdOf)).toEqual([2, 1]);
});

test('messages move their rooms to the top; a known one adds nothing', () => {
  const entries = [room(1), room(2), academy];
  const after = withMessages(entries, [said(8, 2), said(8, 2), said(9, 5, '7'), said(9, 99)], 7);
  expect(after.map(roomIdOf)).toEqual([5, 2, 1]);
  expect((after[1] as ChatRoom).messages).toHaveLength(1);
  expect((after[0] as AcademyApplyItem).chat_room?.messages?.[1]).toMatchObject({ user_id: '7' });
  expect(withMessages(entries, [{ id: 1, roomId: 1, message: '' }], 7)).toBe(entries);
});

test('a message to an academy keeps its time', () => {
  const sentAt = '2026-01-01T15:30:00.000Z';
  const [entry] = withMessages([academy], [{ ...said(9, 5, '7'), sentAt }], 7);
  const room = Parser.convertAcademyChatRoom((entry as AcademyApplyItem).chat_room!);
  expect(new Date(room.messages!.at(-1)!.sentAt!).toISOString()).toBe(sentAt);
});

test('an academy itself, which has no user id, is never taken for the reader', () => {
  const read = withRead(academy, '7') as AcademyApplyItem;
  expect(read.chat_room?.members).toEqual([
    { user_id: '7', last_read_message_id: 3 },
    { user_id: '' },
  ]);
});

test('a loaded list counts its rooms anew and leaves the others', () => {
  const held = {
    lesson: [
      { id: 1, additionalCount: 3 },
      { id: 9, additionalCount: 1 },
    ],
    academy: [{ id: 5, additionalCount: 2 }],
  };
  const loaded = room(1, {
    messages: [said(1, 1), said(2, 1), said(3, 1, '7')],
    lessonOffer: { id: 4, paymentMethod: 'escrow', showProgressPopup: true },
  });
  const as = (isTutor: boolean) =>
    unreadAfterLoad(held, [loaded], { userId: 7, module: 'lesson', isTutor });
  expect(as(true)).toEqual({
    academy: held.academy,
    lesson: [
      held.lesson[1],
      {
        id: 1,
        additionalCount: 0,
        messages: [said(2, 1)],
        paymentMethod: 'escrow',
        lessonOffer: { showProgressPopup: true },
      },
    ],
  });
  expect(as(false).lesson[1]?.lessonOffer).toEqual({ showProgressPopup: false });
});
