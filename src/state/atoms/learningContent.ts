import type { LearningContentFile } from '@/records/learningContent';

import { keptAtom, sharedAtom } from '../sharedAtom';

export const MyLearningContentCashState = sharedAtom<number>('MyLearningContentCashState');
export const BookmarkLearningContentState = sharedAtom<LearningContentFile[]>(
  'BookmarkLearningContentState',
);
export const PurchaseLearningContentState = sharedAtom<LearningContentFile[]>(
  'PurchaseLearningContentState',
);
export const LearningContentCartState = sharedAtom<LearningContentFile[]>(
  'LearningContentCartState',
);

const CHIPS = 'the chips are built anew at worst';

/** True when the list has changed since its category chips were last built. */
export const BookmarkLearningContentCategoryState = keptAtom<boolean>(
  'BookmarkLearningCategoryState',
  CHIPS,
);
export const PurchaseLearningCategoryState = keptAtom<boolean>(
  'PurchaseLearningCategoryState',
  CHIPS,
);
