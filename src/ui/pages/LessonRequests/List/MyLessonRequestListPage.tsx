/*
 * Hosts the tabs of open and closed requests and leads callers on to a form or a detail page. The
 * hook useMyLessonRequests supplies missing, which reaches both tabs through tabProps; the tabs
 * read the requests themselves from an atom. Route params drive the rest: a message becomes a
 * toast, and a form flag or a request id navigates further.
 */
import { useEffect, useMemo } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { useMyLessonRequests } from '@/state/hooks/useMyLessonRequests';
import { Color, Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { TIME_TO_READ } from '@/ui/components/toast/timeToRead';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { HeaderTabView } from '@/ui/layouts/TabView';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';
import { Utility } from '@/utils/Utility';

import { ClosedLessonRequestListTab } from './ClosedLessonRequestListTab';
import { OpenLessonRequestListTab } from './OpenLessonRequestListTab';

const tabs = [
  { name: '모집중', contentTab: OpenLessonRequestListTab },
  { name: '마감', contentTab: ClosedLessonRequestListTab },
];

export default function MyLessonRequestListPage() {
  const navigation = useAppNavigation();
  const params = useScreenParams<'MyLessonRequestListPage'>();
  const { toastMessage } = params;
  const { toast, showToast } = usePageToast();

  // Without a system message a general toast stands in. Either way the page goes back only after
  // TIME_TO_READ, so that the text can be read first.
  const { missing } = useMyLessonRequests(true, undefined, (systemMessage) => {
    if (!systemMessage) Utility.NormalToast(API_CALL_NOT_SUCCESS_MESSAGE);
    setTimeout(navigation.goBack, TIME_TO_READ);
  });
  // Memoized on missing, so the items keep their identity when the page renders for another
  // reason, such as a toast.
  const tabItems = useMemo(() => tabs.map((tab) => ({ ...tab, tabProps: { missing } })), [missing]);

  useEffect(() => {
    if (toastMessage) showToast(toastMessage);
  }, [toastMessage, showToast]);

  // Each time that the page is asked for, also with the same request.
  useEffect(() => {
    // With a requirementState the form starts from a request holding just that state, otherwise
    // from an empty one.
    const { requestId, isOpenRequestForm, requirementState } = params;
    // A link brings the flag as a text.
    if (String(isOpenRequestForm) === 'true')
      navigation.navigate('LessonRequestFormPage', {
        lessonRequest: requirementState ? { requirementState } : {},
      });
    // Checked apart from the form flag: params that carry both navigate twice, to the form first.
    if (requestId)
      navigation.navigate('LessonRequestDetailPage', { lessonRequest: { id: requestId } });
  }, [params, navigation]);

  return (
    <PageView title="과외 모집공고 관리" toast={toast} toastPosition={{ b: 60 }} style={page}>
      <HeaderTabView tabItems={tabItems} />
    </PageView>
  );
}

const page = Style({ p: 0, bgColor: Color.Grayscale_1 });
