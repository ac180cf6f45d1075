/*
 * Loads one class and sets its page up: header menu, title, and tabs chosen by useClassTabs for
 * the viewer's role. The class is fetched again on news in its chat room and on return to the
 * page. The review state is made once here and shared through ClassReviewContext, so the tabs read
 * the same one. A class still loading is drawn if one is held, but without the menu.
 */
import { useRoomNews } from '@/contexts/LiveChat';
import { useScreenParams } from '@/platform/navigation';
import { refreshClass, useEscrowClass } from '@/state/hooks/useEscrowClass';
import { useOnReturn } from '@/state/queries/useOnReturn';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { ButtonsWait } from '@/ui/components/buttons/TextButton';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { Text } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { HeaderTabView } from '@/ui/layouts/TabView';

import { isTutorEnding } from './classDetail';
import { ClassMenu } from './ClassMenu';
import { ClassTitle } from './ClassTitle';
import { ClassReviewContext, useClassReview } from './useClassReview';
import { useClassTabs } from './useClassTabs';

/** The other tabs are long: the shown one comes first. */
const DELAY_OF_OTHER_TABS = 500;

/** One class under safe payment, as its tutor or its parent sees it. */
export default function EscrowMyLessonDetailPage() {
  // These come from the route and may come from a link, so classId can be undefined and the tab
  // index can be a text.
  const { classId, initialTabIndex, landingSub } = useScreenParams<'EscrowMyLessonDetailPage'>();
  const { isTutor } = useLoginUser();
  const { toast, showToast } = usePageToast();
  const { class_, missing, isLoading } = useEscrowClass(classId);
  // The room id is unknown until the class is there, while the refresh goes by the classId from
  // the route.
  useRoomNews(class_?.offer?.chatRoomId, () => refreshClass(classId));
  // No card tells that a journal was confirmed.
  useOnReturn(() => refreshClass(classId));
  // Called before the class is known, so the hook has to accept an undefined one; so does
  // useClassTabs.
  const review = useClassReview(class_);
  const tabItems = useClassTabs({ classId, class_, isTutor, landingSub });

  // Both early returns stand below the hooks, which must run on each render in the same order.
  if (classId === undefined) return <MissingPage />;
  // Tests for the class and not for isLoading: a held class stays on screen during a refresh. With
  // none held the page is blank until `missing` tells of a failure.
  if (!class_) {
    return (
      <PageView>{missing && <NotLoaded {...missing} title="수업을 불러오지 못했어요" />}</PageView>
    );
  }
  // ButtonsWait gets isLoading for everything within the tabs, so buttons there can hold back
  // while the class may be out of date. The notice about a pending ending is for the tutor's side
  // only.
  return (
    <PageView toast={toast} toastPosition={toastPosition} style={styles.page}>
      {!isLoading && <ClassMenu class_={class_} showToast={showToast} />}
      {isTutor && isTutorEnding(class_) && (
        <Text style={styles.ending}>
          {'안심결제 해지 요청중입니다.\n학부모님께 확인 후 안심결제가 완전히 종료됩니다.'}
        </Text>
      )}
      <ButtonsWait value={isLoading}>
        <ClassReviewContext value={review}>
          <HeaderTabView
            // The class has got other tabs.
            key={tabItems.length}
            restarts
            tabItems={tabItems}
            tabHeader={<ClassTitle class_={class_} isTutor={isTutor} />}
            scrollable
            // A link brings it as a text.
            initialTabIndex={Number(initialTabIndex)}
            initialTabWaitingSeconds={DELAY_OF_OTHER_TABS}
            showToast={showToast}
          />
        </ClassReviewContext>
      </ButtonsWait>
    </PageView>
  );
}

/**
 * Made outside the component, so each render passes on the same object.
 */
const toastPosition = { b: 60 };
const styles = {
  page: Style({ p: 0 }),
  ending: Style({
    t: 'b2-r',
    px: 16,
    py: 12,
    tColor: Color.Grayscale_7,
    bgColor: Color.Grayscale_2,
  }),
};
