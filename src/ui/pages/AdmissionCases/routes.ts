/*
 * Maps the page names of the admission cases to their screens, parameter types and header titles.
 * Each page is loaded through a dynamic import.
 */
import { screen } from '@/platform/navigation';

import type * as Params from './params';

/**
 * The keys are the names that navigate takes. needsOpener marks the routes whose parameters
 * require an onComplete callback.
 */
export const admissionCaseRoutes = {
  UniversityGalleryPage: screen('standard', () => import('./Browser/UniversityGalleryPage'), {
    title: '대학 합격사례',
  }),
  PassCaseExamplePage: screen<Params.PassCaseExampleParams>(
    'standard',
    () => import('./Department/PassCaseExamplePage'),
  ),
  PassCaseWritePage: screen<Params.PassCaseWriteParams>(
    'standard',
    () => import('./Form/PassCaseWritePage'),
    { title: '내 합격사례 등록', needsOpener: true },
  ),
  SearchUnivGradePage: screen<Params.SearchUnivGradeParams>(
    'standard',
    () => import('./Form/SearchUnivGradePage'),
    { title: '학번 선택', needsOpener: true },
  ),
  SearchUnivDeptPage: screen<Params.SearchUnivDeptParams>(
    'standard',
    () => import('./Form/SearchUnivDeptPage'),
    { title: '학과 검색', needsOpener: true },
  ),
};
