import { screen } from '@/platform/navigation';

import type * as Params from './params';

export const schoolRoutes = {
  SearchSchoolPage: screen<Params.SearchSchoolParams>(
    'standard',
    () => import('./SearchSchoolPage'),
  ),
  SelectUniversityPage: screen<Params.SelectUniversityParams>(
    'standard',
    () => import('./SelectUniversityPage'),
    { title: '대학 검색' },
  ),
  SelectUniversityDepartmentPage: screen<Params.SelectUniversityDepartmentParams>(
    'standard',
    () => import('./SelectUniversityDepartmentPage'),
  ),
  RegisterUniversityPage: screen<Params.RegisterUniversityParams>(
    'single',
    () => import('./RegisterUniversityPage'),
  ),
};
