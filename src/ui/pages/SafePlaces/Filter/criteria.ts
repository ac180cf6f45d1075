/*
 * Defines, for each field of the place search, its title, its text and the picker that changes it.
 * The lists of the server are first turned into selector items, which both the texts and the
 * sheets use, so a code means the same in each. A picker takes the filter and change, and writes
 * its answer back as a change of one field; an emptied choice becomes undefined, which keeps
 * hasFilters true to what is chosen. Fields set to null are in the filter but have no criterion
 * here.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { SafePlaceCommonCodes } from '@/records/safePlace';
import type { SafePlaceSearchFilter } from '@/records/searchFilters';
import type { RegionChoice, SelectorItem } from '@/records/selection';
import type { Missing } from '@/state/queries/useSyncQuery';
import { useOpenLoaded } from '@/ui/components/loaders/useOpenLoaded';
import type { Criteria } from '@/ui/components/search/criteria';
import {
  days,
  useAmenitiesSelectBottomSheet,
  useBusinessTypeBottomSheet,
  useOpenDayMultiSelectBottomSheet,
} from '@/ui/components/sheets/placeSheets';

import { chosenText, hoursText, regionText } from './texts';

type Filter = SafePlaceSearchFilter;

/** An emptied list restricts nothing, and is none. */
const some = <Item>(items: readonly Item[]) => (items.length ? [...items] : undefined);
/**
 * An item without a code is left out rather than passed on as undefined.
 */
const codesOf = (items: readonly SelectorItem<string>[] = []) =>
  items.flatMap(({ code }) => code ?? []);

/** The chip says what it is for, whatever is chosen. */
const chip = { text: () => undefined };
/**
 * Shown on the page of all filters when a criterion has no text, that is, when nothing is chosen.
 */
const row = { all: '' };

/** How each criterion of the search for places is shown and chosen, by the codes of the server. */
export function placeCriteria(
  codes: SafePlaceCommonCodes | undefined,
  missing?: Missing,
): Criteria<Filter> {
  const types = (codes?.type ?? []).map(({ type, name }) => ({ code: type, name }));
  // Ids arrive as numbers, but the filter holds string codes: id 4 becomes "4".
  const amenities = (codes?.amenity ?? []).map(({ id, name }) => ({ code: String(id), name }));
  // Takes the order of the server and the names of the app; a day the app does not know is
  // dropped. Without codes the full list of the app serves, so this criterion need not wait for
  // them.
  const openDays = codes?.businessDay
    ? codes.businessDay.flatMap((day) => days.find(({ code }) => code === day) ?? [])
    : days;
  // True while the codes are still awaited. After a failure it turns false, though there are no
  // codes.
  const isIdle = () => !codes && !missing?.hasFailed;
  return {
    keyword: null,
    address: {
      title: '지역',
      chip,
      row,
      text: regionText,
      // A hook, as its name says: it must run on each render, and just the function it returns may
      // be called from a press.
      usePicker({ filter, change }) {
        const navigation = useAppNavigation();
        return () =>
          navigation.navigate('SelectSingleAddressPage', {
            initialValue: filter.address as RegionChoice | undefined,
            onComplete(address, close) {
              change({ address });
              close();
            },
          });
      },
    },
    businessType: {
      title: '업종',
      chip,
      row,
      isIdle,
      // Codes that the list has lost are not counted: of "cafe" and "gone" one name is left, which
      // gives an empty text.
      text: ({ businessType }) => chosenText(types, businessType),
      // The sheet hook is called whether or not the codes are there, which keeps the order of
      // hooks fixed; useOpenLoaded is told if they are.
      usePicker: ({ filter, change }) =>
        useOpenLoaded(
          !!codes,
          missing,
          useBusinessTypeBottomSheet({
            businessTypeItems: types,
            selectedItemCodes: codesOf(filter.businessType),
            onItemSelected: (chosen) => change({ businessType: some(chosen) }),
          }),
        ),
    },
    operatingDays: {
      title: '영업요일',
      chip,
      row,
      // Counts the chosen days even if one is not in the list: with "mon" and an unlisted day the
      // text is still "월요일 외 1".
      text: ({ operatingDays }) => chosenText(openDays, operatingDays, { countsAll: true }),
      usePicker: ({ filter, change }) =>
        useOpenDayMultiSelectBottomSheet({
          selectedItemCodes: codesOf(filter.operatingDays),
          onItemSelected: (chosen) => change({ operatingDays: some(chosen) }),
        }),
    },
    businessHour: {
      title: '영업시간',
      chip,
      row,
      text: hoursText,
      usePicker({ filter, change }) {
        const navigation = useAppNavigation();
        return () =>
          navigation.navigate('SelectHourRangeModal', {
            initialValue: filter.businessHour,
            // An answer without hours and without 24-hour opening, such as { isOpen24Hours: false
            // }, restricts nothing and clears the field.
            onComplete: (hours) =>
              change({
                businessHour: hours.start || hours.end || hours.isOpen24Hours ? hours : undefined,
              }),
          });
      },
    },
    amenities: {
      title: '편의시설',
      chip,
      row,
      isIdle,
      text: (filter) => chosenText(amenities, filter.amenities),
      usePicker: ({ filter, change }) =>
        useOpenLoaded(
          !!codes,
          missing,
          useAmenitiesSelectBottomSheet({
            itemList: amenities,
            selectedItemCodes: codesOf(filter.amenities),
            onItemSelected: (chosen) => change({ amenities: some(chosen) }),
          }),
        ),
    },
    searchOrder: null,
    xLeft: null,
    xRight: null,
    yTop: null,
    yBottom: null,
  };
}

/**
 * The keyword, the order and the bounds of the map do not count as filters here.
 */
export const hasFilters = ({
  address,
  businessType,
  operatingDays,
  businessHour,
  amenities,
}: Filter) => !!(address || businessType || operatingDays || businessHour || amenities);
