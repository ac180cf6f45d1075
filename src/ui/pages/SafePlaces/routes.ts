/*
 * Registers the pages about safe places by name, each with its way of opening and the type of its
 * params. Pages are imported through functions, so their code is loaded only when asked for.
 */
import { screen } from '@/platform/navigation';

import type * as Params from './params';

/**
 * The names are what `navigate` is called with, so renaming one means changing its callers too.
 * The detail page is identified by its place: id 12 gives "12", and a place without an id gives
 * undefined. The two forms that attach pictures are marked `takesPhotos`.
 */
export const safePlaceRoutes = {
  SafeTutoringPlaceDescriptionPage: screen(
    'standard',
    () => import('./Intro/SafeTutoringPlaceDescriptionPage'),
  ),
  SafeTutoringPlaceGuidePage: screen('single', () => import('./Intro/SafeTutoringPlaceGuidePage')),
  SafeTutoringPlaceSearchPage: screen<object | undefined>(
    'standard',
    () => import('./Map/SafeTutoringPlaceSearchPage'),
  ),
  SafeTutoringPlaceFilterPage: screen<Params.PlaceFilterParams>(
    'standard',
    () => import('./Filter/SafeTutoringPlaceFilterIndexPage'),
    {
      header: 'none',
      needsOpener: true,
      inner: { first: 'SafeTutoringPlaceFilterIndexPage', steps: ['SelectSingleAddressPage'] },
    },
  ),
  SelectHourRangeModal: screen<Params.HourRangeParams>(
    'modal',
    () => import('./Filter/SelectHourRangeModal'),
  ),
  SafeTutoringPlaceDetailPage: screen<Params.PlaceDetailParams>(
    'standard',
    () => import('./Detail/SafeTutoringPlaceDetailPage'),
    { getId: ({ params }) => params?.safePlaceItem?.id?.toString(), needsOpener: false },
  ),
  SafeTutoringPlaceReviewFormPage: screen<Params.PlaceReviewParams>(
    'standard',
    () => import('./Reviews/SafeTutoringPlaceReviewFormPage'),
    { needsOpener: true, takesPhotos: true },
  ),
  SafeTutoringPlaceSuggestPage: screen<Params.PlaceReportParams>(
    'standard',
    () => import('./Report/SafeTutoringPlaceSuggestPage'),
    { needsOpener: true, takesPhotos: true },
  ),
};
