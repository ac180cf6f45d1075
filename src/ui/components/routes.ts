import { screen } from '@/platform/navigation';

import type {
  CommonDialogParams,
  FormDialogParams,
  FormDialogWithDescParams,
} from './dialogs/params';
import type {
  CheckBoxBottomSheetParams,
  ConfirmBottomSheetParams,
  RadioButtonBottomSheetParams,
  SentNoticeParams,
} from './sheets/params';
import type { WebPageParams } from './web/params';

/** The screens of the kit: what any page opens over itself. */
export const componentRoutes = {
  CommonDialogModal: screen<CommonDialogParams>(
    'modal',
    () => import('./dialogs/CommonDialogModal'),
    { header: 'hidden', closedToLinks: true },
  ),
  FormDialogModal: screen<FormDialogParams>('modal', () => import('./dialogs/FormDialogModal'), {
    closedToLinks: true,
  }),
  FormDialogWithDescModal: screen<FormDialogWithDescParams>(
    'modal',
    () => import('./dialogs/FormDialogWithDescModal'),
    { closedToLinks: true },
  ),
  ConfirmBottomSheetModal: screen<ConfirmBottomSheetParams>(
    'modal',
    () => import('./sheets/ConfirmBottomSheetModal'),
  ),
  CheckBoxBottomSheetModal: screen<CheckBoxBottomSheetParams>(
    'modal',
    () => import('./sheets/CheckBoxBottomSheetModal'),
  ),
  RadioButtonBottomSheetModal: screen<RadioButtonBottomSheetParams>(
    'modal',
    () => import('./sheets/RadioButtonBottomSheetModal'),
    { header: 'hidden' },
  ),
  EscrowSimpleBottomSheetModal: screen<SentNoticeParams>(
    'modal',
    () => import('./sheets/EscrowSimpleBottomSheetModal'),
    { header: 'hidden', closedToLinks: true },
  ),
  CommonWebView: screen<WebPageParams>('single', () => import('./web/CommonWebViewPage')),
  ControlledWebView: screen<WebPageParams>('single', () => import('./web/ControlledWebViewPage')),
};
