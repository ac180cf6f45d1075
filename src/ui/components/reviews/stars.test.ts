/*
 * Tables of cases for the star arithmetic: how a value lights the row, and what a series of
 * presses gives.
 */
import { clampStars, fillOf, STARS, starsAfterPress } from './stars';

test.each([
  [3.5, ['full', 'full', 'full', 'half', 'empty']],
  [3.2, ['full', 'full', 'full', 'half', 'empty']],
  [7, ['full', 'full', 'full', 'full', 'full']],
  [-1, ['empty', 'empty', 'empty', 'empty', 'empty']],
])('%p lights the stars as %p', (value, fills) => {
  // Clamping comes first, so 7 counts as 5 and -1 as 0. A fraction gives a half star: 3.2 is above
  // 3 but below 4, so the fourth is half.
  expect(STARS.map((star) => fillOf(star, clampStars(value)))).toEqual(fills);
});

test.each([
  { from: 4, presses: [4, 4, 4, 2, 5], values: [3.5, 3, 4, 2, 5] },
  { from: 0.5, presses: [1, 1, 1], values: [0, 1, 0.5] },
  { from: 5, presses: [1], values: [1] },
  { from: 2, presses: [2, 2, 1], values: [1.5, 1, 1], disableZero: true },
])('$presses pressed from $from on give $values', ({ from, presses, values, disableZero }) => {
  let value = from;
  const seen = presses.map((star) => (value = starsAfterPress(star, value, disableZero)));
  expect(seen).toEqual(values);
});
