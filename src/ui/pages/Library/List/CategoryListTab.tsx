/*
 * Lists the files of one tab of a category, page by page. The choice made in the bar above yields
 * the ids, which go into both the query key and the request, so another chip or filter leads to
 * another list.
 */
import { LearningContentApiService } from '@/services/LearningContentApiService';
import { usePages } from '@/state/queries/usePages';
import { files } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';

import type { LibraryEntry } from '../params';
import { FileList } from '../shared/FileList';
import { CategoryBar } from './CategoryBar';
import { useCategoryChoice } from './categoryChoice';
import { NoFiles } from './NoFiles';

export function CategoryListTab({ category }: { category: LibraryEntry }) {
  // Undefined without a user; the query below stays disabled until there is an id.
  const userId = useLoginUser().user?.id;
  const choice = useCategoryChoice(category);
  const { ids, selected } = choice;
  const pages = usePages(
    ['learning_content_category', userId, ids],
    (page, signal) =>
      LearningContentApiService.GetContents({ categories: ids, userId, page }, signal),
    { records: files, enabled: userId !== undefined },
  );
  return (
    <FileList
      isTab
      pages={pages}
      header={<CategoryBar {...choice} />}
      empty={<NoFiles categoryId={selected.id} />}
    />
  );
}
