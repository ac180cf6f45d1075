import type { ChatRoom } from '@/records/chat';

import { askForProgress, askForProgressInRooms, chatChangesOf, countMessage } from './chatCounts';

test('pushes for one room add up, whether its id is a text or a number', () => {
  const held = { lesson: [{ id: 5, paymentMethod: 'escrow' as const }], academy: [] };
  expect(countMessage(countMessage(held, 'lesson', '5'), 'lesson', 5)).toEqual({
    lesson: [{ id: 5, paymentMethod: 'escrow', additionalCount: 2 }],
    academy: [],
  });
  expect(held.lesson[0]).not.toHaveProperty('additionalCount');
});

test.each([
  [undefined, 'academy', { lesson: [], academy: [{ id: '5', additionalCount: 1 }] }],
  [undefined, 'other', { lesson: [], academy: [] }],
  [{ lesson: [{ id: 1 }], academy: [] }, 'other', { lesson: [{ id: 1 }], academy: [] }],
  [
    { lesson: [{ id: 1 }], academy: [] },
    'lesson',
    { lesson: [{ id: 1 }, { id: '5', additionalCount: 1 }], academy: [] },
  ],
])('with %j held a push of module %s gives %j', (held, moduleType, expected) => {
  expect(countMessage(held, moduleType, '5')).toEqual(expected);
});

test('a progress question marks the entry and the room, and nothing else', () => {
  const held = { lesson: [{ id: 5, additionalCount: 2 }], academy: [] };
  expect(askForProgress(held, '5')?.lesson).toEqual([
    { id: 5, additionalCount: 2, lessonOffer: { showProgressPopup: true } },
  ]);
  const rooms = [{ id: 5, lessonOffer: { id: 9 } }, { id: 6 }] as ChatRoom[];
  expect(askForProgressInRooms(rooms, '5')).toEqual([
    { id: 5, lessonOffer: { id: 9, showProgressPopup: true } },
    { id: 6 },
  ]);
});

const chat = { landing: 'chat_room', moduleType: 'lesson', roomId: '5' };

test.each([
  [{ ...chat, messageCount: '1' }, true, false],
  [chat, false, false],
  [{ ...chat, open: 'progress' }, false, true],
  [{ ...chat, open: 'progress', messageCount: '1' }, true, true],
  [{ ...chat, open: 'progress', moduleType: 'academy' }, false, false],
  [{ ...chat, roomId: undefined, messageCount: '1' }, false, false],
  [{ ...chat, landing: 'lesson_request', messageCount: '1' }, false, false],
])('%j', (payload, isMessage, asksForProgress) => {
  expect(chatChangesOf(payload)).toEqual({ isMessage, asksForProgress });
});
