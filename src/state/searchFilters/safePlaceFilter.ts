/*
 * Flattens the safe-place filter into a record for one user and rebuilds the filter from it.
 * Opening hours and the region are nested in the filter but lie side by side in the record, and
 * items are reduced to their codes. Names aren't stored, so regions come back with empty ones,
 * except for the default region.
 */
import type { InputOf, RecordOf } from '@/platform/database';
import type { SafePlaceSearchFilter } from '@/records/searchFilters';
import type { SafePlaceSearchFilterDataSchema } from '@/storage/schemas';

import { itemOf, textCodes, withoutEmpty } from './items';

type StoredFilter = RecordOf<typeof SafePlaceSearchFilterDataSchema>;

/** Where the safe-place search starts. */
export const DefaultSafePlaceAddress = {
  state: { id: 'e283758a-37d1-e411-9018-cafe0600b00b', name: '서울특별시' },
  city: { id: 1, name: '강남구' },
};

/**
 * Missing hours or a missing region store undefined in their three properties. Region names are
 * lost here, only the ids remain.
 */
export const safePlaceFilterRecord = (
  userId: string,
  filter: SafePlaceSearchFilter,
): InputOf<typeof SafePlaceSearchFilterDataSchema> => ({
  userId,
  keyword: filter.keyword,
  businessType: textCodes(filter.businessType),
  operatingDays: textCodes(filter.operatingDays),
  amenities: textCodes(filter.amenities),
  openHour: filter.businessHour?.start,
  closeHour: filter.businessHour?.end,
  isOpen24hour: filter.businessHour?.isOpen24Hours,
  searchOrder: filter.searchOrder,
  stateId: filter.address?.state?.id,
  cityId: filter.address?.city?.id,
  townId: filter.address?.town?.id,
  xLeft: filter.xLeft,
  xRight: filter.xRight,
  yTop: filter.yTop,
  yBottom: filter.yBottom,
});

/**
 * An empty list means no criterion, so it becomes undefined.
 */
const itemsOrNone = (codes: string[]) =>
  codes.length > 0 ? codes.map((code) => itemOf(code)!) : undefined;

/**
 * An id of 0 or '' counts as no region.
 */
const regionOf = <T extends string | number>(id: T | undefined) =>
  id ? { id, name: '' } : undefined;

function addressOf({ stateId, cityId, townId }: StoredFilter): SafePlaceSearchFilter['address'] {
  // The default applies only if all three ids are missing; a stored state alone doesn't gain the
  // default city. The shared object itself is returned, so callers must not change it.
  if (!stateId && !cityId && !townId) return DefaultSafePlaceAddress;
  return withoutEmpty({ state: regionOf(stateId), city: regionOf(cityId), town: regionOf(townId) });
}

export function safePlaceFilterOf(stored: StoredFilter): SafePlaceSearchFilter {
  const { isOpen24hour, openHour, closeHour } = stored;
  // A stored false for 24 hours with neither an opening nor a closing hour counts as no criterion.
  const hasHours = isOpen24hour || openHour || closeHour;
  return withoutEmpty({
    keyword: stored.keyword,
    businessType: itemsOrNone(stored.businessType),
    operatingDays: itemsOrNone(stored.operatingDays),
    amenities: itemsOrNone(stored.amenities),
    businessHour: hasHours
      ? { isOpen24Hours: isOpen24hour, start: openHour, end: closeHour }
      : undefined,
    searchOrder: stored.searchOrder,
    address: addressOf(stored),
    xLeft: stored.xLeft,
    xRight: stored.xRight,
    yTop: stored.yTop,
    yBottom: stored.yBottom,
  });
}
