import type { AppNavigation } from '@/platform/navigation';
import type { SelectorItem } from '@/records/selection';

import { openSheet } from './openSheet';
import type { CheckBoxBottomSheetParams } from './params';

/** Asks for any number of the items. */
export const ShowCheckBoxBottomSheet = <Item extends SelectorItem>(
  navigation: AppNavigation,
  params: CheckBoxBottomSheetParams<Item>,
): void => openSheet(navigation, 'CheckBoxBottomSheetModal', params);
