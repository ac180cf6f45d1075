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
}

/** What the member has done with a file. */
export interface LearningContentUserFile {
  isPurchased?: boolean;
  isBookmark?: boolean;
  isCart?: boolean;
  didReview?: boolean;
}

export interface LearningContentCashEntry {
  createdAt?: string;
  ment?: string;
  /** Below 0 when spent. */
  cash?: number;
}
