import type { SafePlaceSearchFilter } from '@/records/searchFilters';
import type { SafePlaceSearchFilterDataSchema } from '@/storage/schemas';

import { copyBy } from './fields';
import { codesOf, itemOf, kept } from './kept';

/** Where the safe-place search starts. */
export const DefaultSafePlaceAddress = {
  state: { id: 'e283758a-37d1-e411-9018-cafe0600b00b', name: '서울특별시' },
  city: { id: 1, name: '강남구' },
};

/** The names come from code tables that load later. */
const keptItems = <Name extends string>(name: Name) => ({
  write: (items?: readonly { code?: string }[]) =>
    ({ [name]: codesOf(items, String) }) as Record<Name, string[]>,
  read: (record: Record<Name, string[]>) =>
    record[name].length > 0 ? record[name].map((code) => itemOf(code)!) : undefined,
});

const regionOf = <RegionId extends string | number>(id: RegionId | undefined) =>
  id ? { id, name: '' } : undefined;

export const safePlaceFilterCopy = copyBy<
  SafePlaceSearchFilter,
  typeof SafePlaceSearchFilterDataSchema,
  void
>({
  keyword: { keep: kept('keyword') },
  address: {
    keep: {
      write: (address) => ({
        stateId: address?.state?.id,
        cityId: address?.city?.id,
        townId: address?.town?.id,
      }),
      read({ stateId, cityId, townId }) {
        if (!stateId && !cityId && !townId) return DefaultSafePlaceAddress;
        return { state: regionOf(stateId), city: regionOf(cityId), town: regionOf(townId) };
      },
    },
  },
  businessType: { keep: keptItems('businessType') },
  operatingDays: { keep: keptItems('operatingDays') },
  businessHour: {
    keep: {
      write: (hours) => ({
        openHour: hours?.start,
        closeHour: hours?.end,
        isOpen24hour: hours?.isOpen24Hours,
      }),
      read: ({ openHour, closeHour, isOpen24hour }) =>
        isOpen24hour || openHour || closeHour
          ? { isOpen24Hours: isOpen24hour, start: openHour, end: closeHour }
          : undefined,
    },
  },
  amenities: { keep: keptItems('amenities') },
  searchOrder: { keep: kept('searchOrder') },
  xLeft: { keep: kept('xLeft') },
  xRight: { keep: kept('xRight') },
  yTop: { keep: kept('yTop') },
  yBottom: { keep: kept('yBottom') },
});
