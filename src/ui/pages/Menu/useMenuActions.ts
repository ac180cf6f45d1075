/*
 * Collects what the menu can do into one object of functions, keyed by action name. Some open a
 * page of the app, some an outside address, and the opinion asks for a text first. MainButtons and
 * MenuTab call them without arguments.
 */
import { device } from '@/platform/device';
import { useAppNavigation } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';
import { settings } from '@/settings';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { OpenControlledWebviewPage } from '@/ui/components/web/openers';
import { useDestinations } from '@/ui/hooks/useDestinations';
import { OpenURL } from '@/utils/openUrl';
import { authenticationTab } from '@/utils/tabs';
import { TAX_WEB_URL } from '@/utils/webAddresses';

import { useOpinion } from './useOpinion';

/** Where the menu leads. */
export function useMenuActions(user: LoginUser, showToast: ShowToast) {
  const navigation = useAppNavigation();
  const { id, userRole } = user;
  // Actions the entries use but this object does not spell out, such as 'searchTutors', come from
  // useDestinations. Names written below the spread win over equal ones in it.
  return {
    ...useDestinations(user),
    opinion: useOpinion(user, showToast),
    profile: () => navigation.navigate('MyProfilePage'),
    settings: () => navigation.navigate('SettingPage'),
    myIntroduction: () => navigation.navigate('MyLessonTutorDetailPage', {}),
    myRequests: () => navigation.navigate('MyLessonRequestListPage'),
    authentication: () =>
      navigation.navigate('AuthenticationPage', { initialTabIndex: authenticationTab.checks }),
    tutorParentBoard: () => navigation.navigate('CommunityGalleryTutorParentPage'),
    findingGuide: () => OpenURL(settings.guides.findStudents),
    teachingGuide: () => OpenURL(settings.guides.teaching),
    customerCentre: () => OpenURL(settings.customerCentre),
    // The member's id, role and system are appended directly, so TAX_WEB_URL has to end where a
    // query parameter can begin.
    tax: () =>
      OpenControlledWebviewPage(navigation, {
        title: '',
        uri: `${TAX_WEB_URL}userId=${id}&userRole=${userRole}&device=${device.systemName}`,
        headerShown: false,
      }),
  };
}

/**
 * Both types follow from the object above: a new action there can be used in the entries at once,
 * and a removed one fails the type check wherever it is still named.
 */
export type MenuActions = ReturnType<typeof useMenuActions>;
export type MenuAction = keyof MenuActions;
