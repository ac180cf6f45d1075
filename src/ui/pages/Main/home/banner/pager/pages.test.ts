/*
 * Checks the page arithmetic of the pagers: wrapping page numbers round, telling swipes from
 * scrolls, and choosing the step after a released or cancelled swipe.
 */
import { bannerOn, intentOf, stepAfter, stepAfterCancelled } from './pages';

test.each([
  [0, 3, 0],
  [2, 3, 2],
  [3, 3, 0],
  [-1, 3, 2],
  [-4, 3, 2],
  [5, 2, 1],
])('page %s of %s banners shows banner %s', (page, count, banner) => {
  expect(bannerOn(page, count)).toBe(banner);
});

// Exactly 10 decides nothing yet. The vertical way is asked first, so 30 sideways with 11 down is
// still a scroll.
test.each([
  [10, 10, undefined],
  [11, 0, 'swipe'],
  [-11, 10, 'swipe'],
  [0, -11, 'scroll'],
  [30, 11, 'scroll'],
])('a finger that went %s sideways and %s down means: %s', (x, y, intent) => {
  expect(intentOf(x, y)).toBe(intent);
});

test.each([
  ['a slow short swipe turns nothing', 0.4, 0.0001, 0],
  ['a slow long one turns the page', 0.6, 0.0001, 1],
  ['a quick short one too', 0.1, 0.002, 1],
  ['also backwards', -0.1, -0.002, -1],
  ['a finger that throws the page back leaves it', 0.7, -0.002, 0],
  ['a page still on its way is not passed', -0.5, 0.002, 0],
])('%s', (_, place, speed, step) => {
  // `toBe` tells -0 from 0, and rounding -0.5 up gives -0; adding 4 makes the two equal.
  expect(4 + stepAfter(place, speed)).toBe(4 + step);
});

test.each([
  [1, -1],
  [0, 1],
  [-1, 1],
])('a cancelled swipe that went %s to the right turns %s', (moved, step) => {
  expect(stepAfterCancelled(moved)).toBe(step);
});
