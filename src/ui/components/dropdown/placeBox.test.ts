/*
 * Checks placeBox on either side of the button, with and without cutting.
 */
import { placeBox } from './placeBox';

const screen = { x: 0, y: 20, width: 360, height: 720 };

// Second row: y is 620 - 20 = 600, leaving 720 - 600 - 56 = 64 below, so the box goes above at 600
// - 6 - 300 = 294.
test.each([
  ['under the button', 100, 300, { top: 136, maxHeight: 300 }],
  ['above it near the lower edge', 620, 300, { top: 294, maxHeight: 300 }],
  ['under it, cut, where neither side has room for all', 375, 1550, { top: 411, maxHeight: 309 }],
  ['above it, cut, and below the header', 500, 1550, { top: 60, maxHeight: 414 }],
])('the box opens %s', (_, y, height, place) => {
  const button = { x: 16, y, width: 100, height: 50 };
  expect(placeBox(button, { height }, screen, 60)).toEqual({ left: 16, ...place });
});
