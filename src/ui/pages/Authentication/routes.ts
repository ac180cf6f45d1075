import { screen } from '@/platform/navigation';

import type { MaskingParams } from './Masking/params';

export const authenticationRoutes = {
  NeedTutoringAuthenticationModal: screen(
    'modal',
    () => import('./NeedTutoringAuthenticationModal'),
  ),
};

export const maskingRoutes = {
  EditCertificateImagePage: screen<MaskingParams>(
    'single',
    () => import('./Masking/EditCertificateImagePage'),
    { header: 'none', closedToLinks: true },
  ),
};
