/*
 * Checks which text closedRoomText gives for a deleted chat, a blocked tutor, a blocked other
 * member and an open room.
 */
import type { ChatRoom, ChatUser } from '@/records/chat';

import { closedRoomText } from './useOpenChatRoom';

/**
 * The viewer's own record is marked blocked, so the open case fails if the lookup picks the
 * viewer, whose id is text here but the number 201 in the call.
 */
const room = (user?: Partial<ChatUser>, isChatDeleted = false): ChatRoom => ({
  id: 1,
  lessonOffer: { id: 7, isChatDeleted },
  members: [
    { userId: '201', user: { id: '201', isBlock: true } },
    { userId: '101', user: { id: '101', ...user } },
  ],
  messages: [],
});

test.each<[ChatRoom, string | undefined]>([
  [room(), undefined],
  [room({}, true), '채팅방을 나가신 경우 대화내역을 확인할 수 없어요.'],
  [room({ isBlock: true, userRole: 'tutor' }), '차단한 선생님과의 채팅내역은 볼 수 없어요.'],
  [room({ isBlock: true, userRole: 'parent' }), '차단한 회원과의 채팅내역은 볼 수 없어요.'],
])('what keeps the member out of %j', (closed, text) => {
  expect(closedRoomText(closed, 201)).toBe(text);
});
