import type { AppNavigation } from '@/platform/navigation';
import type { Address, Subject } from '@/records/codes';
import type { LessonScheduleValue } from '@/records/schedule';
import type { RegionChoice, RegionSelection, SelectorItem } from '@/records/selection';

/** Opens a writing guide. The setter replaces the text that is being written. */
export type OpenGuide = (navigation: AppNavigation, setText: (text: string) => void) => void;

export interface LongTextFormParams {
  title: string;
  initialValue?: string;
  placeholder: string;
  recommendedTextLength: number;
  OpenGuidePage?: OpenGuide;
  /** An empty text cannot be completed. */
  isRequired?: boolean;
  onComplete: (text: string) => void;
}

export interface SingleTownParams {
  /** Accepted, but the search opens empty. */
  initialValue?: unknown;
  onComplete: (address: Address) => void;
}

export interface LessonScheduleParams {
  title?: string;
  initialValue?: Partial<LessonScheduleValue>;
  onComplete: (value: LessonScheduleValue) => void;
}

export interface SingleAddressParams {
  initialValue?: RegionChoice;
  /** The picker stays open until `close`. The caller's own `goBack` would close the caller, too. */
  onComplete: (choice: RegionChoice, close: () => void) => void;
}

export interface SubjectsParams {
  userRole?: 'tutor' | 'tutee';
  lessonGradeId?: number;
  /** Groups that are never shown. */
  excludeSubjectGroupNames?: readonly string[];
  /** Cannot be chosen in their groups; a search offers them all the same. */
  disabledSubjectIds?: readonly string[];
  /** Nothing chosen is no answer. */
  isRequired?: boolean;
  initialValue?: readonly { id?: string; code?: string; name: string }[];
  onComplete: (subjects: SelectorItem<string, Subject>[]) => void;
}

export interface TownsParams {
  initialValue?: RegionSelection;
  onComplete: (selection: RegionSelection) => void;
}

export interface CitiesParams extends TownsParams {
  title?: string;
  /** Nothing chosen is no answer. */
  isRequired?: boolean;
}

export interface BankListParams {
  /** The banks of safe payment. */
  isEscorw?: boolean;
  onComplete: (bankName: string) => void;
}

export interface CalendarParams {
  /** Gets each picked day as YYYY-MM-DD. */
  onSelected?: (date: string) => void;
  /** YYYY-MM-DD */
  prevSelected?: string;
  disableFutureSelect?: boolean;
}

export interface FormSheetParams {
  title: string;
  description?: string;
  initialValue?: string;
  placeholder: string;
  formHeight?: number;
  buttonTitle?: string;
  /** Callers still ask for it; every sheet keeps above the keyboard. */
  withKeyboard?: boolean;
  onComplete: (text: string) => void;
}
