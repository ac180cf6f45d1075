/*
 * Reads the route's params through useCheckedParams, naming five of them, and spreads the result
 * into ConfirmSheet, which does the rest.
 */
import { useCheckedParams } from '@/platform/navigation';

import { ConfirmSheet } from './ConfirmSheet';

export default function ConfirmBottomSheetModal() {
  return (
    <ConfirmSheet
      {...useCheckedParams<'ConfirmBottomSheetModal'>(
        'title',
        'description',
        'checkBoxText',
        'cancelButtonTitle',
        'page',
      )}
    />
  );
}
