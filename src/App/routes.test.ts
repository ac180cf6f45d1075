import type { RouteRow } from '@/platform/navigation';

import { addresses } from '../../e2e/addresses';
import { routes } from './routes';
import { unbuiltRoutes } from './unbuilt';

test('every address that a link can name has its screen', () => {
  expect(addresses.filter((name) => !Object.hasOwn(routes, name))).toEqual([]);
});

test('what is built is no longer listed as still to come', () => {
  const listed = Object.keys(unbuiltRoutes) as (keyof typeof unbuiltRoutes)[];
  expect(listed.filter((name) => routes[name].load)).toEqual([]);
});

test('whatever is called a modal lies over the page that opens it', () => {
  const rows = Object.entries<RouteRow>(routes);
  const modals = rows.filter(([name]) => name.endsWith('Modal'));
  expect(modals.filter(([, { group }]) => group !== 'modal')).toEqual([]);
});
