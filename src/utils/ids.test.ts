/*
 * Checks that ids match across number and text, and that missing ones never do.
 */
import { sameId } from './ids';

test.each([
  [1, '1', true],
  ['a', 'a', true],
  [1, 2, false],
  [undefined, undefined, false],
  [null, 'null', false],
  [0, '0', true],
])('sameId(%p, %p) is %p', (a, b, same) => {
  expect(sameId(a, b)).toBe(same);
});
