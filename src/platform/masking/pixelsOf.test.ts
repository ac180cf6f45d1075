/*
 * Covers both limits of the scale: the density of 2, and the cap, which cuts 3.5 to 2.5.
 */
import { pixelsOf } from './pixelsOf';

test.each([
  ['as sharp as the screen', { width: 300, height: 400 }, 2, { width: 600, height: 800 }],
  [
    'less where many would be sent',
    { width: 400, height: 600 },
    3.5,
    { width: 1000, height: 1500 },
  ],
])('%s', (_, shown, density, pixels) => expect(pixelsOf(shown, density)).toEqual(pixels));
