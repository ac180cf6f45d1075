import type { LessonRequestSearchFilter } from '@/records/searchFilters';
import type { LessonRequest, Requester } from '@/records/request';
import type { Id } from '@/utils/ids';

export interface SearchLessonRequestParams {
  /** The tab that shows first; after a notification of the tutor's introduction, a tab of that. */
  type?: string;
  _notification?: string;
  landing?: string;
  requestId?: Id;
}

export interface RequestFilterParams {
  initialValue?: LessonRequestSearchFilter;
  onComplete: (filter: LessonRequestSearchFilter) => void;
}

interface RequestAuthFilter {
  authChild: boolean;
  authSchool: boolean;
}

export interface RequestAuthParams {
  initialValue?: Partial<RequestAuthFilter>;
  onComplete: (filter: RequestAuthFilter) => void;
}

export interface SelectUserLessonRequestParams {
  title?: string;
  description?: string;
  /** Whose requests these are. */
  user: Requester;
  requests: readonly LessonRequest[];
  /** Runs once the sheet has left the stack. */
  onComplete: (request: LessonRequest) => void;
}
