import { useQueryClient } from '@tanstack/react-query';
import { type PrimitiveAtom, useAtom } from 'jotai';
import { useEffect, useMemo, useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LearningContentFile, LearningContentUserFile } from '@/records/learningContent';
import { LearningContentApiService } from '@/services/LearningContentApiService';
import { type Id, sameId } from '@/utils/ids';

import { useSyncInfiniteQuery } from '../queries/useSyncInfiniteQuery';
import { useLoginUser } from '../session/useLoginUser';
import { store } from '../store';
import { changeLoadedPages, joinPages } from './learningContentPages';

export interface LearningContentFilter {
  categories?: { id?: number }[];
}

interface ContentList {
  name: string;
  searchTab: 'bookmark' | 'purchase';
  atom: PrimitiveAtom<LearningContentFile[] | undefined>;
  /** Set by every change, so that the page builds its category chips again. */
  changedAtom: PrimitiveAtom<boolean | undefined>;
  mark: LearningContentUserFile;
}

/** One of the member's own lists of study files, page by page. */
export function useMyLearningContents(
  { name, searchTab, atom, changedAtom, mark }: ContentList,
  force?: boolean,
) {
  const { user } = useLoginUser();
  const userId = user?.id;
  const [list, setList] = useAtom(atom, { store });
  const [listChangedForCategory, setListChangedForCategory] = useAtom(changedAtom, { store });
  const [searchFilter, setFilter] = useState<LearningContentFilter>();
  const [searchCategory, setSearchCategory] = useState<number[]>();

  const { data, refetch, fetchNextPage, hasNextPage, isFetching } = useSyncInfiniteQuery(
    [name, searchCategory],
    async ({ pageParam: page = 1, signal }) => {
      if (userId === undefined) return [];
      const categories = searchCategory?.length ? searchCategory : undefined;
      const query = { userId, searchTab, categories, page };
      const result = await LearningContentApiService.GetMyContents(query, signal);
      if (result.isSuccess && result.list) return result.list;
      if (result.systemMessage) console.log(result.systemMessage);
      // The pages that are there stay, and the next one can be asked for again.
      throw new Error('The page could not be loaded.');
    },
    {
      enabled: false,
      getNextPageParam: (last, pages) => (last.length > 0 ? pages.length + 1 : undefined),
    },
  );

  useEffect(() => {
    if (userId !== undefined && (force || store.get(atom) === undefined)) void refetch();
  }, [userId, force, atom, refetch]);

  useEffect(() => {
    if (searchCategory) void refetch();
  }, [searchCategory, refetch]);

  // Another screen may have put its own choice into the shared list meanwhile.
  const navigation = useAppNavigation();
  useEffect(() => {
    if (!data) return;
    const show = () => store.set(atom, joinPages(data.pages));
    show();
    return navigation.addListener('focus', show);
  }, [data, atom, navigation]);

  const queryClient = useQueryClient();
  const loadedPages = useMemo(() => changeLoadedPages(queryClient, name), [queryClient, name]);

  return {
    isFetching,
    list,
    hasNextPage,
    fetchNextPage,
    refetch,
    searchFilter,
    searchCategory,
    setSearchCategory,
    listChangedForCategory,
    setListChangedForCategory,
    setSearchFilter(filter: LearningContentFilter) {
      setFilter(filter);
      setSearchCategory((filter.categories ?? []).map(({ id }) => id ?? 0));
    },
    /** `Add` and `Remove` follow a change that the server has made already. */
    Add(file: LearningContentFile) {
      const added = { ...file, userFile: { ...file.userFile, ...mark } };
      setList((held = []) => [...held, added]);
      loadedPages.add(added);
      setListChangedForCategory(true);
    },
    Remove(fileId: Id) {
      setList((held) => held?.filter(({ id }) => !sameId(id, fileId)));
      loadedPages.remove(fileId);
      setListChangedForCategory(true);
    },
  };
}
