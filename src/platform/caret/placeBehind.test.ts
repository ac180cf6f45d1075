import { placeBehind } from './placeBehind';

test.each([
  [0, '010-1234', 0],
  [3, '010-1234', 3],
  [4, '010-1234', 5],
  [9, '010-1234', 8],
])('%i digits end in %s at %i', (count, shown, place) => {
  expect(placeBehind(count, shown)).toBe(place);
});
