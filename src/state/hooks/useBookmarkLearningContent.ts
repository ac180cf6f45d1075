import {
  BookmarkLearningContentCategoryState,
  BookmarkLearningContentState,
} from '../atoms/learningContent';
import { useMyLearningContents } from './useMyLearningContents';

const bookmarks = {
  name: 'learning_content_bookmark',
  searchTab: 'bookmark',
  atom: BookmarkLearningContentState,
  changedAtom: BookmarkLearningContentCategoryState,
  mark: { isBookmark: true },
} as const;

export const useBookmarkLearningContent = (force?: boolean) =>
  useMyLearningContents(bookmarks, force);
