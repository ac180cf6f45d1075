/*
 * Checks the route table against the addresses that links can name, and each row's name against
 * its group.
 */
import type { RouteRow } from '@/platform/navigation';

import { addresses } from '../../e2e/addresses';
import { routes } from './routes';

// Only own keys count, so an inherited name such as toString finds no screen.
test('every address that a link can name has its screen', () => {
  expect(addresses.filter((name) => !Object.hasOwn(routes, name))).toEqual([]);
});

test('a sheet, a dialog and a tab are told from a page by their names', () => {
  const rows = Object.entries<RouteRow>(routes);
  const wrong = rows.filter(([name, { group }]) =>
    group === 'modal' ? !/(Modal|Page)$/.test(name) : /(Modal|Tab)$/.test(name),
  );
  expect(wrong.map(([name]) => name)).toEqual([]);
});
