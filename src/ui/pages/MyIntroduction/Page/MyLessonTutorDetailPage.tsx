/*
 * Shows the tutor's own introduction as tabs beneath a profile header. `useMyLessonTutor` brings
 * the record together with the outcome of the load, and separate conditions then show the tabs, an
 * invitation to begin, or a notice of failure. Two rule checks on the record decide which tabs get
 * a badge.
 */
import { useMemo } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import {
  ValidateLessonTutorClassInformation,
  ValidateLessonTutorUserInformation,
} from '@/rules/tutor';
import { MyLessonTutorDetailState } from '@/state/atoms/lessons';
import { useMyLessonTutor } from '@/state/hooks/useMyLessonTutor';
import { store } from '@/state/store';
import { Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { TIME_TO_READ } from '@/ui/components/toast/timeToRead';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { HeaderTabView } from '@/ui/layouts/TabView';

import { HeaderButtons } from './HeaderButtons';
import { NoIntroduction } from './NoIntroduction';
import { ProfileHeaderFormView } from './ProfileHeaderFormView';
import { introductionTabs } from './tabs';

/** The other tabs are long: the shown one comes first. */
const DELAY_OF_OTHER_TABS = 500;

export default function MyLessonTutorDetailPage() {
  const navigation = useAppNavigation();
  const { initialTabIndex, detail } = useScreenParams<'MyLessonTutorDetailPage'>();
  const { toast, showToast } = usePageToast();
  // The atom is read from the store when the callback runs, not from a render, so the check sees
  // what is held at that moment. With nothing held, the page goes back only after `TIME_TO_READ`,
  // which leaves the message on screen first.
  const { lessonTutor, hasNone, missing, refetch } = useMyLessonTutor(true, (message) => {
    // What is on the screen already stays there.
    if (message && !store.get(MyLessonTutorDetailState))
      setTimeout(navigation.goBack, TIME_TO_READ);
  });

  // Until the record is there both rules are called with undefined, so they have to accept it.
  const isClassComplete = ValidateLessonTutorClassInformation(lessonTutor?.classInfo).isSuccess;
  const isTutorComplete = ValidateLessonTutorUserInformation(lessonTutor).isSuccess;
  // Depends on the two results, not on the record: an edit that changes neither keeps the same tab
  // array.
  const tabItems = useMemo(
    () => introductionTabs({ detail, isClassComplete, isTutorComplete }),
    [detail, isClassComplete, isTutorComplete],
  );

  return (
    <PageView title="내 소개서 관리" toast={toast} style={styles.page}>
      <HeaderButtons lessonTutor={lessonTutor} />
      {lessonTutor && (
        <HeaderTabView
          restarts
          tabItems={tabItems}
          tabHeader={<ProfileHeaderFormView />}
          tabHeaderDivider
          scrollable
          // A link brings it as a text.
          initialTabIndex={Number(initialTabIndex)}
          initialTabWaitingSeconds={DELAY_OF_OTHER_TABS}
          showToast={showToast}
        />
      )}
      {hasNone && <NoIntroduction reload={refetch} />}
      {missing && <NotLoaded {...missing} title="소개서를 불러오지 못했어요" />}
    </PageView>
  );
}

const styles = { page: Style({ p: 0 }) };
