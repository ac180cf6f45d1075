/*
 * Checks that the tab tables number their places from 0 without gaps, and where cashback stands
 * for three roles.
 */
import * as tabs from './tabs';

const { cashbackTab, ...tables } = tabs;

test.each(Object.entries(tables))('%s counts the places from 0', (_, table) => {
  const places = Object.values(table);
  expect(places).toEqual(places.map((_, index) => index));
});

test.each([
  ['tutor', 3],
  ['parent', 3],
  ['tutee', 2],
] as const)('the cashback of a %s is tab %i', (role, tab) => {
  expect(cashbackTab(role)).toBe(tab);
});
