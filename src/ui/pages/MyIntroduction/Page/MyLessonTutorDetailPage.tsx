import { useMemo, useState } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import {
  ValidateLessonTutorClassInformation,
  ValidateLessonTutorUserInformation,
} from '@/rules/tutor';
import { MyLessonTutorDetailState } from '@/state/atoms/lessons';
import { useMyLessonTutor } from '@/state/hooks/useMyLessonTutor';
import { useBusyWhile } from '@/state/queries/useBusyWhile';
import { store } from '@/state/store';
import { Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PageMessage } from '@/ui/components/layout/PageMessage';
import { PageView } from '@/ui/components/layout/PageView';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { HeaderTabView } from '@/ui/layouts/TabView';

import { HeaderButtons } from './HeaderButtons';
import { NoIntroduction } from './NoIntroduction';
import { ProfileHeaderFormView } from './ProfileHeaderFormView';
import { introductionTabs } from './tabs';

const DELAY_BEFORE_LEAVING = 1000;
/** The other tabs are long: the shown one comes first. */
const DELAY_OF_OTHER_TABS = 500;

export default function MyLessonTutorDetailPage() {
  const navigation = useAppNavigation();
  const { initialTabIndex, detail } = useScreenParams<'MyLessonTutorDetailPage'>();
  const { toast, showToast } = usePageToast();
  const [hasFailed, setFailed] = useState(false);
  const { lessonTutor, isFetching, refetch } = useMyLessonTutor(true, (message) => {
    setFailed(true);
    // What is on the screen already stays there.
    if (message && !store.get(MyLessonTutorDetailState))
      setTimeout(navigation.goBack, DELAY_BEFORE_LEAVING);
  });
  const loadAgain = () => {
    setFailed(false);
    return refetch();
  };
  useBusyWhile(isFetching);

  const isClassComplete = ValidateLessonTutorClassInformation(lessonTutor?.classInfo).isSuccess;
  const isTutorComplete = ValidateLessonTutorUserInformation(lessonTutor).isSuccess;
  const tabItems = useMemo(
    () => introductionTabs({ detail, isClassComplete, isTutorComplete }),
    [detail, isClassComplete, isTutorComplete],
  );
  // A link brings it as a text.
  const firstTab = Math.max(0, Number(initialTabIndex) || 0);

  return (
    <PageView title="내 소개서 관리" toast={toast} style={styles.page}>
      <HeaderButtons lessonTutor={lessonTutor} />
      {lessonTutor && (
        <HeaderTabView
          key={firstTab}
          tabItems={tabItems}
          tabHeader={<ProfileHeaderFormView />}
          tabHeaderDivider
          scrollable
          initialTabIndex={firstTab}
          initialTabWaitingSeconds={DELAY_OF_OTHER_TABS}
          showToast={showToast}
        />
      )}
      {!lessonTutor && !isFetching && !hasFailed && <NoIntroduction reload={refetch} />}
      {!lessonTutor && !isFetching && hasFailed && (
        <PageMessage title="소개서를 불러오지 못했어요" text="잠시 후 다시 시도해 주세요.">
          <TextButton title="다시 시도" onPress={() => void loadAgain()} />
        </PageMessage>
      )}
    </PageView>
  );
}

const styles = { page: Style({ p: 0 }) };
