/*
 * Defines the safe-place search: how each criterion is sent, how it is kept on the device, and
 * what region a finished search has covered. One table of fields feeds both the query and the
 * device copy. Reading a copy needs no code tables, so items and regions come back with empty
 * names, apart from the default region; searchedRegion finds region names in the tables by id.
 */
import type { State } from '@/records/codes';
import type { SafePlaceSearchQuery } from '@/records/safePlace';
import type { SafePlaceSearchFilter } from '@/records/searchFilters';
import type { SafePlaceSearchFilterDataSchema } from '@/storage/schemas';
import { sameId } from '@/utils/ids';

import { sent, sentCodes } from './asked';
import { copyBy, type Fields, queryBy } from './fields';
import { codesOf, itemOf, kept } from './kept';

/** Where the safe-place search starts. */
export const DefaultSafePlaceAddress = {
  state: { id: 'e283758a-37d1-e411-9018-cafe0600b00b', name: '서울특별시', shortName: '서울' },
  city: { id: 1, name: '강남구' },
};

/** The region that a search has covered, as the tables of regions know it. */
export function searchedRegion(
  { stateId, cityId, townId }: Pick<SafePlaceSearchQuery, 'stateId' | 'cityId' | 'townId'>,
  states: readonly State[],
): SafePlaceSearchFilter['address'] {
  // Each level is searched only inside the one found above it, so an unknown state leaves the city
  // and the town undefined as well.
  const state = states.find(({ id }) => sameId(id, stateId));
  const city = state?.cities.find(({ id }) => sameId(id, cityId));
  const town = city?.towns.find(({ id }) => sameId(id, townId));
  // Copies the id and name alone, so that the lists of cities and towns below a row don't end up
  // in the filter.
  const named = <Row extends { id: string | number; name: string }>(row?: Row) =>
    row && { id: row.id as Row['id'], name: row.name };
  return {
    state: state && { ...named(state)!, shortName: state.shortName },
    city: named(city),
    town: named(town),
  };
}

/** The names come from code tables that load later. */
const keptItems = <Name extends string>(name: Name) => ({
  write: (items?: readonly { code?: string }[]) =>
    ({ [name]: codesOf(items, String) }) as Record<Name, string[]>,
  // An empty list reads as no criterion. The assertion holds because itemOf gives undefined only
  // for an empty code, and codesOf doesn't write those.
  read: (record: Record<Name, string[]>) =>
    record[name].length > 0 ? record[name].map((code) => itemOf(code)!) : undefined,
});

/**
 * An id of 0 or '' gives no region.
 */
const regionOf = <RegionId extends string | number>(id: RegionId | undefined) =>
  id ? { id, name: '' } : undefined;

/**
 * Checked with satisfies, so each entry keeps its own precise type. The void stands for the code
 * tables that reading doesn't need.
 */
const fields = {
  // It ends with the visit of the search.
  keyword: { ask: sent('keyword'), keep: kept('keyword') },
  address: {
    ask: (address) => ({
      stateId: address?.state?.id,
      cityId: address?.city?.id,
      townId: address?.town?.id,
    }),
    keep: {
      write: (address) => ({
        stateId: address?.state?.id,
        cityId: address?.city?.id,
        townId: address?.town?.id,
      }),
      read({ stateId, cityId, townId }) {
        // Only a record without any region id starts at the default. The shared object is handed
        // out, so it must not be changed in place.
        if (!stateId && !cityId && !townId) return DefaultSafePlaceAddress;
        // A stored state 's' alone gives { id: 's', name: '' } and leaves city and town undefined.
        return { state: regionOf(stateId), city: regionOf(cityId), town: regionOf(townId) };
      },
    },
  },
  businessType: { ask: sentCodes('types'), keep: keptItems('businessType') },
  operatingDays: { ask: sentCodes('businessDay'), keep: keptItems('operatingDays') },
  businessHour: {
    // The hours travel as three flat properties, with the same names in the query and in the
    // record.
    ask: (hours) => ({
      openHour: hours?.start,
      closeHour: hours?.end,
      isOpen24hour: hours?.isOpen24Hours,
    }),
    keep: {
      write: (hours) => ({
        openHour: hours?.start,
        closeHour: hours?.end,
        isOpen24hour: hours?.isOpen24Hours,
      }),
      // False for 24 hours without an opening or closing hour reads as no criterion, so that
      // choice doesn't survive the trip through the device.
      read: ({ openHour, closeHour, isOpen24hour }) =>
        isOpen24hour || openHour || closeHour
          ? { isOpen24Hours: isOpen24hour, start: openHour, end: closeHour }
          : undefined,
    },
  },
  amenities: { ask: sentCodes('amenityIds'), keep: keptItems('amenities') },
  searchOrder: {
    // The default is added to the query only; the copy keeps a missing order as missing.
    ask: (order) => ({ searchOrder: order ?? 'order_alpabet' }),
    keep: kept('searchOrder'),
  },
  xLeft: { ask: sent('xLeft'), keep: kept('xLeft') },
  xRight: { ask: sent('xRight'), keep: kept('xRight') },
  yTop: { ask: sent('yTop'), keep: kept('yTop') },
  yBottom: { ask: sent('yBottom'), keep: kept('yBottom') },
} satisfies Fields<SafePlaceSearchFilter, typeof SafePlaceSearchFilterDataSchema, void>;

export const safePlaceFilterCopy = copyBy<
  SafePlaceSearchFilter,
  typeof SafePlaceSearchFilterDataSchema,
  void
>(fields);
/**
 * The annotation fixes the result to the query type of the safe-place search.
 */
export const toSafePlaceQuery: (filter: SafePlaceSearchFilter) => SafePlaceSearchQuery =
  queryBy<SafePlaceSearchFilter>(fields);
