/*
 * Checks the two placement rules, for lists and for menus, on plain numbers without drawing
 * anything.
 */
import { placeList, placeMenu } from './place';

/**
 * Starts at 20, so a button at 100 lies at 80 within the window, and the list's top is 80 + 56 =
 * 136.
 */
const screen = { x: 0, y: 20, width: 360, height: 720 };

test.each([
  ['under the button', 100, 300, { top: 136, maxHeight: 300 }],
  ['above it near the lower edge', 620, 300, { top: 294, maxHeight: 300 }],
  ['under it, cut, where neither side has room for all', 375, 1550, { top: 411, maxHeight: 309 }],
  ['above it, cut, and below the header', 500, 1550, { top: 60, maxHeight: 414 }],
])('a list opens %s', (_, y, height, place) => {
  const button = { x: 16, y, width: 100, height: 50 };
  expect(placeList(60)(button, { width: 100, height }, screen)).toEqual({ left: 16, ...place });
});

// In the second row 320 + 120 passes 360, so the left edge becomes 320 + 24 - 120 = 224.
test.each([
  ['under its button', { x: 40, y: 50 }, { left: 40, top: 56 }],
  [
    'with its right edge at the button, near the right edge',
    { x: 320, y: 50 },
    { left: 224, top: 56 },
  ],
  ['above its button, near the lower edge', { x: 40, y: 700 }, { left: 40, top: 582 }],
])('a menu opens %s', (_, corner, place) => {
  const button = { ...corner, width: 24, height: 28 };
  expect(placeMenu(26)(button, { width: 120, height: 100 }, screen)).toEqual(place);
});
