import type { AppNavigation } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';

import type {
  CheckBoxBottomSheetParams,
  ConfirmBottomSheetParams,
  RadioButtonBottomSheetParams,
} from './params';

/** Asks for one of the items. */
export const ShowRadioButtonBottomSheet = <Item extends SelectorItem>(
  navigation: AppNavigation,
  params: RadioButtonBottomSheetParams<Item>,
): void => navigation.navigate('RadioButtonBottomSheetModal', params);

/** Asks for any number of the items. */
export const ShowCheckBoxBottomSheet = <Item extends SelectorItem>(
  navigation: AppNavigation,
  params: CheckBoxBottomSheetParams<Item>,
): void => navigation.navigate('CheckBoxBottomSheetModal', params);

/** Asks for a decision, with one button or two. */
export const OpenConfirmBottomSheet = (
  navigation: AppNavigation,
  params: ConfirmBottomSheetParams,
): void =>
  navigation.navigate('ConfirmBottomSheetModal', {
    ...params,
    page: params.onConfirm && !params.isSingleButton ? navigation.key : undefined,
  });
