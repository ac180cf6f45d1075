/*
 * Gives four searches two shared atoms each, one for the bar above the list and one for the filter
 * that was chosen. The split lets a bar open or take focus without touching the filter.
 * Coordinates for the places have an atom of their own.
 */
import type {
  JobOfferSearchFilter,
  LessonRequestSearchFilter,
  LessonTutorSearchFilter,
  SafePlaceCoordinates,
  SafePlaceSearchFilter,
} from '@/records/searchFilters';

import { DefaultSafePlaceAddress } from '../searchFilters/safePlaces';
import { sharedAtom } from '../sharedAtom';

/** The bar above a search: a list loads when `isLoading` is raised. */
export interface SearchBar {
  isLoading: boolean;
  isOpened: boolean;
  isFocused: boolean;
  keyword: string;
}

/**
 * One object is the starting value of all four bars, so a change must set a new object and never
 * write into this one.
 */
export const closedBar: SearchBar = {
  isLoading: false,
  isOpened: false,
  isFocused: false,
  keyword: '',
};

export const LessonTutorSearchFilterState = sharedAtom('LessonTutorSearchFilterState', closedBar);
export const LessonTutorSearchFilterData = sharedAtom<LessonTutorSearchFilter>(
  'LessonTutorSearchFilterData',
  {},
);

export const LessonRequestSearchFilterState = sharedAtom(
  'LessonRequestSearchFilterState',
  closedBar,
);
export const LessonRequestSearchFilterData = sharedAtom<LessonRequestSearchFilter>(
  'LessonRequestSearchFilterData',
  {},
);

export const JobOfferSearchFilterState = sharedAtom('JobOfferSearchFilterState', closedBar);
export const JobOfferSearchFilterData = sharedAtom<JobOfferSearchFilter>(
  'JobOfferSearchFilterData',
  {},
);

export const SafeTutoringPlaceSearchFilterState = sharedAtom(
  'SafeTutoringPlaceSearchFilterState',
  closedBar,
);
/**
 * Unlike the other three filters, which start empty, this one starts with an address.
 */
export const SafeTutoringPlaceSearchFilterData = sharedAtom<SafePlaceSearchFilter>(
  'SafeTutoringPlaceSearchFilterData',
  { address: DefaultSafePlaceAddress },
);
export const SafePlaceCoordinatesState = sharedAtom<SafePlaceCoordinates>(
  'SafePlaceCoordinatesState',
);
