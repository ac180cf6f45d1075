import type { SelectorItem } from '@/records/selection';
import { Color } from '@/theme';

import type { LabelStyle } from '../selectors/LabelSelectorItem';
import { type Choices, useCheckBoxSheet } from './useCheckBoxSheet';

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

const ROW_HEIGHT = 58;
const FOOTER_HEIGHT = 82;

function useBusinessSheet<Item extends SelectorItem>(
  title: string,
  items: readonly Item[],
  { selectedItemCodes, onItemSelected }: Choices<Item>,
) {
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
