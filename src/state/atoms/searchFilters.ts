import type {
  LessonRequestSearchFilter,
  LessonTutorSearchFilter,
  SafePlaceCoordinates,
  SafePlaceSearchFilter,
} from '@/records/searchFilters';
import { DefaultSafePlaceAddress } from '@/storage/searchFilters/safePlaceFilter';

import { resettableAtom, sharedAtom } from '../sharedAtom';

/** The bar above a search: a list loads when `isLoading` is raised. */
export interface SearchBar {
  isLoading: boolean;
  isOpened: boolean;
  isFocused: boolean;
  keyword: string;
}

const closedBar: SearchBar = { isLoading: false, isOpened: false, isFocused: false, keyword: '' };

export const LessonTutorSearchFilterState = sharedAtom('LessonTutorSearchFilterState', closedBar);
export const LessonTutorSearchFilterData = resettableAtom<LessonTutorSearchFilter>(
  'LessonTutorSearchFilterData',
  {},
);

export const LessonRequestSearchFilterState = sharedAtom(
  'LessonRequestSearchFilterState',
  closedBar,
);
export const LessonRequestSearchFilterData = resettableAtom<LessonRequestSearchFilter>(
  'LessonRequestSearchFilterData',
  {},
);

export const SafeTutoringPlaceSearchFilterState = resettableAtom(
  'SafeTutoringPlaceSearchFilterState',
  closedBar,
);
export const SafeTutoringPlaceSearchFilterData = resettableAtom<SafePlaceSearchFilter>(
  'SafeTutoringPlaceSearchFilterData',
  { address: DefaultSafePlaceAddress },
);
export const SafePlaceCoordinatesState = resettableAtom<SafePlaceCoordinates>(
  'SafePlaceCoordinatesState',
);
