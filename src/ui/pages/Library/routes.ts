/*
 * Ties the page names of the library to their screens, the types of their params and their
 * options. The pages sit behind `import()` functions, so their modules load when those are called,
 * not along with this map.
 */
import { screen } from '@/platform/navigation';

import type * as Params from './params';

/**
 * `needsOpener` is true for the pages whose params hold callbacks, `onSave` or `onComplete`, and
 * false for the list and the detail, whose params are plain data. The detail page takes its id
 * from its content, so file 42 gets '42'; missing params or a missing id give undefined.
 */
export const libraryRoutes = {
  LearningContentMainPage: screen('standard', () => import('./Home/LearningContentMainPage')),
  LearningContentListPage: screen<Params.LearningContentListParams>(
    'standard',
    () => import('./List/LearningContentListPage'),
    { needsOpener: false },
  ),
  LearningContentDetailPage: screen<Params.LearningContentDetailParams>(
    'standard',
    () => import('./Detail/LearningContentDetailPage'),
    { getId: ({ params }) => params?.content?.id?.toString(), needsOpener: false },
  ),
  LearningContentCartPage: screen('standard', () => import('./Cart/LearningContentCartPage')),
  SearchLearningContentPage: screen(
    'standard',
    () => import('./Search/SearchLearningContentPage'),
    { header: 'none' },
  ),
  LearningContentReviewPage: screen<Params.ContentReviewParams>(
    'standard',
    () => import('./Reviews/LearningContentReviewPage'),
    { needsOpener: true },
  ),
  LearningContentSellingGuidePage: screen(
    'standard',
    () => import('./Selling/LearningContentSellingGuidePage'),
    { header: 'single' },
  ),
  SelectSingleLearningContentCategoryPage: screen<Params.CategoryPickerParams>(
    'standard',
    () => import('./Categories/SelectSingleLearningContentCategoryPage'),
    { needsOpener: true },
  ),
  SelectMultipleLearningContentCategoryPage: screen<Params.CategoryPickerParams>(
    'standard',
    () => import('./Categories/SelectMultipleLearningContentCategoryPage'),
    { needsOpener: true },
  ),
};
