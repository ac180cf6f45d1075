/*
 * Opens the boards and the salons by name, so that callers need not know the route names. Each
 * function passes its optional params on unchanged, and the route name has to match a key of
 * `communityRoutes`.
 */
import type { AppNavigation } from '@/platform/navigation';

import type { BoardParams, SalonsParams, TutorBoardParams } from './params';

export const goTutorCommunity = (navigation: AppNavigation, params?: TutorBoardParams) =>
  navigation.navigate('CommunityGalleryTutorPage', params);
export const goMentoringCommunity = (navigation: AppNavigation, params?: BoardParams) =>
  navigation.navigate('CommunityGalleryMentoringPage', params);
export const goTutorParentCommunity = (navigation: AppNavigation, params?: BoardParams) =>
  navigation.navigate('CommunityGalleryTutorParentPage', params);
export const goTuteeSalon = (navigation: AppNavigation, params?: BoardParams) =>
  navigation.navigate('CommunityGalleryTuteePage', params);
export const goParentSalon = (navigation: AppNavigation, params?: SalonsParams) =>
  navigation.navigate('CommunitySalonPage', params);
