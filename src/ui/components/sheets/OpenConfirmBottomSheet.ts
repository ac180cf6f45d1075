import type { AppNavigation } from '@/platform/navigation';

import type { ConfirmBottomSheetParams } from './params';

/** Asks for a decision, with one button or two. */
export function OpenConfirmBottomSheet(
  navigation: AppNavigation,
  params: ConfirmBottomSheetParams,
): void {
  navigation.navigate('ConfirmBottomSheetModal', params);
}
