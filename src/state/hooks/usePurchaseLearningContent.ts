/*
 * Gives the member's purchased study files, narrowed to the given categories.
 */
import type { Id } from '@/utils/ids';

import { useMyLearningContents } from './useMyLearningContents';

export const usePurchaseLearningContent = (categories?: Id[]) =>
  useMyLearningContents('purchase', categories);
