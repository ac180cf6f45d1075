import type { LearningContentFile } from '@/records/learningContent';

import { resettableAtom, sharedAtom } from '../sharedAtom';

export const MyLearningContentCashState = resettableAtom<number>('MyLearningContentCashState');
export const BookmarkLearningContentState = resettableAtom<LearningContentFile[]>(
  'BookmarkLearningContentState',
);
export const PurchaseLearningContentState = resettableAtom<LearningContentFile[]>(
  'PurchaseLearningContentState',
);
export const LearningContentCartState = resettableAtom<LearningContentFile[]>(
  'LearningContentCartState',
);

/** True when the list has changed since its category chips were last built. */
export const BookmarkLearningContentCategoryState = sharedAtom<boolean>(
  'BookmarkLearningCategoryState',
);
export const PurchaseLearningCategoryState = sharedAtom<boolean>('PurchaseLearningCategoryState');
