import type { AcademyAd } from '@/records/academy';
import type { LessonMatching } from '@/records/matching';
import type { LessonRequest } from '@/records/request';
import type { SafePlace, SafePlaceCommonCodes } from '@/records/safePlace';
import type { LessonTutor } from '@/records/tutor';

import { resettableAtom, sharedAtom } from '../sharedAtom';

/** The introduction of the signed-in tutor. */
export const MyLessonTutorDetailState = resettableAtom<LessonTutor>('MyLessonTutorDetailState');
export const MyLessonRequestListState = resettableAtom<LessonRequest[]>('MyLessonRequestListState');
/** The request on screen. */
export const LessonRequestDetailState = resettableAtom<LessonRequest>('LessonRequestDetailState');
/** The rows of the tutor's search for requests, each with the tutor's own offer. */
export const LessonRequestListState = resettableAtom<LessonRequest[]>('LessonRequestListState');
export const LessonMatchingHistoryListState = resettableAtom<LessonMatching[]>(
  'LessonMatchingHistoryListState',
);
/** How many members have bookmarked the tutor. */
export const BookmaredRequestCountState = sharedAtom<number>('BookmaredRequestCountState');

interface AcademyAds {
  list: AcademyAd[];
  /** -1 before the first. */
  lastShownIndex: number;
  needUpdateList: boolean;
}

export const AcademyAdState = resettableAtom<AcademyAds>('AcademyAdState', {
  list: [],
  lastShownIndex: -1,
  needUpdateList: false,
});

export const SafePlaceCommonState = resettableAtom<SafePlaceCommonCodes>('SafePlaceCommonState');
export const SafePlaceListState = resettableAtom<SafePlace[]>('SafePlaceListState', []);
