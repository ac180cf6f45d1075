/*
 * Checks the order in which `searchTowns` lists its finds, run on the address table built from the
 * default codes. The expectations lean on real names in that table, so a change of the codes can
 * break them.
 */
import { createCodeTables } from '@/state/codes/codeTables';
import { DefaultCommonCode } from '@/utils/codes/DefaultCommonCode';

import { searchTowns } from './searchTowns';

const { addresses } = createCodeTables(DefaultCommonCode);
const search = (keyword: string) =>
  searchTowns(addresses, keyword).map(({ city, town }) => `${city.name} ${town.name}`);

test('lists the town of that name before the other towns of the city', () => {
  // '서초' stands at 0 in the town 서초동 and at 0 in the city 서초구; the town's own name wins.
  const found = search('서초');
  expect(found[0]).toBe('서초구 서초동');
  // These share one place in the city's name, so they keep the order of the table.
  expect(found.slice(1)).toEqual(
    addresses
      .filter(({ city, town }) => city.name === '서초구' && town.name !== '서초동')
      .map(({ city, town }) => `${city.name} ${town.name}`),
  );
});

test('orders by the place of the keyword, in the name of the town before that of the city', () => {
  const found = search('동');
  const places = found.map((name) => {
    // Splits at the last space, so that a city name with spaces stays whole.
    const [, town] = name.split(/ (?=[^ ]+$)/);
    // 100 lies beyond any place in a name and marks a town found by its city alone.
    return town.includes('동') ? town.indexOf('동') : 100;
  });
  expect(places).toEqual([...places].sort((a, b) => a - b));
  expect(found.indexOf('성북구 동선동1가')).toBeLessThan(found.indexOf('강남구 개포동'));
  expect(places.at(-1)).toBe(100);
});

test.each(['서울', '없는동네'])('finds nothing for %s', (keyword) => {
  expect(search(keyword)).toEqual([]);
});
