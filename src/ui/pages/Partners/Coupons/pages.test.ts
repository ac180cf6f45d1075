/*
 * Checks which page numbers are offered around the current page, and on which sides arrows appear.
 */
import { pagesAround, stepsFrom } from './pages';

// With 5 pages or fewer no arrow is expected.
test.each([
  [1, 1, '1', ''],
  [2, 4, '1 2 3 4', ''],
  [5, 5, '1 2 3 4 5', ''],
  [1, 6, '1 2 3 4 5', '>'],
  [3, 7, '1 2 3 4 5', '<>'],
  [4, 7, '2 3 4 5 6', '<>'],
  [5, 7, '3 4 5 6 7', '<>'],
  [7, 7, '3 4 5 6 7', '<'],
])('page %i of %i offers %s %s', (page, total, numbers, arrows) => {
  const { back, forward } = stepsFrom(page, total);
  expect(pagesAround(page, total).join(' ')).toBe(numbers);
  expect(`${back ? '<' : ''}${forward ? '>' : ''}`).toBe(arrows);
});
