import type { RouteRow } from '@/platform/navigation';

import { addresses } from '../../e2e/addresses';
import { routes } from './routes';

test('every address that a link can name has its screen', () => {
  expect(addresses.filter((name) => !Object.hasOwn(routes, name))).toEqual([]);
});

test('a sheet or dialog is told from a page by its name', () => {
  const rows = Object.entries<RouteRow>(routes);
  const wrong = rows.filter(([name, { group }]) =>
    group === 'modal' ? !/(Modal|Page)$/.test(name) : name.endsWith('Modal'),
  );
  expect(wrong.map(([name]) => name)).toEqual([]);
});
