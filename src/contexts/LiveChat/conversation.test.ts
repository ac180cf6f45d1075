import type { ChatMessage } from '@/records/chat';

import {
  type Conversation,
  inputAfter,
  silence,
  withListed,
  withLoaded,
  withReceived,
  withRefused,
  withSent,
  withTaken,
  withUnsure,
} from './conversation';

const said = (id: number, message = `말 ${id}`, userId = '2'): ChatMessage => ({
  id,
  message,
  userId,
});
const own = (key: string, message: string) => ({ key, userId: 7, message });
const shown = ({ messages }: Conversation) =>
  messages.map(({ id, message, key, delivery }) =>
    [id, message, key, delivery].filter(Boolean).join(' '),
  );

const start = withLoaded(silence, [said(10), said(11)]);
const sent = withSent({ ...start, read: { 2: 15 } }, own('a', '안녕'));

test('what a list tells of a talk shows until it is loaded', () => {
  const heard = withReceived(silence, said(13));
  const listed = withListed(heard, [said(11), said(12)]);
  expect(shown(listed)).toEqual(['11 말 11', '12 말 12', '13 말 13']);
  expect(listed.loadedUpTo).toBeUndefined();
  const loaded = withLoaded(listed, [said(10), said(11), said(12)]);
  expect(shown(loaded)).toEqual(['10 말 10', '11 말 11', '12 말 12', '13 말 13']);
  expect(withListed(loaded, [said(12)])).toBe(loaded);
  expect(shown(withListed(loaded, [said(12), said(14)])).at(-1)).toBe('14 말 14');
});

test('a message of one’s own shows at once, above all that was read', () => {
  expect(shown(sent)).toEqual(['10 말 10', '11 말 11', '16 안녕 a pending']);
  expect(withSent(silence, own('a', '안녕')).messages[0]?.id).toBe(1);
});

test('whichever way it comes back, it shows once and keeps its key', () => {
  const echo = said(12, '안녕', '7');
  const expected = ['10 말 10', '11 말 11', '12 안녕 a'];
  expect(shown(withReceived(sent, echo))).toEqual(expected);
  expect(shown(withReceived(withTaken(sent, 'a'), echo))).toEqual(expected);
  expect(shown(withTaken(withReceived(sent, echo), 'a'))).toEqual(expected);
  expect(shown(withReceived(withReceived(sent, echo), echo))).toEqual(expected);
  const loaded = [said(10), said(11), echo];
  expect(shown(withLoaded(sent, loaded))).toEqual(expected);
  expect(shown(withLoaded(withReceived(sent, echo), loaded))).toEqual(expected);
  expect(shown(withReceived(withLoaded(sent, loaded), echo))).toEqual(expected);
});

test('the same words twice are two messages', () => {
  const twice = withSent(sent, own('b', '안녕'));
  const first = withReceived(twice, said(12, '안녕', '7'));
  expect(shown(first)).toEqual(['10 말 10', '11 말 11', '12 안녕 a', '17 안녕 b pending']);
  const both = [said(10), said(11), said(12, '안녕', '7'), said(13, '안녕', '7')];
  expect(
    withLoaded(first, both)
      .messages.map(({ key }) => key)
      .filter(Boolean),
  ).toEqual(['a', 'b']);
});

test('a refused message goes back into the input', () => {
  const after = withRefused(sent, 'a');
  expect(shown(after)).toEqual(['10 말 10', '11 말 11']);
  expect(after.returned).toBe('안녕');
  const card = { ...own('a', '아래의 버튼을 눌러주세요.'), data: { ver: 1, body: {} } };
  expect(withRefused(withSent(start, card), 'a').returned).toBe('');
});

test('after a lost connection the server’s list tells whether it arrived', () => {
  const lost = withUnsure(sent, 'a');
  const arrived = withLoaded(lost, [said(10), said(11), said(12, '안녕', '7')]);
  expect(shown(arrived)).toEqual(['10 말 10', '11 말 11', '12 안녕 a']);
  expect(arrived.returned).toBeUndefined();
  const missing = withLoaded(lost, [said(10), said(11)]);
  expect(shown(missing)).toEqual(['10 말 10', '11 말 11']);
  expect(missing.returned).toBe('안녕');
  // What is still on its way over a connection that stands is no loss.
  expect(shown(withLoaded(sent, [said(10), said(11)]))).toHaveLength(3);
});

test('a load judges only what was in doubt before it began', () => {
  const lost = withUnsure(sent, 'a');
  const early = withLoaded(lost, [said(10), said(11)], new Set());
  expect(shown(early)).toContain('16 안녕 a unsure');
  expect(early.returned).toBeUndefined();
});

test('a text that reached the server late leaves the input again', () => {
  const missing = withLoaded(withUnsure(sent, 'a'), [said(10), said(11)]);
  const echo = said(12, '안녕', '7');
  for (const late of [
    withReceived(missing, echo),
    withLoaded(missing, [said(10), said(11), echo]),
  ]) {
    expect(shown(late)).toEqual(['10 말 10', '11 말 11', '12 안녕']);
    const { arrived } = late;
    const held = { messages: [], arrived };
    expect(inputAfter('안녕', held)).toBe('');
    expect(inputAfter('안녕\n그리고', held)).toBe('그리고');
    expect(inputAfter('다른 말', held)).toBe('다른 말');
  }
  expect(inputAfter('쓰던 말', missing)).toBe('안녕\n쓰던 말');
});

test('what arrived while the room was loading stays, in order', () => {
  const late = withReceived(withReceived(start, said(14)), said(13));
  expect(shown(withLoaded(late, [said(10), said(11), said(12)]))).toEqual([
    '10 말 10',
    '11 말 11',
    '12 말 12',
    '13 말 13',
    '14 말 14',
  ]);
});

test('signs that the servers write as entities are the same words', () => {
  const lost = withUnsure(withSent(start, own('a', '1 &lt; 2')), 'a');
  expect(withLoaded(lost, [said(12, '1 < 2', '7')]).returned).toBeUndefined();
});
