/*
 * Joins the tutor list, the bookmarks and the rankings as tabs of one page. Whether the member is
 * a tutor decides the title and the set of tabs, and tutors get no bookmarks. The tabs report
 * through the page's own toast, which they reach by showToast.
 */
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useNotificationLanding } from '@/platform/navigation/useNotificationLanding';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import TabView, { tabsInOrder } from '@/ui/layouts/TabView';
import { otherTutorsTab } from '@/utils/tabs';

import { BookmarkingTutorListTab } from './List/BookmarkingTutorListTab';
import { TutorListTab } from './List/TutorListTab';
import { TutorRankingTab } from './Ranking/TutorRankingTab';

const list = { name: '선생님 목록', contentTab: TutorListTab };
const bookmarks = { name: '찜한 선생님', contentTab: BookmarkingTutorListTab };
const ranking = { name: '선생님 랭킹', contentTab: TutorRankingTab };

/**
 * This order follows otherTutorsTab, while the one below is fixed by hand: 0 is the list, 1 the
 * bookmarks, 2 the ranking. The same moveTabIndex can therefore mean another tab for a tutor.
 */
const forTutors = tabsInOrder(otherTutorsTab, { list, ranking });
const forOthers = [list, bookmarks, ranking];

/** Where students and parents look for tutors, and where tutors read how others introduce themselves. */
export default function SearchLessonTutorPage() {
  const navigation = useAppNavigation();
  const params = useScreenParams<'SearchLessonTutorPage'>();
  const { isTutor } = useLoginUser();
  const { toast, showToast } = usePageToast();

  // Only this landing leads on to another page; with other values the reader stays here.
  useNotificationLanding(params, (landing) => {
    if (landing === 'my_lesson_request')
      navigation.navigate('MyLessonRequestListPage', { requestId: params.requestId });
  });

  const title = isTutor ? '다른 소개서 참고' : '과외선생님 찾기';
  return (
    // A frame keeps its first title, and after a reload of the browser the member comes later.
    <PageView key={title} title={title} style={page} toast={toast}>
      <TabView
        restarts
        tabItems={isTutor ? forTutors : forOthers}
        initialTabIndex={Number(params.moveTabIndex)}
        showToast={showToast}
      />
    </PageView>
  );
}

const page = Style({ p: 0 });
