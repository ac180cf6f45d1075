import { screen } from '@/platform/navigation';

import * as MainPage from './MainPage';
import type { MainPageParams } from './params';

export const mainRoutes = {
  // Nearly every start shows this page, so its file comes with the app's own.
  MainPage: screen<MainPageParams | undefined>('standard', () => MainPage, {
    header: 'none',
  }),
};
