import type { ChatRoom } from '@/records/chat';
import { ChatRoomState } from '@/state/atoms/chat';
import { reviewSaved } from '@/state/changes/reviews';
import { classes, rooms } from '@/state/records';
import { store } from '@/state/store';

import { askForRoom } from './answers';
import { openRoom } from './openRoom';

test('what was switched while a room was loading stays', () => {
  const name = { id: 1 };
  const room: ChatRoom = { id: 1, members: [], messages: [], isBookmarked: false, isAlarm: true };
  openRoom(name, room);
  const take = askForRoom(name);
  rooms.change(1, { isBookmarked: true });
  take({ ...room, isAlarm: false, paymentMethod: 'escrow' });
  expect(store.get(ChatRoomState)).toMatchObject({
    isBookmarked: true,
    isAlarm: false,
    paymentMethod: 'escrow',
  });
});

test('a review of a class that was written while its room was loading stays', () => {
  const name = { id: 2 };
  const lessonOffer = { id: 7, classes: [{ id: 5, matching: { canWriteReview: true } }] };
  const room: ChatRoom = { id: 2, members: [], messages: [], lessonOffer };
  openRoom(name, room);
  const take = askForRoom(name);
  reviewSaved({ id: 9, offerId: 7, classId: 5 });
  take(room);
  expect(classes.get(5)?.matching?.review).toMatchObject({ id: 9 });
});
