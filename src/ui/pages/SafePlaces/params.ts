import type { SafePlace } from '@/records/safePlace';
import type { SafePlaceSearchFilter } from '@/records/searchFilters';
import type { Id } from '@/utils/ids';

import type { HourRange } from './Filter/hours';

export interface PlaceFilterParams {
  initialValue?: SafePlaceSearchFilter;
  onComplete: (filter: SafePlaceSearchFilter) => void;
}

export interface HourRangeParams {
  title?: string;
  initialValue?: HourRange;
  onComplete: (range: HourRange) => void;
}

export interface PlaceDetailParams {
  /** Only the id is needed. */
  safePlaceItem: SafePlace;
}

export interface PlaceReviewParams {
  safePlaceId: Id;
  /**
   * Told once the form has gone: whether the review is the first of the member, or a changed one.
   */
  onComplete: (isFirst: boolean) => void;
}

export interface PlaceReportParams {
  placeId: Id;
  /** Told once the form has gone. */
  onComplete: () => void;
}
