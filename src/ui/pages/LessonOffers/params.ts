import type { NamedSubject } from '@/records/request';
import type { Id } from '@/utils/ids';

export interface SelectLessonSubjectParams {
  title?: string;
  subjects: readonly NamedSubject[];
  selectedSubjects?: NamedSubject[];
  disabledSubjects?: Id[];
  /** Adds a link to other subjects; told what is chosen, it closes the sheet itself. */
  canAddOtherSubject?: boolean;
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

export interface LessonOfferCompleteParams {
  title?: string;
  description?: string;
}
