import { screen } from '@/platform/navigation';

import type { LongTextFormParams } from './params';

export const pickerRoutes = {
  LongTextFormPage: screen<LongTextFormParams>('standard', () => import('./LongTextFormPage')),
};
