/*
 * Ties route names to their pages; each import() sits in a function, so a page's module isn't
 * requested until that function is called.
 */
import { screen } from '@/platform/navigation';

import type { SafetyNumberGuideParams } from './params';

export const myInfoRoutes = {
  MyProfilePage: screen('standard', () => import('./MyProfilePage')),
  ModifyMyProfilePage: screen('standard', () => import('./Edit/ModifyMyProfilePage')),
  SafetyNumberGuidePage: screen<SafetyNumberGuideParams | undefined>(
    'single',
    () => import('./SafetyNumberGuidePage'),
    { needsOpener: false },
  ),
};
