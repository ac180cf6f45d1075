/*
 * Checks how a filter change, a reopened map and a moved camera affect the searched box, and what
 * query a filter turns into. The cases share one box around 127.05, 37.55 and one region whose
 * centre lies far outside it.
 */
import { toSafePlaceQuery } from '@/state/searchFilters/safePlaces';

import { askedAfter, firstAsked, isLeftBehind, noBox } from './search';

const box = { xLeft: '127', xRight: '127.1', yTop: '37.6', yBottom: '37.5' };
const busan = { state: { id: 'b', name: '부산광역시' } };
/**
 * The round trip through JSON drops undefined keys, leaving what a request body would hold.
 */
const sent = (filter: Parameters<typeof toSafePlaceQuery>[0]) =>
  JSON.parse(JSON.stringify(toSafePlaceQuery(filter)));

test('a region is searched whole, any other choice in the same part of the map', () => {
  const asked = { ...box, keyword: '카페' };
  expect(askedAfter(asked, { address: busan })).toEqual({
    ...noBox,
    keyword: '카페',
    address: busan,
  });
  // A cleared choice is still a change without an address, so the box stays.
  expect(askedAfter(asked, { amenities: undefined })).toMatchObject(asked);
});

// 129.07 lies right of the edge at 127.1, so the box goes while the address stays. Without last
// coordinates there is nothing to compare, and the filter is kept.
test.each([
  ['as it was left', { avgX: '127.05', avgY: '37.55' }, box],
  ['with its region, which was searched last', { avgX: '129.07', avgY: '35.18' }, noBox],
  ['without a last place', undefined, box],
])('the map opens again %s', (_, last, asked) => {
  const filter = { ...box, address: busan };
  expect(firstAsked(filter, last && { userId: '7', ...last })).toEqual({ ...filter, ...asked });
});

// At zoom 13 the shown box reaches about 0.023 degrees east and west. From 127.1 it starts near
// 127.077 and still overlaps; from 127.3 it starts near 127.277, past the right edge.
test.each([
  [127.05, false],
  [127.1, false],
  [127.3, true],
])('a search is left behind at %d: %s', (longitude, isBehind) => {
  expect(isLeftBehind(box, { latitude: 37.55, longitude, zoom: 13 })).toBe(isBehind);
  expect(isLeftBehind({}, { latitude: 37.55, longitude, zoom: 13 })).toBe(false);
});

// An empty filter still sends a search order; `false` and an empty keyword are sent too, not
// dropped as missing.
test('the server is asked by codes and ids', () => {
  expect(sent({})).toEqual({ searchOrder: 'order_alpabet' });
  expect(
    sent({
      address: { ...busan, city: { id: 41, name: '해운대구' } },
      businessType: [{ code: 'study', name: '' }],
      operatingDays: [{ code: 'sat', name: '토요일' }],
      businessHour: { start: 9, isOpen24Hours: false },
      amenities: [{ code: '4', name: '주차' }],
      searchOrder: 'order_cost',
      keyword: '',
    }),
  ).toEqual({
    stateId: 'b',
    cityId: 41,
    types: ['study'],
    businessDay: ['sat'],
    openHour: 9,
    isOpen24hour: false,
    amenityIds: ['4'],
    searchOrder: 'order_cost',
    keyword: '',
  });
});
