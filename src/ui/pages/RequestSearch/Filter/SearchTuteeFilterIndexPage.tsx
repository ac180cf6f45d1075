/*
 * Opens the shared criteria page with the criteria of the request search, passing through the
 * filter to start from and the callback for the result.
 */
import { useCheckedParams } from '@/platform/navigation';
import { CriteriaPage } from '@/ui/components/search/CriteriaPage';

import { requestCriteria } from './criteria';

export default function SearchTuteeFilterIndexPage() {
  const { initialValue, onComplete } = useCheckedParams<'SearchLessonRequestFilterPage'>();
  return (
    <CriteriaPage
      criteria={requestCriteria}
      initialValue={initialValue}
      more={{ subjectsFor: 'tutor' }}
      onComplete={onComplete}
    />
  );
}
