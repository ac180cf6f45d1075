import { useMemo } from 'react';

import type { LearningContentUserFile } from '@/records/learningContent';
import { LearningContentApiService } from '@/services/LearningContentApiService';
import type { Id } from '@/utils/ids';

import { usePages } from '../queries/usePages';
import { files } from '../records';
import { useLoginUser } from '../session/useLoginUser';

/** The lists of the member's own files, by the mark that puts a file there. */
export const ownFiles = {
  bookmark: { key: 'learning_content_bookmark', mark: 'isBookmark' },
  purchase: { key: 'learning_content_purchase', mark: 'isPurchased' },
} satisfies Record<string, { key: string; mark: keyof LearningContentUserFile }>;

/** One of the member's own lists of study files, of some subjects alone if they are given. */
function useMyLearningContents(searchTab: keyof typeof ownFiles, categories?: Id[]) {
  const userId = useLoginUser().user?.id;
  const { key, mark } = ownFiles[searchTab];
  const pages = usePages(
    [key, userId, categories],
    (page, signal) =>
      LearningContentApiService.GetMyContents({ userId, searchTab, categories, page }, signal),
    { records: files, enabled: userId !== undefined },
  );
  // What has lost its mark leaves at once, not with the next load.
  const rows = useMemo(
    () => pages.rows?.filter(({ userFile }) => userFile?.[mark] !== false),
    [pages.rows, mark],
  );
  return { ...pages, rows };
}

export const useBookmarkLearningContent = (categories?: Id[]) =>
  useMyLearningContents('bookmark', categories);

export const usePurchaseLearningContent = (categories?: Id[]) =>
  useMyLearningContents('purchase', categories);
