import type { LearningContentCategory } from '@/records/codes';
import type {
  LearningContentCategorySelection,
  LearningContentFile,
  LearningContentReview,
} from '@/records/learningContent';

/** What the grid of the store leads to: a category of the server, or a list of the app's own. */
export interface LibraryEntry extends Partial<LearningContentCategory> {
  /** Missing for an ordinary category. */
  type?: string;
}

export interface LearningContentListParams {
  category: LibraryEntry;
  /** Of the member's own files: 0 for those bookmarked, 1 for those bought. */
  initialTabIndex?: number;
}

export interface LearningContentDetailParams {
  /** Only the id is needed. */
  content: Partial<LearningContentFile>;
}

export interface CategoryPickerParams {
  /** "필터 설정" when missing. */
  title?: string;
  categories: readonly LearningContentCategory[];
  initialValue?: LearningContentCategorySelection[];
  onComplete: (selection: LearningContentCategorySelection[]) => void;
}

export interface ContentReviewParams {
  file: LearningContentFile;
  /** The member changes what is written already. */
  didReview: boolean;
  /** Told once the form has gone. */
  onSave?: (review: LearningContentReview) => void;
}
