/*
 * Checks the progress to the next level, from an empty status up to the highest level.
 */
import { progressOf } from './levels';

test.each([
  [{}, { level: 0, point: 0, target: 50_000, rate: 0, next: 1 }],
  [
    { level: 0, point: 20_000 },
    { rate: 0.4, next: 1 },
  ],
  [
    { level: 4, point: 600_000 },
    { target: 2_000_000, rate: 0.3, next: 5 },
  ],
  [
    { level: 5, point: 3_000_000 },
    { target: 10_000_000, rate: 0.3, next: 6 },
  ],
  [
    { level: 6, point: 12_000_000 },
    { target: 10_000_000, rate: 1.2, next: undefined },
  ],
])('from %j the way is %j', (membership, progress) => {
  // Compares only the fields a row lists, so the second can leave out `target`.
  expect(progressOf(membership)).toMatchObject(progress);
});
