import type { ChatRoom } from '@/records/chat';
import { ChatRoomState } from '@/state/atoms';
import { rooms } from '@/state/records';
import { store } from '@/state/store';

import { openRoom, takeRoom } from './openRoom';

test('what was switched while a room was loading stays', () => {
  const name = { id: 1 };
  const room: ChatRoom = { id: 1, members: [], messages: [], isBookmarked: false, isAlarm: true };
  openRoom(name, room);
  const askedAt = performance.now();
  rooms.change(1, { isBookmarked: true });
  takeRoom(name, { ...room, isAlarm: false, paymentMethod: 'escrow' }, askedAt);
  expect(store.get(ChatRoomState)).toMatchObject({
    isBookmarked: true,
    isAlarm: false,
    paymentMethod: 'escrow',
  });
});
