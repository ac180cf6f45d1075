import type { RouteRow } from '@/platform/navigation';

import { addresses } from '../../e2e/addresses';
import { routes } from './routes';

test('every address that a link can name has its screen', () => {
  expect(addresses.filter((name) => !Object.hasOwn(routes, name))).toEqual([]);
});

test('whatever is called a modal lies over the page that opens it', () => {
  const rows = Object.entries<RouteRow>(routes);
  const modals = rows.filter(([name]) => name.endsWith('Modal'));
  expect(modals.filter(([, { group }]) => group !== 'modal')).toEqual([]);
});
