/*
 * Declares the screens of the request search, tying each name to the type of its params, a kind of
 * presentation and a loader. The loaders use dynamic `import()`, so this table doesn't import the
 * pages up front.
 */
import { screen } from '@/platform/navigation';

import type * as Params from './params';

/**
 * The names are those that `navigate` and the params hooks use, so a rename has to reach them too.
 */
export const requestSearchRoutes = {
  SearchLessonRequestPage: screen<Params.SearchLessonRequestParams | undefined>(
    'standard',
    () => import('./SearchLessonRequestPage'),
    { news: ['_notification', 'landing', 'requestId'] },
  ),
  SearchLessonRequestFilterPage: screen<Params.RequestFilterParams>(
    'single',
    () => import('./Filter/SearchTuteeFilterIndexPage'),
    {
      header: 'none',
      needsOpener: true,
      inner: {
        first: 'SearchTuteeFilterIndexPage',
        steps: ['SelectMultipleSubjectPage', 'SelectMultipleTownAddressPage'],
      },
    },
  ),
  SelectLessonRequestAuthModal: screen<Params.RequestAuthParams>(
    'modal',
    () => import('./Filter/SelectLessonRequestAuthModal'),
  ),
  SelectUserLessonRequestModal: screen<Params.SelectUserLessonRequestParams>(
    'modal',
    () => import('./Members/SelectUserLessonRequestModal'),
  ),
};
