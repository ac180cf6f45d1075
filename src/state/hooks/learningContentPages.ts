import type { InfiniteData, QueryClient } from '@tanstack/react-query';

import type { LearningContentFile } from '@/records/learningContent';
import { type Id, sameId } from '@/utils/ids';

type Pages = InfiniteData<LearningContentFile[]>;

/** The files of all pages in order. A file that was added here may come again with a later page. */
export function joinPages(pages: LearningContentFile[][]): LearningContentFile[] {
  const files = new Map<number, LearningContentFile>();
  for (const file of pages.flat()) if (!files.has(file.id)) files.set(file.id, file);
  return [...files.values()];
}

/** Behind the last file; an empty last page stays empty, since it marks the end of the list. */
function appendFile(pages: LearningContentFile[][], file: LearningContentFile) {
  const last = Math.max(
    pages.findLastIndex((page) => page.length > 0),
    0,
  );
  return pages.map((page, index) => (index === last ? [...page, file] : page));
}

/** Keeps the loaded pages of a list in step with a change that the server has made already. */
export const changeLoadedPages = (queryClient: QueryClient, name: string) => ({
  /** Only a list without chosen categories surely holds the file. */
  add: (file: LearningContentFile) =>
    queryClient.setQueriesData<Pages>(
      { queryKey: [name], predicate: ({ queryKey }) => !(queryKey[1] as number[] | null)?.length },
      (data) => data && { ...data, pages: appendFile(data.pages, file) },
    ),
  remove: (fileId: Id) =>
    queryClient.setQueriesData<Pages>(
      { queryKey: [name] },
      (data) =>
        data && {
          ...data,
          pages: data.pages.map((page) => page.filter(({ id }) => !sameId(id, fileId))),
        },
    ),
});
