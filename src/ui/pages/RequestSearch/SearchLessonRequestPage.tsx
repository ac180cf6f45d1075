import { useAppNavigation, useOpenings, useScreenParams } from '@/platform/navigation';
import { useNotificationLanding } from '@/platform/navigation/useNotificationLanding';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import TabView from '@/ui/layouts/TabView';
import { introductionTab } from '@/ui/pages/MyIntroduction';

import { RequestListTab } from './List/RequestListTab';
import { BookmarkedRequestListTab } from './Members/BookmarkedRequestListTab';
import { OfferingRequestListTab } from './Offers/OfferingRequestListTab';

const tabs = [
  { name: '학생 목록', contentTab: RequestListTab },
  { name: '나를 찜한', contentTab: BookmarkedRequestListTab },
  { name: '내가 제안한', contentTab: OfferingRequestListTab },
];
const tabOf: Record<string, number> = { bookmarked: 1, offering: 2 };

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
  const openings = useOpenings();
  const { isTuteeParent } = useLoginUser();
  const { toast, showToast } = usePageToast();
  const { type = '', requestId } = params;

  useNotificationLanding(params, (landing) => {
    if (landing === 'lesson_request' && requestId)
      navigation.navigate('LessonRequestDetailPage', { lessonRequest: { id: requestId } });
    if (landing === 'my_lesson_tutor')
      navigation.navigate('MyLessonTutorDetailPage', {
        initialTabIndex: introductionTabOf[type] ?? 0,
        division: 1,
      });
  });

  if (isTuteeParent) {
    return (
      <PageView title="다른 학생학부모 목록" style={styles.page}>
        <RequestListTab />
      </PageView>
    );
  }
  return (
    <PageView title="과외학생 찾기" isGrey style={styles.page} toast={toast}>
      <TabView
        key={openings}
        tabItems={tabs}
        initialTabIndex={tabOf[type] ?? 0}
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
