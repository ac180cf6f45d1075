/*
 * Runs the shared criteria page with the tutor criteria and a toast for the online choice.
 * Completing sets keyword to undefined, so filters chosen here replace a search by keyword.
 */
import { useCheckedParams } from '@/platform/navigation';
import { CriteriaPage } from '@/ui/components/search/CriteriaPage';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { tutorCriteria } from './criteria';

export default function SearchTutorFilterIndexPage() {
  const { initialValue, onComplete } = useCheckedParams<'SearchLessonTutorFilterPage'>();
  const { toast, showToast } = usePageToast();
  return (
    <CriteriaPage
      criteria={tutorCriteria}
      initialValue={initialValue}
      more={{ onOnlineChosen: () => showToast('화상과외는 모든 지역의 선생님이 노출됩니다.') }}
      toast={toast}
      onComplete={(filter) => onComplete?.({ ...filter, keyword: undefined })}
    />
  );
}
