/*
 * Looks up posts of one board by keyword and lists them. Two pieces of state work apart: `query`
 * is what was last searched and drives the data, `isSearched` tells whether the word in the bar is
 * still that one. Typing clears only the second, so the list goes while the query stays.
 */
import { useCallback, useState } from 'react';

import { useScreenParams } from '@/platform/navigation';
import type { CommunityItem } from '@/records/community';
import { Layout } from '@/theme';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { PagedList } from '@/ui/components/lists/PagedList';
import { SearchBar } from '@/ui/components/search/SearchBar';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { useLatest } from '@/ui/hooks/useLatest';

import { CommunityGalleryItem } from '../Card/CommunityGalleryItem';
import { CommunityListEmptyResult } from '../List/CommunityListEmptyResult';
import {
  type PostQuery,
  useGetCommmunityGalleryListData,
} from '../List/useGetCommmunityGalleryListData';
import type { PostSearchParams } from '../params';
import { useAuthorPage } from '../shared/useAuthorPage';
import { useNvigateCommunityDetail } from '../shared/useNvigateCommunityDetail';

/** Finds posts of a board by a word, whatever their topic. */
export default function CommunityGallerySearch() {
  const { communityType } = useScreenParams<'CommunityGallerySearch'>();
  if (!communityType) return <MissingPage />;
  // What was found on one board must not stand on the next.
  return <Search key={communityType} communityType={communityType} />;
}

function Search({ communityType }: PostSearchParams) {
  const { toast, showToast } = usePageToast();
  // Undefined until the first search, and replaced only by `search`, so typing asks for nothing.
  const [query, setQuery] = useState<PostQuery>();
  /** The result goes with the first change of the word. */
  const [isSearched, setSearched] = useState(false);
  const pages = useGetCommmunityGalleryListData(query);
  const openPost = useNvigateCommunityDetail();
  const openAuthor = useLatest(useAuthorPage({ showToast }));

  const keyword = query?.keyword;
  // Kept between renders, so that typing does not hand the list a new function for each letter.
  // `keyword` is the searched word, not the one being typed, and a new one has to reach the rows.
  const renderRow = useCallback(
    (post: CommunityItem) => (
      <CommunityGalleryItem
        communityGalleryItem={post}
        isSearchText={keyword}
        onPressItem={openPost}
        onPressProfile={openAuthor}
      />
    ),
    [keyword, openPost, openAuthor],
  );

  const search = (keyword: string) => {
    // An empty word leaves the former query and result as they were.
    if (!keyword) return showToast('검색어를 입력해주세요');
    setQuery({ type: communityType, keyword, order: '1', categories: [] });
    setSearched(true);
  };
  const empty = <CommunityListEmptyResult emptyCase="search" />;
  // Rows that are not there yet give undefined, not 0, so the notice waits for a real answer.
  // After a search without hits it stays while the next word is typed.
  const hasNothing = pages.rows?.length === 0;
  return (
    <PageView style={Layout.noPadding} toast={toast}>
      <SearchBar
        placeholder="검색어를 입력하세요"
        isSearched={isSearched}
        onSearch={search}
        onChangeText={() => setSearched(false)}
      />
      {isSearched ? (
        <PagedList pages={pages} bar={null} shape="text" renderRow={renderRow} empty={empty} />
      ) : (
        // Until another search finds something.
        hasNothing && empty
      )}
    </PageView>
  );
}
