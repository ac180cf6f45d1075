/*
 * Joins the criteria of the place search to the shared page of all filters, passing on the
 * starting filter and the callback that came with the navigation.
 */
import { useMemo } from 'react';

import { useCheckedParams } from '@/platform/navigation';
import type { SafePlaceSearchFilter } from '@/records/searchFilters';
import { useSafeTutoringPlaceCommon } from '@/state/hooks/useSafeTutoringPlaceCommon';
import { CriteriaPage } from '@/ui/components/search/CriteriaPage';

import { placeCriteria } from './criteria';

/**
 * Keeps the region and drops the rest: { address, businessType, amenities } becomes { address }.
 */
const reset = ({ address }: SafePlaceSearchFilter) => ({ address });

export default function SafeTutoringPlaceFilterIndexPage() {
  const { initialValue, onComplete } = useCheckedParams<'SafeTutoringPlaceFilterPage'>();
  // The codes may be undefined at first; the criteria are built anew once they arrive or their
  // loading state changes.
  const { safePlaceCommonState: codes, missing } = useSafeTutoringPlaceCommon();
  return (
    <CriteriaPage
      criteria={useMemo(() => placeCriteria(codes, missing), [codes, missing])}
      initialValue={initialValue}
      more={{}}
      reset={reset}
      onComplete={onComplete}
    />
  );
}
