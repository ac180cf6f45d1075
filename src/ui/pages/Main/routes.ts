import { screen } from '@/platform/navigation';

import type { MainPageParams } from './params';

export const mainRoutes = {
  MainPage: screen<MainPageParams | undefined>('standard', () => import('./MainPage'), {
    header: 'none',
  }),
};
