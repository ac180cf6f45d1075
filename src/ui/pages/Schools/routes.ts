/*
 * Ties the names of the four school pages to their parameter types and loaders. Each page is
 * behind a dynamic import, so its module is loaded only on demand. All are marked `needsOpener`,
 * and their parameters carry callbacks that only an opening page can supply.
 */
import { screen } from '@/platform/navigation';

import type * as Params from './params';

export const schoolRoutes = {
  SearchSchoolPage: screen<Params.SearchSchoolParams>(
    'standard',
    () => import('./SearchSchoolPage'),
    { needsOpener: true },
  ),
  SelectUniversityPage: screen<Params.SelectUniversityParams>(
    'standard',
    () => import('./SelectUniversityPage'),
    { title: '대학 검색', needsOpener: true },
  ),
  SelectUniversityDepartmentPage: screen<Params.SelectUniversityDepartmentParams>(
    'standard',
    () => import('./SelectUniversityDepartmentPage'),
    { needsOpener: true },
  ),
  RegisterUniversityPage: screen<Params.RegisterUniversityParams>(
    'single',
    () => import('./RegisterUniversityPage'),
    { needsOpener: true },
  ),
};
