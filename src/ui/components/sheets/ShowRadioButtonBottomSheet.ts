import type { AppNavigation } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';

import { openSheet } from './openSheet';
import type { RadioButtonBottomSheetParams } from './params';

/** Asks for one of the items. */
export const ShowRadioButtonBottomSheet = <Item extends SelectorItem>(
  navigation: AppNavigation,
  params: RadioButtonBottomSheetParams<Item>,
): void => openSheet(navigation, 'RadioButtonBottomSheetModal', params);
