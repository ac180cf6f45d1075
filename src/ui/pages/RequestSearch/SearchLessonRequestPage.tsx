/*
 * Shows tutors three tabs of requests, and students and parents a single list without tabs. The
 * params choose the first tab, or, after a notification, lead on to a request or to a tab of the
 * tutor's own introduction. One toast belongs to the page, and TabView gets `showToast` for the
 * tabs.
 */
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useNotificationLanding } from '@/platform/navigation/useNotificationLanding';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import TabView from '@/ui/layouts/TabView';
import { introductionTab } from '@/utils/tabs';

import { RequestListTab } from './List/RequestListTab';
import { BookmarkedRequestListTab } from './Members/BookmarkedRequestListTab';
import { OfferingRequestListTab } from './Offers/OfferingRequestListTab';

/**
 * `type` is matched with the param of the same name, so 'bookmarked' opens the second tab, at
 * index 1.
 */
const tabs = [
  { type: 'all', name: '학생 목록', contentTab: RequestListTab },
  { type: 'bookmarked', name: '나를 찜한', contentTab: BookmarkedRequestListTab },
  { type: 'offering', name: '내가 제안한', contentTab: OfferingRequestListTab },
];

/**
 * The same param has a second reading: after the landing 'my_lesson_tutor' it names a tab of the
 * introduction. Words not listed here lead to the settings tab.
 */
const introductionTabOf: Record<string, number> = {
  profile: introductionTab.tutorInformation,
  review_and_reputation: introductionTab.reviews,
  matching_career: introductionTab.careers,
  etc_career: introductionTab.otherCareers,
};

/** Where tutors look for students, and where students and parents see what others ask for. */
export default function SearchLessonRequestPage() {
  const navigation = useAppNavigation();
  const params = useScreenParams<'SearchLessonRequestPage'>();
  const { isTuteeParent } = useLoginUser();
  const { toast, showToast } = usePageToast();
  const { type = '', requestId } = params;

  // Has to stay above the early return below, since React needs the same hooks in the same order
  // at each render.
  useNotificationLanding(params, (landing) => {
    // Without an id there is no request to open, and the page stays as it is. With one, the detail
    // page gets a record that holds nothing but the id.
    if (landing === 'lesson_request' && requestId)
      navigation.navigate('LessonRequestDetailPage', { lessonRequest: { id: requestId } });
    if (landing === 'my_lesson_tutor')
      navigation.navigate('MyLessonTutorDetailPage', {
        initialTabIndex: introductionTabOf[type] ?? introductionTab.settings,
        division: 1,
      });
  });

  // The tabs for bookmarks and offers are about the tutor's own dealings, so they have no place
  // here.
  if (isTuteeParent) {
    // The key differs from that of the page below, so React mounts a new frame when the role
    // becomes known instead of updating the old one.
    return (
      // A frame keeps its first title, and after a reload of the browser the member comes later.
      <PageView key="others" title="다른 학생학부모 목록" style={styles.page}>
        <RequestListTab />
      </PageView>
    );
  }
  return (
    <PageView title="과외학생 찾기" isGrey style={styles.page} toast={toast}>
      <TabView
        restarts
        tabItems={tabs}
        initialTabIndex={tabs.findIndex((tab) => tab.type === type)}
        showToast={showToast}
        style={styles.tabs}
      />
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  tabs: Style({ bgColor: Color.Grayscale_1 }),
};
