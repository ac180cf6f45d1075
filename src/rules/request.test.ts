/*
 * A request without a state counts as open; `not_needed` is what closes it.
 */
import { isOpen } from './request';

test('a request that nobody closed is open', () => {
  expect(isOpen({ requirementState: 'thinking' })).toBe(true);
  expect(isOpen({})).toBe(true);
  expect(isOpen({ requirementState: 'not_needed' })).toBe(false);
});
