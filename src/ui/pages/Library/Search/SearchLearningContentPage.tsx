/*
 * Searches files by a keyword and shows the finds under their total. The search bar sets the
 * keyword, and that is part of the keys for both the pages and the count. The count has no request
 * of its own: loading the first page writes it into the query cache, where `useQuery` picks it up.
 * Before the first search a hint takes the place of the list.
 */
import { keepPreviousData, skipToken, useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { LearningContentApiService } from '@/services/LearningContentApiService';
import { usePages } from '@/state/queries/usePages';
import { queryClient } from '@/state/queryClient';
import { files } from '@/state/records';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { PageView } from '@/ui/components/layout/PageView';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { Text } from '@/ui/components/native';
import { SearchBar } from '@/ui/components/search/SearchBar';

import { FileList } from '../shared/FileList';
import { toldToAnybody } from '../shared/toldToAnybody';

const { search, no_result } = AppAssets.images.illustration._80;

/**
 * The query that reads the count and the call that writes it must use the same key, so both build
 * it here.
 */
const countKey = (keyword: string) => ['learning_content_count', keyword];

/** Finds files by a word, whatever their category. */
export default function SearchLearningContentPage() {
  const [keyword, setKeyword] = useState('');
  // `skipToken` keeps this query from fetching; it just watches the cache. While a new keyword has
  // no count yet, `keepPreviousData` goes on giving the last one, so `count` doesn't drop to
  // undefined between two searches.
  const { data: count } = useQuery<number>({
    queryKey: countKey(keyword),
    queryFn: skipToken,
    placeholderData: keepPreviousData,
  });
  const pages = usePages(
    ['search_learning_content', keyword],
    async (page, signal) => {
      const answer = await LearningContentApiService.GetContents({ keyword, page }, signal);
      // Later pages leave the count alone, and a missing total is stored as 0.
      if (page === 1) queryClient.setQueryData(countKey(keyword), answer.totalCount ?? 0);
      return { ...answer, list: answer.list && toldToAnybody(answer.list) };
    },
    { records: files, enabled: !!keyword, isFeed: true },
  );
  return (
    <PageView style={Layout.noPadding}>
      <SearchBar
        placeholder="출판사, 단원명, 시리즈명으로 검색"
        onSearch={(text) => {
          if (!text) return;
          // Setting the same keyword again would change no state and so load nothing; a repeated
          // search therefore reloads the pages.
          if (text === keyword) pages.reload();
          else setKeyword(text);
        }}
      />
      {keyword ? (
        <FileList
          pages={pages}
          bar={null}
          header={
            !!pages.rows?.length && (
              <Text style={styles.count}>
                총<Text style={styles.number}>{count}</Text>개의 검색결과
              </Text>
            )
          }
          empty={
            <EmptyView
              picture={no_result}
              title="입력한 검색어에 대한 자료가 없어요!"
              text="찾고 싶은 자료의 출판사, 단원명 등으로 검색해보세요"
            />
          }
        />
      ) : (
        <EmptyView
          picture={search}
          title={'과목명, 출판사, 단원, 저자로 검색하여\n원하는 학습자료를 쉽게 찾아보세요.'}
        />
      )}
    </PageView>
  );
}

const styles = {
  count: Style({ t: 'b1-r', px: 16, py: 8, tColor: Color.Grayscale_7 }),
  number: Style({ t: 'b1-b' }),
};
