import type { Academy, JobOffer } from '@/records/academy';
import type { JobOfferSearchFilter } from '@/records/searchFilters';
import type { SelectorItem } from '@/records/selection';
import type { Id } from '@/utils/ids';
import type { JobOfferSalaryTypes } from '@/utils/jobOfferLabels';

import type { RegionEntry } from './Filter/regionEntries';

export interface JobOfferFilterParams {
  initialValue?: JobOfferSearchFilter;
  onComplete: (filter: JobOfferSearchFilter) => void;
}

export interface AcademySubjectsParams {
  initialValue?: SelectorItem<string>[];
  onComplete: (subjects: SelectorItem<string>[]) => void;
}

type SalaryType = (typeof JobOfferSalaryTypes)[number];

export interface SalaryTypesParams {
  /** Every type is ticked when missing, none for an empty list. */
  initialValue?: readonly SalaryType[];
  onComplete: (codes: SalaryType[]) => void;
}

export interface JobOfferAddressParams {
  initialValue?: RegionEntry[];
  onComplete?: (entries: RegionEntry[]) => void;
}

export interface JobOfferDetailParams {
  /** At least its id. */
  jobOffer?: JobOffer;
  /** Runs once the tutor has blocked the academy, before the page closes. */
  onDelete?: (academyId: string, academyName: string) => void;
}

export interface AcademyDetailParams {
  academy: Academy;
  /** The job that led here, which can be shared and reported. */
  jobOfferId?: Id;
  /** Runs once the tutor has blocked the academy, before the page closes. */
  onDelete?: () => void;
}

export interface JobOfferFormParams {
  jobOffer: JobOffer;
  /** Runs once the academy has the application and the form has left the stack. */
  onComplete: () => void;
}

export interface JobOfferBookmarkParams {
  /** Gets the chosen text, once the page has left the stack. */
  onComplete: (text: string) => void;
}
