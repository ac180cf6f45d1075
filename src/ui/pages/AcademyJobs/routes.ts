/*
 * Registers the screens of the academy jobs by name. Each one has a way of being presented, a
 * function that imports its page when called, and options for how it may be opened. The parameter
 * types from params tie what a caller passes to what the page reads.
 */
import { screen } from '@/platform/navigation';

import type * as Params from './params';

/**
 * The keys are the names that callers navigate to and that pages use to read their parameters, so
 * a new name must be changed there too. Pages with needsOpener set to true take an onComplete
 * function, which a link cannot carry; those with false have only optional callbacks or none. On
 * the detail pages getId tells one job or academy from another, and yields undefined when the
 * parameters are missing.
 */
export const academyJobRoutes = {
  SearchJobOfferPage: screen('standard', () => import('./Board/SearchJobOfferPage')),
  SearchJobOfferFilterPage: screen<Params.JobOfferFilterParams>(
    'single',
    () => import('./Filter/SearchJobOfferFilterIndexPage'),
    {
      header: 'none',
      needsOpener: true,
      inner: {
        first: 'SearchTuteeFilterIndexPage',
        steps: ['SelectMultipleCityAddressPage', 'SelectMultipleAcademySubjectPage'],
      },
    },
  ),
  SelectMultipleAcademySubjectPage: screen<Params.AcademySubjectsParams>(
    'standard',
    () => import('./Filter/SelectMultipleAcademySubjectPage'),
    { needsOpener: true },
  ),
  SelectJobOfferSalaryTypeModal: screen<Params.SalaryTypesParams>(
    'modal',
    () => import('./Filter/SelectJobOfferSalaryTypeModal'),
  ),
  // Only links open it.
  SearchFilterJobOfferAddressPage: screen<Params.JobOfferAddressParams>(
    'standard',
    () => import('./Filter/SearchFilterJobOfferAddressPage'),
    { needsOpener: false },
  ),
  JobOfferDetailPage: screen<Params.JobOfferDetailParams>(
    'standard',
    () => import('./Detail/JobOfferDetailPage'),
    { getId: ({ params }) => params?.jobOffer?.job_offer_id?.toString(), needsOpener: false },
  ),
  AcademyDetailPage: screen<Params.AcademyDetailParams>(
    'standard',
    () => import('./Academy/AcademyDetailPage'),
    { getId: ({ params }) => params?.academy?.academy_id, needsOpener: false },
  ),
  JobOfferFormPage: screen<Params.JobOfferFormParams>(
    'single',
    () => import('./Application/JobOfferFormPage'),
    { needsOpener: true },
  ),
  JobOfferBookmarkPage: screen<Params.JobOfferBookmarkParams>(
    'single',
    () => import('./Application/JobOfferBookmarkPage'),
    { needsOpener: true },
  ),
  // Only links open it.
  NeedTutorIntroductionForAcademyModal: screen(
    'modal',
    () => import('./Application/NeedTutorIntroductionForAcademyModal'),
    { needsOpener: false },
  ),
};
