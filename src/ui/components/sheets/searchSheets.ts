/*
 * Opens the sheets for the sort order of a search, the reputation temperature and the reason of a
 * report. The last two have modal routes of their own, so each has a function that takes a
 * navigation and a hook that supplies one. Answers come back through callbacks inside the route
 * params.
 */
import { type AppNavigation, useAppNavigation } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';

import type { ReportTypeParams, ReputationTemperatureParams } from './params';
import { type Choice, useRadioSheet } from './useRadioSheet';

type Order = SelectorItem<'order_created' | 'order_accessed'>;
const orders: Order[] = [
  { code: 'order_created', name: '최근 등록 순' },
  { code: 'order_accessed', name: '최근 접속 순' },
];

export const useSearchOrderBottomSheet = (choice: Choice<Order>) =>
  useRadioSheet({ title: '정렬 기준', items: orders, ...choice });

export const showReputationTempBottomSheetModal = (
  navigation: AppNavigation,
  params: ReputationTemperatureParams,
): void => navigation.navigate('ReputationTemperatureBottomSheetModal', { ...params });

/**
 * "전체" has a code of its own here, so both callbacks get a `TemperatureCode` and not undefined.
 */
const temperatures: ReputationTemperatureParams['items'] = [
  { code: '', name: '전체' },
  { code: 'over365', name: '36.5도 이상' },
];

/**
 * One list serves two separate choices, each with its own current code and callback. Title,
 * description and items are fixed here, and the type keeps callers from passing them.
 */
export function useReputationTemperatureBottomSheet(
  choices: Omit<ReputationTemperatureParams, 'title' | 'description' | 'items' | 'modalHeight'>,
) {
  const navigation = useAppNavigation();
  return () =>
    showReputationTempBottomSheetModal(navigation, {
      title: '평판온도',
      description:
        '평판온도 필터를 36.5도 이상으로 선택할 경우 검색결과 로딩 시간이 길어질 수 있습니다.',
      items: temperatures,
      ...choices,
    });
}

export const showReportTypeBottomSheetModal = (
  navigation: AppNavigation,
  params: ReportTypeParams,
): void => navigation.navigate('ReportTypeSelectBottomSheetModal', { ...params });

export function useReportTypeBottomSheet(params: ReportTypeParams) {
  const navigation = useAppNavigation();
  // Uses the `params` of the render that made this function, so a handler kept from an earlier
  // render opens with the older ones.
  return () => showReportTypeBottomSheetModal(navigation, params);
}
