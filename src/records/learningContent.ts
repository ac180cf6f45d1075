import type { Member } from './member';
import type { Picture } from './user';

/** A study file of the store. */
export interface LearningContentFile {
  id: number;
  name?: string;
  seriesName?: string;
  companyName?: string;
  companyLogo?: string;
  /** Address of the PDF. */
  url?: string;
  /** In cash. */
  price?: number;
  /** "free", "membership", or any other word for a paid file. */
  type?: string;
  /** 0 to 10. */
  score?: number;
  downloadCount?: number;
  pageCount?: number;
  description?: string;
  reviewCount?: number;
  previewImages?: Picture[];
  subject?: { id: number; name: string };
  userFile?: LearningContentUserFile;
  /** Told by the detail alone. */
  reviews?: LearningContentReview[];
}

/** What the member has done with a file. */
export interface LearningContentUserFile {
  isPurchased?: boolean;
  isBookmark?: boolean;
  isCart?: boolean;
  didReview?: boolean;
}

/** What a member thinks of a file. Each has one review of it at most. */
export interface LearningContentReview {
  user?: Member;
  /** 0 to 10, in half stars. */
  score?: number;
  ment?: string;
  createdAt?: string;
  /** In lists of reviews of many files. */
  file?: LearningContentFile;
}

export interface LearningContentCashEntry {
  createdAt?: string;
  ment?: string;
  /** Below 0 when spent. */
  cash?: number;
}

/** Cash that the member has ordered, paid for through an account of its own. */
export interface LearningContentCashCharge {
  createdAt?: string;
  state?: 'waiting' | 'complete' | 'cancel';
  cash?: number;
  vbankName?: string;
  vbankAccountNumber?: string;
}

/** A chosen category; without `categories` all that is below it. */
export interface LearningContentCategorySelection {
  id?: number;
  name?: string;
  categories?: { id?: number; name?: string }[];
}
