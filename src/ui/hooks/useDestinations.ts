/*
 * Gathers the places a member can be sent to as an object of functions that take no arguments.
 * Most of them navigate at once. The predictor, the help centre and the place search first load
 * their code on demand, and the predictor also asks the server which page fits. Since the member
 * may move on during such a wait, these three check that the screen is still focused before they
 * open anything.
 */
import { useMemo } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';
import { settings } from '@/settings';
import { OpenURL } from '@/utils/openUrl';
import { benefitsTab, otherTutorsTab, tutorSquareTab } from '@/utils/tabs';

import { goMyLessonListPage } from './goMyLessonListPage';
import { useSearchLesson } from './useSearchLesson';

// Who presses at once waits for them; else they have come with the rest of the home.
const webOpeners = () => import('@/ui/components/web/openers');
const userApi = () => import('@/services/UserApiService');
const placeOpeners = () => import('@/ui/components/ads/openSafeTutoringPlaceSearch');

/** Where the home, the menu and their notifications lead. */
export function useDestinations(user: LoginUser) {
  const navigation = useAppNavigation();
  const { goSearchRequest, goSearchTutor } = useSearchLesson(navigation);
  const { id, userRole } = user;

  // The object stays the same between draws until the navigation, the search functions, the id or
  // the role changes, so it can serve as a dependency or a prop.
  return useMemo(() => {
    async function openPredictor() {
      const { UserApiService } = await userApi();
      const answer = await UserApiService.getConsultingIsVisited(id);
      const { OpenCommonWebviewPage } = await webOpeners();
      // This check comes after the last wait, so nothing can change between it and the opening. A
      // failed answer opens nothing, because the right page is then unknown.
      if (!answer.isSuccess || !navigation.isFocused()) return;
      // A member with id 7 who has visited before gets `/calc/main?userId=7`; on a first visit it
      // is `/calc/my/grade?userId=7`.
      const page = answer.isVisited ? '/calc/main' : '/calc/my/grade';
      const uri = `${settings.servers.ConsultingWebServer}${page}?userId=${id}`;
      OpenCommonWebviewPage(navigation, { uri, headerShown: false });
    }

    async function openHelp() {
      const { OpenHelpCentre } = await webOpeners();
      if (navigation.isFocused()) OpenHelpCentre(navigation, userRole);
    }
    async function openPlaces() {
      const { openSafeTutoringPlaceSearch } = await placeOpeners();
      if (navigation.isFocused()) await openSafeTutoringPlaceSearch(navigation);
    }

    return {
      // The wrapper drops whatever the caller passes, such as a press event, which would otherwise
      // reach `goSearchRequest` as its argument.
      searchRequests: () => goSearchRequest(),
      searchTutors: () => goSearchTutor(),
      otherTutors: () => goSearchTutor(otherTutorsTab.list),
      tutorRanking: () => goSearchTutor(otherTutorsTab.ranking),
      myLessons: () => goMyLessonListPage(navigation),
      mySafePaymentLessons: () => goMyLessonListPage(navigation, { mainTab: 'escrow' }),
      safePlaces: () => void openPlaces(),
      predictor: () => void openPredictor(),
      tutorSquare: () => navigation.navigate('CommunityGalleryTutorPage'),
      tutorSquareBest: () =>
        navigation.navigate('CommunityGalleryTutorPage', { initialTabIndex: tutorSquareTab.best }),
      mentoring: () => navigation.navigate('CommunityGalleryMentoringPage', {}),
      salon: () => navigation.navigate('CommunitySalonPage', {}),
      tuteeSquare: () => navigation.navigate('CommunityGalleryTuteePage', {}),
      admissionCases: () => navigation.navigate('UniversityGalleryPage'),
      lectures: () => OpenURL(settings.lectures.page),
      learningContent: () => navigation.navigate('LearningContentMainPage'),
      benefits: () =>
        navigation.navigate('MembershipBenefitPage', { tabIndex: benefitsTab.levels }),
      academyJobs: () => navigation.navigate('SearchJobOfferPage'),
      help: () => void openHelp(),
    };
  }, [navigation, goSearchRequest, goSearchTutor, id, userRole]);
}

/**
 * Derived from the hook's return value, so a destination that is added or renamed above changes
 * both types with it.
 */
export type Destinations = ReturnType<typeof useDestinations>;
export type Destination = keyof Destinations;
