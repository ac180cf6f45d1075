/*
 * Maps the names of the authentication screens to their kind, loader and options. Each page sits
 * behind a dynamic import, so reading this table doesn't load the pages, and the parameter types
 * come in as types alone for the same reason.
 */
import { screen } from '@/platform/navigation';

import type { MaskingParams } from './Masking/params';
import type * as params from './params';

/**
 * The keys are the names passed to navigate, as goAuthenticationPage does with
 * 'AuthenticationPage'. That entry also admits undefined, so it can be opened without parameters.
 */
export const authenticationRoutes = {
  AuthenticationPage: screen<params.AuthenticationParams | undefined>(
    'standard',
    () => import('./Page/AuthenticationPage'),
  ),
  TutorAuthReasonPage: screen('standard', () => import('./Documents/TutorAuthReasonPage'), {
    header: 'none',
  }),
  NeedTutoringAuthenticationModal: screen(
    'modal',
    () => import('./NeedTutoringAuthenticationModal'),
  ),
  NiceAuthenticationPage: screen<params.IdentityCheckParams>(
    'single',
    () => import('./Identity/NiceAuthenticationPage'),
    { closedToLinks: true },
  ),
  UniversityAuthenticationPage: screen<params.UniversityCheckParams>(
    'standard',
    () => import('./University/UniversityAuthenticationPage'),
    { needsOpener: true, takesPhotos: true },
  ),
  TutoringAuthenticationDetailPage: screen<params.BusinessDocumentParams>(
    'standard',
    () => import('./Documents/TutoringAuthenticationDetailPage'),
    { needsOpener: true, takesPhotos: true },
  ),
  EditCertificateImagePage: screen<MaskingParams>(
    'single',
    () => import('./Masking/EditCertificateImagePage'),
    { header: 'none', closedToLinks: true },
  ),
};
