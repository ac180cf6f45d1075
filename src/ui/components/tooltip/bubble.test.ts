/*
 * Checks where `bubblePlace` puts a bubble and its arrow, and how wide the area gets for a text.
 */
import { bubblePlace, type DisplayArea } from './bubble';

const at = (x: number, height = 32): DisplayArea => ({ x, y: 0, width: 50, height });

test.each([
  ['bottom', at(100), {}, { left: -36, top: 38.4, arrowMargin: 40 }],
  [
    'top',
    at(0),
    { leftRatio: 0, topRatio: 0.8, triangleRatio: 6 },
    { left: 10, top: -25.6, arrowMargin: 150 },
  ],
  ['bottom', at(0), {}, { left: -50, arrowMargin: 10 }],
  ['left', at(100), {}, { arrowMargin: -5 }],
] as const)('a bubble at the %s of %j with %j', (placement, area, ratios, place) => {
  const found = bubblePlace('글', area, placement, ratios);
  for (const [name, value] of Object.entries(place)) {
    expect(found[name as keyof typeof found]).toBeCloseTo(value);
  }
});

// The width is 12 for each character of the whole text, line break included: 21 + 1 + 17 = 39
// gives 468. An empty first line gives 0.
test.each([
  ['가'.repeat(20), 240],
  [`${'가'.repeat(21)}\n${'나'.repeat(17)}`, 468],
  ['\n둘째 줄', 0],
  [undefined, 0],
])('the area for %j is %i wide', (text, width) => {
  expect(bubblePlace(text, at(0), 'bottom', {}).width).toBe(width);
});
