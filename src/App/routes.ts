/*
 * Joins the route rows of the features into one table, from which both the running app and the
 * type checker take their screen names. RootStack draws one screen for each row, and it and
 * InnerStack ask rowOf for a row when they hold only a name. The rows are spread in order, so if
 * two features used the same name, the later row would silently replace the earlier one. The
 * parameter types are derived from the same table, so a new row reaches them without a second
 * list.
 */
import { type RouteParams, type RouteRow, screen } from '@/platform/navigation';
import { componentRoutes } from '@/ui/components/routes';
import { academyFinderRoutes } from '@/ui/pages/AcademyFinder/routes';
import { academyJobRoutes } from '@/ui/pages/AcademyJobs/routes';
import { accountRoutes } from '@/ui/pages/Accounts/routes';
import { admissionCaseRoutes } from '@/ui/pages/AdmissionCases/routes';
import { authenticationRoutes } from '@/ui/pages/Authentication/routes';
import { benefitRoutes } from '@/ui/pages/Benefits/routes';
import { cashRoutes } from '@/ui/pages/Cash/routes';
import { chatRoutes } from '@/ui/pages/Chat/routes';
import { communityRoutes } from '@/ui/pages/Community/routes';
import { dealRoutes } from '@/ui/pages/Deals/routes';
import { inspectionRoutes } from '@/ui/pages/Inspection/routes';
import { journalRoutes } from '@/ui/pages/Journals/routes';
import { lessonOfferRoutes } from '@/ui/pages/LessonOffers/routes';
import { lessonRequestRoutes } from '@/ui/pages/LessonRequests/routes';
import { libraryRoutes } from '@/ui/pages/Library/routes';
import type { MainTabParams } from '@/ui/pages/Main/params';
import { mainRoutes } from '@/ui/pages/Main/routes';
import { myInfoRoutes } from '@/ui/pages/MyInfo/routes';
import { myIntroductionRoutes } from '@/ui/pages/MyIntroduction/routes';
import { noticeRoutes } from '@/ui/pages/Notices/routes';
import { partnerRoutes } from '@/ui/pages/Partners/routes';
import { paymentRequestRoutes } from '@/ui/pages/PaymentRequests/routes';
import { paymentRoutes } from '@/ui/pages/Payments/routes';
import { pickerRoutes } from '@/ui/pages/Pickers/routes';
import { reportRoutes } from '@/ui/pages/Reports/routes';
import { requestSearchRoutes } from '@/ui/pages/RequestSearch/routes';
import { reviewRoutes } from '@/ui/pages/Reviews/routes';
import { safeClassRoutes } from '@/ui/pages/SafeClasses/routes';
import { safePlaceRoutes } from '@/ui/pages/SafePlaces/routes';
import { schoolRoutes } from '@/ui/pages/Schools/routes';
import { settingRoutes } from '@/ui/pages/Settings/routes';
import { tutorDetailRoutes } from '@/ui/pages/TutorDetail/routes';
import { tutorSearchRoutes } from '@/ui/pages/TutorSearch/routes';
import { writingGuideRoutes } from '@/ui/pages/WritingGuides/routes';

// The condition is known when the scripts are built, so a release holds nothing of the gallery.
const developmentRoutes: object = __DEV__
  ? { gallery: screen('standard', () => import('@/ui/gallery/GalleryPage'), { title: '갤러리' }) }
  : {};

/** Every screen of the app: the sum of the rows that the features list. */
export const routes = {
  ...componentRoutes,
  ...academyFinderRoutes,
  ...academyJobRoutes,
  ...accountRoutes,
  ...authenticationRoutes,
  ...inspectionRoutes,
  ...mainRoutes,
  ...pickerRoutes,
  ...lessonRequestRoutes,
  ...lessonOfferRoutes,
  ...myIntroductionRoutes,
  ...schoolRoutes,
  ...libraryRoutes,
  ...cashRoutes,
  ...partnerRoutes,
  ...benefitRoutes,
  ...tutorSearchRoutes,
  ...requestSearchRoutes,
  ...tutorDetailRoutes,
  ...writingGuideRoutes,
  ...chatRoutes,
  ...dealRoutes,
  ...safeClassRoutes,
  ...safePlaceRoutes,
  ...paymentRequestRoutes,
  ...paymentRoutes,
  ...journalRoutes,
  ...reviewRoutes,
  ...settingRoutes,
  ...myInfoRoutes,
  ...noticeRoutes,
  ...reportRoutes,
  ...admissionCaseRoutes,
  ...communityRoutes,
  ...developmentRoutes,
};

/**
 * The cast takes any string, so the return type holds only for names in the table. For another
 * name the lookup gives undefined, and reading its group then throws.
 */
export const rowOf = (name: string): RouteRow => routes[name as keyof typeof routes];

/**
 * The development rows are typed as a plain object, so spreading them adds no key to this type:
 * gallery may be in the table at run time, but typed navigation does not know it.
 */
export type RootParams = RouteParams<typeof routes>;

/**
 * React Navigation takes this global interface as the default for hooks and links that are given
 * no type of their own. The tabs' params are joined to those of the table, and a name in both with
 * conflicting types would not compile.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootParams, MainTabParams {}
  }
}
