import { isSwipeUp, isTap, noticeOf } from './notice';

const chat = { landing: 'chat_room', moduleType: 'lesson', roomId: '5', title: 'T', body: 'B' };
const of = (payload: object, openRoom?: number) => noticeOf({ identifier: 'n', payload }, openRoom);

test('a chat push shows its texts and leads to its room', () => {
  expect(of(chat)).toEqual({
    title: 'T',
    description: 'B',
    link: expect.stringContaining('MainPage/ChatTab?_notification=n&landing=chat_room'),
  });
});

test.each([
  ['the open room', chat, 5],
  ['a push without a room', { ...chat, roomId: undefined }, undefined],
  ['a push without a text', { ...chat, body: undefined }, undefined],
])('%s shows nothing', (_, payload, openRoom) => {
  expect(of(payload, openRoom)).toBeUndefined();
});

test('the texts of the push service stand in, and an unknown landing has no link', () => {
  const payload = {
    roomId: 5,
    landing: 'elsewhere',
    'gcm.notification.title': 'GT',
    'gcm.notification.body': 'GB',
  };
  expect(of(payload)).toEqual({ title: 'GT', description: 'GB', link: undefined });
});

test.each([
  [94, true, false],
  [95, false, true],
  [104, false, true],
  [105, false, false],
])('a finger from 100 to %s', (now, swipesUp, taps) => {
  expect([isSwipeUp(100, now), isTap(100, now)]).toEqual([swipesUp, taps]);
});
