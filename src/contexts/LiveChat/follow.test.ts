import type { ChatRoom } from '@/records/chat';
import { ChatRoomListState } from '@/state/atoms/chat';
import { LoginUserIDState, LoginUserState } from '@/state/atoms/session';
import { members } from '@/state/records';
import { ResetSessionAtoms } from '@/state/sharedAtom';
import { store } from '@/state/store';
import { openLiveChat } from '@/testing/liveChat';

import { askForCount, takeList } from './answers';
import { getConversation } from './conversations';
import { followHub } from './followHub';
import { followPush } from './followPush';
import { GlobalConnection } from './globals';
import { leaveRoom, openRoom, readRoom } from './openRoom';
import { readUpTo } from './reading';
import { dropRoom } from './roomChanges';
import { ChatRoomListSelector } from './selectors';
import { countUnreadIn, UnreadCountsSelector } from './unread';

const ME = '7';
const room = (id: number, more: Partial<ChatRoom> = {}): ChatRoom => ({
  id,
  members: [{ userId: ME, lastReadMessageId: 10 }, { userId: '2' }],
  messages: [{ id: 10, userId: '2', message: '첫 말' }],
  ...more,
});
const said = (id: number, roomId: number, userId: string | undefined = '2') => ({
  id,
  roomId,
  userId,
  message: `말 ${id}`,
});

let chat: ReturnType<typeof openLiveChat>;
let stop = () => {};
beforeEach(async () => {
  jest.useFakeTimers();
  store.set(ResetSessionAtoms);
  store.set(LoginUserIDState, ME);
  store.set(LoginUserState, { id: ME, userRole: 'tutor' } as never);
  chat = openLiveChat();
  chat.connection.setUser(ME);
  chat.connection.hold('lesson');
  await jest.advanceTimersByTimeAsync(0);
  stop = followHub(chat.connection, ME);
  takeList('lesson', [room(1), room(2)], 0);
});
afterEach(() => stop());

const order = () => store.get(ChatRoomListState).map(({ id }) => id);
const lastWord = (id: number) => getConversation({ id }).messages.at(-1)?.message;
const rowBadge = (id: number) => {
  const listed = store.get(ChatRoomListState).find((one) => one.id === id)!;
  return countUnreadIn(listed, getConversation(listed), store.get(LoginUserState));
};
const counts = () => store.get(UnreadCountsSelector);

test('a message is the last word of its room, counts in the row and on the tab, and moves the room up', () => {
  chat.say('onMessageReceived', said(11, 2));
  expect([order(), lastWord(2), rowBadge(2), counts().totalCount]).toEqual([[2, 1], '말 11', 1, 1]);

  // In a hurry they come together. Neither a known one nor one of nobody changes anything.
  chat.say('onMessageReceived', said(12, 1));
  chat.say('onMessageReceived', said(11, 2));
  chat.say('onMessageReceived', { ...said(13, 2), userId: undefined });
  chat.say('onMessageReceived', said(14, 1, ME));
  expect(rowBadge(1)).toBe(0);
  jest.advanceTimersByTime(1000);
  expect([order(), lastWord(1), rowBadge(1), rowBadge(2)]).toEqual([[1, 2], '말 14', 1, 1]);
  expect(counts().totalCount).toBe(2);
});

test('a room with somebody blocked is neither listed nor counted until unblocked', () => {
  const talkers = [{ userId: ME }, { userId: '2', user: { id: '2' } }];
  takeList('lesson', [room(1), room(2, { members: talkers })], 0);
  chat.say('onMessageReceived', said(11, 2));
  const seen = () => [
    store.get(ChatRoomListSelector).chatRooms.map(({ id }) => id),
    counts().totalCount,
  ];
  const before = seen();
  members.put({ id: '2', isBlock: true });
  expect(seen()).toEqual([[1], 0]);
  members.put({ id: '2', isBlock: false });
  expect(seen()).toEqual(before);
});

test('what comes into the room in front is read, and the other’s mark moves alone', () => {
  const name = { id: 1 };
  openRoom(name);
  const cover = readRoom(name, ME);
  chat.say('onMessageReceived', said(11, 1));
  expect(chat.calls).toContain('ReadMessages 1 7');
  expect(counts().totalCount).toBe(0);

  chat.say('onMessageReceived', said(12, 1, ME));
  expect(readUpTo(getConversation({ id: 1 }), '2')).toBe(0);
  chat.say('onMessageRead', '2');
  expect(readUpTo(getConversation({ id: 1 }), '2')).toBe(12);
  const calls = chat.calls.length;
  cover();
  chat.say('onMessageReceived', said(13, 1));
  expect(counts().totalCount).toBe(1);
  expect(chat.calls).toHaveLength(calls);
  leaveRoom(name);
  expect(counts().totalCount).toBe(1);
});

test('a room of an academy is another one than the lesson’s with its id', () => {
  takeList('academy', [room(1, { moduleType: 'academy' })], 0);
  chat.say('onMessageReceived', said(11, 1));
  expect(counts()).toMatchObject({ lessonCount: 1, academyCount: 0 });
  chat.say('onRoomRemoved', 1);
  expect(store.get(ChatRoomListState).map(({ moduleType }) => moduleType)).toEqual([
    'academy',
    undefined,
  ]);
});

const push = { landing: 'chat_room', moduleType: 'lesson', roomId: '1', messageCount: '1' };

test('a push counts where the hub does not bring its message, until that is loaded', () => {
  followPush(push);
  followPush({ ...push, roomId: 9 });
  followPush({ ...push, landing: 'lesson_request' });
  followPush({ ...push, messageCount: undefined });
  expect([rowBadge(1), counts().totalCount]).toEqual([1, 2]);

  jest.spyOn(GlobalConnection, 'heardOn').mockReturnValueOnce('hub');
  followPush(push);
  expect(counts().totalCount).toBe(2);
  takeList('lesson', [room(1, { messages: [said(11, 1)] }), room(2)], 0);
  expect([rowBadge(1), counts().totalCount]).toEqual([1, 1]);
});

test('a question about the progress counts for its room, in a list or not', () => {
  const lessonOffer = { id: 70, paymentMethod: 'escrow' as const };
  takeList('lesson', [room(1, { lessonOffer })], 0);
  followPush({ ...push, messageCount: undefined, open: 'progress' });
  followPush({ ...push, messageCount: undefined, open: 'progress', roomId: 9 });
  expect(rowBadge(1)).toBe(1);
  expect(counts()).toMatchObject({ escrowCount: 1, lessonCount: 1 });
  dropRoom({ id: 9 });
  expect(counts().totalCount).toBe(1);
});

test('a count tells what was read elsewhere, and of rooms that no list has brought', () => {
  chat.say('onMessageReceived', said(11, 1));
  chat.say('onMessageReceived', said(12, 2));
  jest.advanceTimersByTime(2000);
  const take = askForCount();
  // What comes while the answer is on its way is news to it.
  chat.say('onMessageReceived', said(13, 1));
  take({
    lesson: [
      { id: 2, messages: [said(12, 2), said(14, 2)] },
      { id: 9, messages: [said(15, 9), said(16, 9, ME)], paymentMethod: 'escrow' },
    ],
  });
  expect([rowBadge(1), rowBadge(2)]).toEqual([1, 2]);
  expect(counts()).toMatchObject({ lessonCount: 3, escrowCount: 1 });
  // The hub brings what the count has told of already.
  jest.advanceTimersByTime(1000);
  chat.say('onMessageReceived', said(14, 2));
  expect(rowBadge(2)).toBe(2);
});
