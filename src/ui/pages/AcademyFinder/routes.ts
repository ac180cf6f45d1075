/*
 * Declares the screens of the academy search, each with its page behind a dynamic import. The
 * detail screen is identified by its academy's id as text, or by `undefined` without one.
 */
import { screen } from '@/platform/navigation';

import type * as Params from './params';

export const academyFinderRoutes = {
  SearchAcademyPage: screen('standard', () => import('./SearchAcademyPage')),
  SelectSingleCityAddressPage: screen<Params.SingleCityParams>(
    'standard',
    () => import('./SelectSingleCityAddressPage'),
    { needsOpener: true },
  ),
  AcademyDetailForTuteePage: screen<Params.PartnerAcademyParams>(
    'standard',
    () => import('./Detail/AcademyDetailForTuteePage'),
    { getId: ({ params }) => params?._consulting?.id?.toString(), needsOpener: false },
  ),
};
