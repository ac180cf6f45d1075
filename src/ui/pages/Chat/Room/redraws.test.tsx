/*
 * Opens the real room page over a list, with a scripted live connection and a mocked API, and
 * records each time the menu or the progress bar renders. News of messages and reads must leave
 * the record empty, while a change to the offer must redraw both.
 */
import { act, type ComponentType, createElement, Profiler } from 'react';

import { LiveChatContext } from '@/contexts/LiveChat';
import LiveChatFollower from '@/contexts/LiveChat/LiveChatFollower';
import type { ChatMessage } from '@/records/chat';
import { ApiHelper } from '@/services/ApiHelper';
import { LoginUserIDState, LoginUserState } from '@/state/atoms/session';
import { offers } from '@/state/records';
import { store } from '@/state/store';
import { openLiveChat } from '@/testing/liveChat';
import { openStack } from '@/testing/stack';

import { useChatRooms } from '../useChatRooms';
import ChatRoomPage from './ChatRoomPage';

/**
 * Jest lifts the mock calls above the imports and lets their factories use outer variables only if
 * the names start with "mock". The array is first touched during a render, when it has long been
 * set up.
 */
const mockRedrawn: string[] = [];
/**
 * A function declaration, so it already exists when the lifted factories call it. The Profiler
 * reports renders anywhere inside the wrapped component, including those from its own state; the
 * module's other exports pass through untouched.
 */
function mockCounted<Name extends string>(name: Name, module: Record<Name, ComponentType<object>>) {
  const onRender = () => void mockRedrawn.push(name);
  const Counted = (props: object) =>
    createElement(Profiler, { id: name, onRender }, createElement(module[name], props));
  return { ...module, [name]: Counted };
}
jest.mock('./RoomMenu', () => mockCounted('RoomMenu', jest.requireActual('./RoomMenu')));
jest.mock('../Progress/Tutor/TutorProgress', () =>
  mockCounted('TutorProgress', jest.requireActual('../Progress/Tutor/TutorProgress')),
);
// The test's browser has no size, in which a list would draw its rows.
jest.mock('../Messages/ChatMessageListView', () => ({
  // Joining without a separator puts commas between the texts, the form that the expectation below
  // relies on.
  ChatMessageListView: ({ messages }: { messages: ChatMessage[] }) =>
    messages.map(({ message }) => message).join(),
}));

/**
 * A tutor facing a parent makes the body of the room 'request', the lesson view seen from the
 * tutor's side.
 */
const user = { id: '101', userRole: 'tutor', isAuth: true } as const;
const room = {
  id: '5',
  members: [
    { userId: '101', userRole: 'tutor', agreedAt: '2026-01-01', user: { id: '101' } },
    { userId: '301', userRole: 'parent', user: { id: '301', nickname: '서준맘' } },
  ],
  messages: [{ id: 1, roomId: '5', userId: '301', message: '안녕하세요' }],
  lessonOffer: { id: 7, matchingState: 'matching_ing', request: { id: 3 } },
};

const live = openLiveChat();
/**
 * Wrapped in act, so the updates set off by the news are applied before the next line runs.
 */
const say = (...news: Parameters<typeof live.say>) => act(async () => live.say(...news));
/**
 * Waits 600 real milliseconds inside act, so shorter timers and the mocked answers have taken
 * effect.
 */
const settle = () => act(() => new Promise((settled) => setTimeout(settled, 600)));

function ChatList() {
  useChatRooms('lesson');
  return null;
}
const LiveList = () => (
  <LiveChatContext value={live.connection}>
    <ChatList />
    <LiveChatFollower userId={user.id} />
  </LiveChatContext>
);
const LiveRoom = () => (
  <LiveChatContext value={live.connection}>
    <ChatRoomPage />
  </LiveChatContext>
);

test('what is said and read draws neither the bar over the talk nor the menu again', async () => {
  jest.spyOn(ApiHelper, 'ExecuteAsync').mockImplementation(async (_, { path }) => {
    // The chat path answers with both room and rooms, so one reply serves the list as well as the
    // page; other paths get the user.
    const told = path === '/api/chat' ? { room, rooms: [room] } : { user, item: user };
    return { body: { isSuccess: true, ...told } } as never;
  });
  // The session is set before anything mounts, so the first render already has a user.
  store.set(LoginUserIDState, user.id);
  store.set(LoginUserState, user as never);
  const stack = await openStack({
    ChatList: { component: LiveList },
    ChatRoomPage: { component: LiveRoom },
  });
  await settle();
  await stack.open('ChatRoomPage', { roomId: '5' });
  await settle();
  // Proves that the bar is on the page; without it, an empty record further down would mean
  // nothing.
  expect(stack.page.textContent).toContain('과외 상담 진행중');

  // Forgets the renders that came from opening the page.
  mockRedrawn.length = 0;
  const message = { id: 2, roomId: '5', userId: '301', message: '오늘 뵐까요?' };
  await say('onMessageReceived', message);
  await say('onMessageRead', user.id);
  await say('onMessageReceived', { ...message, id: 3, userId: user.id, message: '네!' });
  await say('onMessageRead', '301');
  // Shows that the news did arrive, so the empty record cannot come from messages that were lost.
  expect(stack.page.textContent).toContain('안녕하세요,오늘 뵐까요?,네!');
  expect(mockRedrawn).toEqual([]);

  // A step of the deal does.
  await act(async () => offers.change(7, { matchingState: 'matching_complete' }));
  // Compared as sets, because how often and in which order the two redraw does not matter.
  expect(new Set(mockRedrawn)).toEqual(new Set(['RoomMenu', 'TutorProgress']));
  await stack.close();
});
