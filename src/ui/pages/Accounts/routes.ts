import { screen } from '@/platform/navigation';

import type { LoginByPhoneParams } from './params';

/** From the login to the withdrawal. None of it begins with a link. */
export const accountRoutes = {
  LoginByPhonePage: screen<LoginByPhoneParams | undefined>(
    'standard',
    () => import('./Login/LoginByPhonePage'),
    { title: '로그인/회원가입', closedToLinks: true },
  ),
};
