/*
 * Registers the pages of the tutor search, each with the type of its parameters and the way it
 * opens. The pages are given as functions around a dynamic import, so their code loads on demand.
 */
import { screen } from '@/platform/navigation';

import type * as Params from './params';

/**
 * The keys are the names that navigate takes, so a renamed key has to change at its callers and in
 * the inner steps as well. The names under news are fields of SearchLessonTutorParams and have to
 * match them. Pages marked needsOpener hand their result to an onComplete function, which only the
 * page that opened them can supply.
 */
export const tutorSearchRoutes = {
  SearchLessonTutorPage: screen<Params.SearchLessonTutorParams | undefined>(
    'standard',
    () => import('./SearchLessonTutorPage'),
    { news: ['_notification', 'landing', 'requestId'] },
  ),
  SearchLessonTutorFilterPage: screen<Params.TutorFilterParams>(
    'single',
    () => import('./Filter/SearchTutorFilterIndexPage'),
    {
      header: 'none',
      needsOpener: true,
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
    { needsOpener: true },
  ),
  SearchUniversityFilterMainPage: screen<Params.UniversityFilterParams>(
    'standard',
    () => import('./Filter/SearchUniversityFilterMainPage'),
    { needsOpener: true },
  ),
  SearchUniversityFilterPage: screen<Params.UniversityParams>(
    'standard',
    () => import('./Filter/SearchUniversityFilterPage'),
    { needsOpener: true },
  ),
  SearchMajorFilterPage: screen<Params.MajorParams>(
    'standard',
    () => import('./Filter/SearchMajorFilterPage'),
    { needsOpener: true },
  ),
  SearchPasscaseFilterPage: screen<Params.PasscaseParams>(
    'standard',
    () => import('./Filter/SearchPasscaseFilterPage'),
    { needsOpener: true },
  ),
  SearchFilterAgeModal: screen<Params.AgeParams>(
    'modal',
    () => import('./Filter/SearchFilterAgeModal'),
  ),
};
