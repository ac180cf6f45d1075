/*
 * Checks the pure functions behind the priority regions: which cities are offered, how a selection
 * grows, shrinks and is sorted, and what is left of it when the teaching regions change. Small
 * made-up states and cities stand for the code table.
 */
import type { State } from '@/records/codes';

import {
  citiesToOffer,
  inTableOrder,
  isChosen,
  priorityWithin,
  withCity,
  withoutCity,
} from './priorityRegions';

const city = (id: number) => ({ id, name: `시${id}` });
/**
 * The order numbers run against the ids on purpose: b comes before a, and within a the city 2 with
 * -2 comes before 1 with -1. Sorting by id would therefore fail.
 */
const states: State[] = [
  {
    id: 'a',
    name: '가',
    orderSeq: 2,
    cities: [1, 2].map((id) => ({ ...city(id), orderSeq: -id, towns: [] })),
  },
  { id: 'b', name: '나', orderSeq: 1, cities: [{ ...city(3), towns: [] }] },
];

test('a whole state offers all its cities, another region only its own', () => {
  expect(citiesToOffer({ id: 'a', name: '가', cities: [] }, states)).toHaveLength(2);
  expect(citiesToOffer({ id: 'a', name: '가', cities: [city(2)] }, states)).toEqual([city(2)]);
});

// A new state goes to the front, so adding a and then b gives b, a. The list is reversed before
// sorting, so the expected order has to come from the table and not from the order of presses.
test('chosen cities come back in the order of the table, an emptied state with none', () => {
  const [a, b] = states;
  let selection = withCity([], a!, city(1));
  selection = withCity(selection, a!, city(2));
  selection = withCity(selection, b!, city(3));
  expect(selection.map(({ id }) => id)).toEqual(['b', 'a']);
  expect(isChosen(selection, 'a', 2)).toBe(true);
  selection = withoutCity(selection, 'b', 3);
  expect(inTableOrder([...selection].reverse(), states)).toEqual([
    expect.objectContaining({ id: 'b', cities: [] }),
    expect.objectContaining({ id: 'a', cities: [city(2), city(1)] }),
  ]);
});

/**
 * Called without city numbers it gives an empty list of cities, not a missing one.
 */
const region = (id: string, ...cities: number[]) => ({
  id,
  name: id,
  cities: cities.map((city) => ({ id: city, name: String(city) })),
});

// Each row holds a title, the priority regions, the new teaching regions and what should remain.
// In the second, cities 1 and 2 against 2 and 3 leave 2; in the last, a state without cities
// allows any city of it.
test.each([
  ['a state that is gone', [region('a', 1), region('b', 2)], [region('b', 2)], [region('b', 2)]],
  ['a city that is gone', [region('a', 1, 2)], [region('a', 2, 3)], [region('a', 2)]],
  ['a state without a city left', [region('a', 1)], [region('a', 2)], []],
  [
    'nothing where the whole state stays',
    [region('a', 1)],
    [{ id: 'a', name: 'a' }],
    [region('a', 1)],
  ],
])('the priority regions lose %s', (_, priority, regions, expected) =>
  expect(priorityWithin(priority, regions)).toEqual(expected),
);
