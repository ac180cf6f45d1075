/*
 * Offers the filters and the sort order for places, as hooks that return the function which opens
 * the sheet. Opening days and amenities are shown as chips in the shared `labelStyle`, types and
 * hours of business as rows in a sheet sized to its list, and order and kind as single choices.
 * The lists are constants or come from the caller, so nothing here goes through
 * `useOpenWithCodes`.
 */
import type { SelectorItem } from '@/records/selection';
import { Color } from '@/theme';

import type { LabelStyle } from '../selectors/LabelSelectorItem';
import { type Choices, useCheckBoxSheet } from './useCheckBoxSheet';
import { type Choice, useRadioSheet } from './useRadioSheet';

/** Filled chips, as the search for safe places has them. */
export const labelStyle: LabelStyle = {
  unselectLabelColor: Color.Grayscale_1,
  unselectBorderColor: Color.Grayscale_1,
  unselectColor: Color.Grayscale_7,
  selectLabelColor: Color.ZuzodiRizuz,
  selectBorderColor: Color.ZuzodiRizuz,
  selectColor: Color.White,
};

type Day = SelectorItem<'mon' | 'tue' | 'wed' | 'thu' | 'fri' | 'sat' | 'sun'>;
export const days: Day[] = [
  { code: 'mon', name: '월요일' },
  { code: 'tue', name: '화요일' },
  { code: 'wed', name: '수요일' },
  { code: 'thu', name: '목요일' },
  { code: 'fri', name: '금요일' },
  { code: 'sat', name: '토요일' },
  { code: 'sun', name: '일요일' },
];

export const useOpenDayMultiSelectBottomSheet = (choices: Choices<Day>) =>
  useCheckBoxSheet({
    type: 'label-checkbox',
    title: '영업요일 선택',
    items: days,
    labelStyle,
    ...choices,
  });

/**
 * `itemList` is taken out of `choices`, so it reaches the sheet once, as `items`. The type
 * parameter keeps the caller's own item type for the callback.
 */
export const useAmenitiesSelectBottomSheet = <Item extends SelectorItem>({
  itemList,
  ...choices
}: Choices<Item> & { itemList: readonly Item[] }) =>
  useCheckBoxSheet({
    type: 'label-checkbox',
    title: '편의시설',
    items: itemList,
    labelStyle,
    ...choices,
  });

/**
 * Used to compute the height of the sheet in advance, not measured from what is drawn, so it has
 * to change together with the height of a row.
 */
const ROW_HEIGHT = 58;
const FOOTER_HEIGHT = 82;

/**
 * Passes on just the two named fields of `choices`. A further option would have to be added here
 * as well, unlike in the hooks that spread theirs.
 */
function useBusinessSheet<Item extends SelectorItem>(
  title: string,
  items: readonly Item[],
  { selectedItemCodes, onItemSelected }: Choices<Item>,
) {
  // Two rows, as in `hours`, give 58 * 2 + 82 = 198. There is no upper bound, so a long list asks
  // for a sheet as tall as all its rows.
  return useCheckBoxSheet({
    type: 'checkbox',
    title,
    items,
    dividerVisable: true,
    bodyHeight: ROW_HEIGHT * items.length + FOOTER_HEIGHT,
    selectedItemCodes,
    onItemSelected,
  });
}

export const useBusinessTypeBottomSheet = <Item extends SelectorItem>({
  businessTypeItems,
  ...choices
}: Choices<Item> & { businessTypeItems: readonly Item[] }) =>
  useBusinessSheet('업종 선택', businessTypeItems, choices);

type Hours = SelectorItem<'ing' | '24hours'>;
const hours: Hours[] = [
  { code: 'ing', name: '현재 영업중' },
  { code: '24hours', name: '24시간 영업' },
];

export const useBusinessHoursBottomSheet = (choices: Choices<Hours>) =>
  useBusinessSheet('영업시간 선택', hours, choices);

// The misspelt code is the one that the server and the saved filters know.
type PlaceOrder = SelectorItem<'order_alpabet' | 'order_cost'>;
const placeOrders: PlaceOrder[] = [
  { code: 'order_alpabet', name: '이름순' },
  { code: 'order_cost', name: '가격순' },
];

/**
 * With "order_cost" as the current choice, `onItemSelected` runs for "order_alpabet" but not when
 * "order_cost" is pressed again.
 */
export const useSafeTutoringPlaceSearchOrderBottomSheet = (choice: Choice<PlaceOrder>) =>
  useRadioSheet({ title: '정렬 기준', items: placeOrders, ...choice });

type PlaceKind = SelectorItem<'study_cafe' | 'cafe' | 'rental'>;
/**
 * No entry lacks a code, so this list can replace a choice but can't answer with none.
 */
const placeKinds: PlaceKind[] = [
  { code: 'study_cafe', name: '스터디카페' },
  { code: 'cafe', name: '카페' },
  { code: 'rental', name: '공간대여' },
];

export const useOperatingDaysBottomSheet = (choice: Choice<PlaceKind>) =>
  useRadioSheet({ title: '편의시설', items: placeKinds, ...choice });
