import type {
  LearningContentCashCharge,
  LearningContentCashEntry,
  LearningContentFile,
  LearningContentReview,
} from '@/records/learningContent';

type Written = 'seriesName' | 'companyName' | 'type' | 'description' | 'subject';

export interface StudyFile extends Pick<LearningContentFile, 'id' | Written> {
  name: string;
  /** Its category and those above it. */
  categoryIds: number[];
  price: number;
  downloadCount: number;
  pageCount: number;
}

/** What one member has done with one file: each number tells which came first. */
export interface FileMark {
  id: string;
  userId: string;
  fileId: number;
  purchase?: number;
  bookmark?: number;
  cart?: number;
}

export interface FileReview extends Required<
  Pick<LearningContentReview, 'score' | 'ment' | 'createdAt'>
> {
  id: string;
  userId: string;
  fileId: number;
}

export interface CashEntry extends LearningContentCashEntry {
  id: number;
  userId: string;
  cash: number;
  createdAt: string;
}

/** Cash that a member has ordered on the web site. */
export interface StoredCashCharge extends LearningContentCashCharge {
  id: number;
  userId: string;
}

/** Bought for the shop of a partner: of a kind, or for one of its products. */
export interface StoredCoupon {
  id: number;
  userId: string;
  code: string;
  couponType?: string;
  productId?: number;
  createdAt: string;
  /** When the member has ticked it off. */
  usedAt?: string;
}
