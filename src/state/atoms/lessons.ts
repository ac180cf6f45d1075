import type { LessonMatching } from '@/records/matching';
import type { LessonRequest } from '@/records/request';
import type { SafePlaceCommonCodes } from '@/records/safePlace';
import type { LessonTutor } from '@/records/tutor';

import { matchings, recordsAtom, requests, tutors, withOwn } from '../records';
import { keptAtom, sharedAtom } from '../sharedAtom';

/** The introduction of the signed-in tutor. */
export const MyLessonTutorDetailState = recordsAtom<LessonTutor>(
  'MyLessonTutorDetailState',
  tutors,
);
/** Beside a tutor each request carries the offer between the two. */
export const MyLessonRequestListState = recordsAtom<LessonRequest[]>(
  'MyLessonRequestListState',
  withOwn(requests, 'offer'),
);
export const LessonMatchingHistoryListState = recordsAtom<LessonMatching[]>(
  'LessonMatchingHistoryListState',
  matchings,
);
/** How many members have bookmarked the tutor. */
export const BookmaredRequestCountState = keptAtom<number>(
  'BookmaredRequestCountState',
  'its list loads it with each page',
);

export const SafePlaceCommonState = sharedAtom<SafePlaceCommonCodes>('SafePlaceCommonState');
