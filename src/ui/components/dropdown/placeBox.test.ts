import { placeBox } from './placeBox';

const screen = { x: 0, y: 20, width: 360, height: 720 };

test.each([
  ['under the button', 100, 300, 136],
  ['above it near the lower edge', 620, 300, 294],
  ['inside the window where neither side has room', 375, 360, 0],
])('the box opens %s', (_, y, height, top) => {
  const button = { x: 16, y, width: 100, height: 50 };
  expect(placeBox(button, { width: 100, height }, screen)).toEqual({ left: 16, top });
});
