/*
 * Ties each benefit screen's name to its parameter type, its kind of presentation and a function
 * that imports its page. The imports stand inside functions, so loading this table does not load
 * the pages.
 */
import { screen } from '@/platform/navigation';

import type * as Params from './params';

/**
 * The keys are the names given to `navigate`, so renaming one means changing its calls, too. The
 * routes closed to links take objects, elements or callbacks as parameters, which the text of a
 * link cannot carry.
 */
export const benefitRoutes = {
  MyMembershipPage: screen<Params.MyMembershipParams | undefined>(
    'standard',
    () => import('./MyMembership/MyMembershipPage'),
  ),
  MembershipBenefitPage: screen<Params.MembershipBenefitParams>(
    'standard',
    () => import('./Hub/MembershipBenefitPage'),
  ),
  ApplyForNameCardPage: screen<Params.BenefitLevelParams>(
    'standard',
    () => import('./NameCard/ApplyForNameCardPage'),
  ),
  ApplyForNameCardFormPage: screen<Params.NameCardFormParams>(
    'standard',
    () => import('./NameCard/ApplyForNameCardFormPage'),
    { header: 'both', closedToLinks: true },
  ),
  ApplyForBusAdvertisementPage: screen<Params.BenefitLevelParams>(
    'standard',
    () => import('./Guides/ApplyForBusAdvertisementPage'),
  ),
  BenefitDetailPage: screen<Params.BenefitDetailParams>(
    'standard',
    () => import('./Guides/BenefitDetailPage'),
    { closedToLinks: true },
  ),
  SelectNameCardBottomSheetModal: screen<Params.SelectNameCardParams>(
    'modal',
    () => import('./NameCard/SelectNameCardBottomSheetModal'),
    { closedToLinks: true },
  ),
  SimpleBottomSheetModal: screen<Params.SimpleBottomSheetParams>(
    'modal',
    () => import('./Hub/SimpleBottomSheetModal'),
    { closedToLinks: true },
  ),
};
