/*
 * Declares the screens for offers and consultations, pairing each with its way of presentation and
 * a loader for its module. The loaders are functions around `import()`, so a page's code is
 * requested when its loader is called and not when this table is read.
 */
import { screen } from '@/platform/navigation';

import type * as Params from './params';

/**
 * The keys are the names that `useCheckedParams` is given in the pages, so renaming one means
 * changing those uses too.
 */
export const lessonOfferRoutes = {
  LessonOfferFormPage: screen<Params.LessonOfferFormParams>(
    'single',
    () => import('./LessonOfferFormPage'),
    { needsOpener: true },
  ),
  LessonOfferBookmarkPage: screen<Params.LessonOfferBookmarkParams>(
    'single',
    () => import('./Bookmark/LessonOfferBookmarkPage'),
    { needsOpener: true },
  ),
  SelectLessonSubjectModal: screen<Params.SelectLessonSubjectParams>(
    'modal',
    () => import('./SelectLessonSubjectModal'),
    { header: 'hidden' },
  ),
  SelectLessonRequestModal: screen<Params.SelectLessonRequestParams>(
    'modal',
    () => import('./SelectLessonRequestModal'),
  ),
  // Only links open it.
  NeedLessonRequestModal: screen('modal', () => import('./NeedLessonRequestModal'), {
    needsOpener: false,
  }),
  NeedCertiCompleteModal: screen<Params.NeedCertiCompleteParams>(
    'modal',
    () => import('./NeedCertiCompleteModal'),
  ),
  LessonOfferCompleteModal: screen<Params.LessonOfferCompleteParams>(
    'modal',
    () => import('./LessonOfferCompleteModal'),
  ),
};
