import type { AppNavigation } from '@/platform/navigation';

import { openSheet } from './openSheet';
import type { ConfirmBottomSheetParams } from './params';

/** Asks for a decision, with one button or two. */
export const OpenConfirmBottomSheet = (
  navigation: AppNavigation,
  params: ConfirmBottomSheetParams,
): void =>
  openSheet(navigation, 'ConfirmBottomSheetModal', {
    ...params,
    page: params.onConfirm && !params.isSingleButton ? navigation.key : undefined,
  });
