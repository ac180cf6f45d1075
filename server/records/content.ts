import type { LearningContentCashEntry, LearningContentFile } from '@/records/learningContent';

export interface StudyFile extends Omit<LearningContentFile, 'userFile' | 'reviewCount'> {
  name: string;
  /** Its category and those above it. */
  categoryIds: number[];
  price: number;
  downloadCount: number;
}

/** What one member has done with one file. */
export interface FileMark {
  id: string;
  userId: string;
  fileId: number;
  isPurchased: boolean;
  isBookmark: boolean;
  isCart: boolean;
}

export interface CashEntry extends LearningContentCashEntry {
  id: number;
  userId: string;
  cash: number;
}
