/*
 * Gives the member's learning contents of the kind `bookmark`, narrowed to categories if there are
 * some.
 */
import type { Id } from '@/utils/ids';

import { useMyLearningContents } from './useMyLearningContents';

export const useBookmarkLearningContent = (categories?: Id[]) =>
  useMyLearningContents('bookmark', categories);
