import { badgeText } from './badge';

test.each([
  [0, undefined],
  [1, '1'],
  [99, '99'],
  [100, '99+'],
])('%s unread messages', (count, text) => {
  expect(badgeText(count)).toBe(text);
});
