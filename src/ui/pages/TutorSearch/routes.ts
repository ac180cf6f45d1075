import { screen } from '@/platform/navigation';

import type * as Params from './params';

/** These hand a choice to the page beneath them. */
export const tutorFilterRoutes = {
  SearchLessonTutorFilterPage: screen<Params.TutorFilterParams>(
    'single',
    () => import('./Filter/SearchTutorFilterIndexPage'),
    {
      header: 'none',
      inner: {
        first: 'SearchTutorFilterIndexPage',
        steps: [
          'SelectMultipleSubjectPage',
          'SelectMultipleCityAddressPage',
          'SearchUniversityFilterMainPage',
          'SearchUniversityFilterPage',
          'SearchMajorFilterPage',
          'SearchPasscaseFilterPage',
          'SearchSchoolPage',
          'SearchLessonTutorSubjectPage',
        ],
      },
    },
  ),
  SearchLessonTutorSubjectPage: screen<Params.SubjectFilterParams>(
    'standard',
    () => import('./Filter/SearchLessonTutorSubjectPage'),
  ),
  SearchUniversityFilterMainPage: screen<Params.UniversityFilterParams>(
    'standard',
    () => import('./Filter/SearchUniversityFilterMainPage'),
  ),
  SearchUniversityFilterPage: screen<Params.UniversityParams>(
    'standard',
    () => import('./Filter/SearchUniversityFilterPage'),
  ),
  SearchMajorFilterPage: screen<Params.MajorParams>(
    'standard',
    () => import('./Filter/SearchMajorFilterPage'),
  ),
  SearchPasscaseFilterPage: screen<Params.PasscaseParams>(
    'standard',
    () => import('./Filter/SearchPasscaseFilterPage'),
  ),
  SearchFilterAgeModal: screen<Params.AgeParams>(
    'modal',
    () => import('./Filter/SearchFilterAgeModal'),
  ),
};

export const tutorSearchRoutes = {
  SearchLessonTutorPage: screen<Params.SearchLessonTutorParams | undefined>(
    'standard',
    () => import('./SearchLessonTutorPage'),
  ),
  ...tutorFilterRoutes,
};
