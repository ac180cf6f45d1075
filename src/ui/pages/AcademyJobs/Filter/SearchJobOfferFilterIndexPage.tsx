/*
 * Opens the shared criteria page with the criteria of the job search, starting from the opener's
 * filter and answering through its onComplete.
 */
import { useCheckedParams } from '@/platform/navigation';
import { CriteriaPage } from '@/ui/components/search/CriteriaPage';

import { jobCriteria } from './criteria';

export default function SearchJobOfferFilterIndexPage() {
  const { initialValue, onComplete } = useCheckedParams<'SearchJobOfferFilterPage'>();
  return (
    <CriteriaPage
      criteria={jobCriteria}
      initialValue={initialValue}
      more={{}}
      action="선택 완료"
      onComplete={onComplete}
    />
  );
}
