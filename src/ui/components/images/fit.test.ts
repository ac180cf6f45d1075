/*
 * Pins down, in worked numbers, where `fitEnlarged` puts a picture and how `tileGrid` spreads
 * tiles over it.
 */
import { fitEnlarged, tileGrid } from './fit';

const page = { width: 360, height: 700 };

// The first is scaled by 0.36 to 360 × 180 and centered at (700 - 180) / 2 = 260. An offset is
// negative where tiles overhang: 3 × 72 is 216 on a width of 210, so -3.
test.each([
  {
    picture: { width: 1000, height: 500 },
    box: { x: 0, y: 260, width: 360, height: 180 },
    grid: { columns: 5, rows: 2, offsetX: 0, offsetY: 18 },
  },
  {
    picture: { width: 300, height: 1000 },
    box: { x: 75, y: 0, width: 210, height: 700 },
    grid: { columns: 3, rows: 10, offsetX: -3, offsetY: -10 },
  },
  {
    picture: { width: 3600, height: 100 },
    box: { x: 0, y: 345, width: 360, height: 10 },
    grid: { columns: 5, rows: 1, offsetX: 0, offsetY: -31 },
  },
])('watermarks cover a picture of $picture.width × $picture.height', ({ picture, box, grid }) => {
  expect(fitEnlarged(picture, page)).toEqual(box);
  // `CarouselItem` arrives at 72 when the shorter side of the screen is 360.
  expect(tileGrid(box, 72)).toEqual(grid);
});

test('a capture of many screens fills the width, and scrolls', () => {
  const box = { x: 0, y: 0, width: 360, height: 5400 };
  expect(fitEnlarged({ width: 1000, height: 15_000 }, page)).toEqual(box);
});
