import {
  PurchaseLearningCategoryState,
  PurchaseLearningContentState,
} from '../atoms/learningContent';
import { useMyLearningContents } from './useMyLearningContents';

const purchases = {
  name: 'learning_content_purchase',
  searchTab: 'purchase',
  atom: PurchaseLearningContentState,
  changedAtom: PurchaseLearningCategoryState,
  mark: { isPurchased: true },
} as const;

export const usePurchaseLearningContent = (force?: boolean) =>
  useMyLearningContents(purchases, force);
