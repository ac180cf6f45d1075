import { screen } from '@/platform/navigation';

export const authenticationRoutes = {
  NeedTutoringAuthenticationModal: screen(
    'modal',
    () => import('./NeedTutoringAuthenticationModal'),
  ),
};
