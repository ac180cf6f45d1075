/*
 * Checks that SharedHeader keeps the header in place when another page becomes current, using bare
 * elements whose scrollTop is a plain writable value.
 */
import { SharedHeader } from './SharedHeader';

const HEIGHT = 100;

/** A page of 2000 points, which the test page knows nothing about. */
const scrolled = (scrollTop: number) => {
  const page = document.createElement('div');
  Object.defineProperty(page, 'scrollTop', { value: scrollTop, writable: true });
  return page;
};

// With a height of 100, a page left at 700 counts as an offset of 100. The other page stays at
// 500, being past the header already, but moves from 0 to 100.
test.each([
  ['an open header keeps open', { left: 0, other: 500, expected: 0 }],
  ['a half open header keeps its place', { left: 40, other: 500, expected: 40 }],
  [
    'under a header that is away the other page keeps its place',
    { left: 700, other: 500, expected: 500 },
  ],
  ['a page at its top starts under the bar', { left: 700, other: 0, expected: HEIGHT }],
])('%s', (_, { left, other, expected }) => {
  const header = new SharedHeader(0);
  const [from, to] = [scrolled(0), scrolled(0)];
  const top = document.createElement('div');
  header.place(top, HEIGHT);
  header.add(0, from);
  header.add(1, to);
  // Positions are set after add, which would put both pages back to 0 while the header is still
  // open.
  from.scrollTop = left;
  to.scrollTop = other;

  header.moveTo(1);
  expect([from.scrollTop, to.scrollTop]).toEqual([left, expected]);
  expect(top.style.transform).toBe(`translateY(${-Math.min(expected, HEIGHT)}px)`);
});

// The move stores the offset of 60 before the old page goes, so a page added later starts there.
test('the header stays when the page left loses its body', () => {
  const header = new SharedHeader(0);
  header.place(document.createElement('div'), HEIGHT);
  const from = scrolled(0);
  const leave = header.add(0, from);
  from.scrollTop = 60;
  header.moveTo(1);
  leave();
  const to = scrolled(0);
  header.add(1, to);
  expect(to.scrollTop).toBe(60);
});
