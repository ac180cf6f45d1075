import type { LessonRequest, NamedSubject } from '@/records/request';
import type { Id } from '@/utils/ids';

export interface SelectLessonSubjectParams {
  title?: string;
  subjects: readonly NamedSubject[];
  selectedSubjects?: NamedSubject[];
  disabledSubjects?: Id[];
  /** Adds a link to other subjects. */
  canAddOtherSubject?: boolean;
  /** Told what is chosen, once the sheet has left the stack. */
  onAddOtherSubject?: (subjects: NamedSubject[]) => void;
  buttonName?: string;
  /** Runs once the sheet has left the stack. */
  onComplete: (subjects: NamedSubject[]) => void;
}

export interface LessonOfferFormParams {
  initialValue?: string;
  /** Gets the proposal as it was typed, once the page has left the stack. */
  onComplete: (text: string) => void;
}

export interface LessonOfferBookmarkParams {
  /** Gets the chosen text, once the page has left the stack. */
  onComplete: (text: string) => void;
}

export interface LessonOfferCompleteParams {
  title?: string;
  description?: string;
}

export interface SelectLessonRequestParams {
  /** With a title of the caller's own, requests that have an offer can be chosen, too. */
  title?: string;
  /** Shown where some request has an offer. */
  description?: string;
  requests: readonly LessonRequest[];
  buttonName?: string;
  /** Leaves out the mark of requests that have an offer. */
  fromTutorDetail?: boolean;
  /** Runs once the sheet has left the stack. */
  onComplete: (request: LessonRequest) => void;
}

export interface NeedCertiCompleteParams {
  /** Goes on after a successful check. */
  onNext?: () => void;
  /** A chat opens the check itself, by `onConfirm`. */
  fromChat?: boolean;
  onCancel?: () => void;
  onConfirm?: () => void;
}
