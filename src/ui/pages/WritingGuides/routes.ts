/*
 * Ties one screen to its parameter type, title and a component module that is imported on demand.
 */
import { screen } from '@/platform/navigation';

import type { LongTextGuideParams } from './params';

export const writingGuideRoutes = {
  LongTextGuidePage: screen<LongTextGuideParams>('single', () => import('./LongTextGuidePage'), {
    title: '작성 가이드',
    needsOpener: true,
  }),
};
