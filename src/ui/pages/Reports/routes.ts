/*
 * Declares the report screens with the params each takes; their modules sit behind dynamic
 * imports, so they load only when those functions are called.
 */
import { screen } from '@/platform/navigation';
import type { ReportTypeParams } from '@/ui/components/sheets/params';

import type { ReportParams } from './params';

export const reportRoutes = {
  ReportByTypePage: screen<ReportParams>('standard', () => import('./ReportByTypePage'), {
    needsOpener: false,
  }),
  ReportTypeSelectBottomSheetModal: screen<ReportTypeParams>(
    'modal',
    () => import('./ReportTypeSelectBottomSheetModal'),
  ),
};
