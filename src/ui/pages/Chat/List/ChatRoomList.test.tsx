/*
 * Checks that a message in one room leaves the rest of the list alone. The mocked List and
 * renderRoom both report to mockDrawn, the list as 'list' and a row by its room's id, so the
 * recorded calls tell what was rendered.
 */
import type { FlashListProps } from '@shopify/flash-list';
import { act, createElement, Fragment, type ReactElement, type ReactNode } from 'react';

import type { Conversation } from '@/contexts/LiveChat';
import { changeConversation } from '@/contexts/LiveChat/conversations';
import type { ChatRoom } from '@/records/chat';
import { draw, page } from '@/testing/page';

import { ChatRoomList } from './ChatRoomList';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names start with "mock".
 */
const mockDrawn = jest.fn();
const mockRow = (key: ChatRoom['id'], row: ReactNode) => createElement(Fragment, { key }, row);
// The test's browser has no size, in which a list would draw its rows.
jest.mock('@/ui/components/lists/List', () => ({
  List({ data, renderItem }: FlashListProps<ChatRoom>) {
    mockDrawn('list');
    return data?.map((item, index) =>
      mockRow(item.id, renderItem?.({ item, index, target: 'Cell' })),
    );
  },
}));

const renderRoom = ({ id }: ChatRoom, { messages }: Conversation): ReactElement => {
  mockDrawn(id);
  return <p>{messages.at(-1)?.message}</p>;
};

test('a new message draws its own row again, and no other', async () => {
  const others = ['5', '6', '7'].map((id) => ({ id, members: [] }));
  await draw(<ChatRoomList pinned={[]} others={others} renderRoom={renderRoom} empty={<p />} />);
  // Forgets the first drawing, so that only what the message causes is counted.
  mockDrawn.mockClear();
  const message = { id: 1, roomId: '6', userId: '301', message: '오늘 뵐까요?' };
  await act(async () =>
    changeConversation({ id: '6' }, (held) => ({ ...held, messages: [message] })),
  );
  expect(page.textContent).toBe('오늘 뵐까요?');
  // No 'list' means the list itself wasn't rendered again; no '5' or '7' means their memoized rows
  // were skipped.
  expect(mockDrawn.mock.calls).toEqual([['6']]);
});
