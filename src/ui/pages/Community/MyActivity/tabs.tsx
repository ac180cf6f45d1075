/*
 * Builds the three lists of the activity page from one factory. Each call of tabOf takes a
 * description of a list and returns a component that loads its pages for the logged-in user,
 * filters the rows and draws them in a PagedList. Coming back to the screen reloads the pages, and
 * pressing a row opens the post through useNvigateCommunityDetail.
 */
import { type ReactNode, useMemo } from 'react';

import type { CommunityItem, CommunityReply } from '@/records/community';
import { CommnunityMyActivityApiService } from '@/services/CommnunityMyActivityApiService';
import type { ServiceResult } from '@/services/serverApi';
import { usePages } from '@/state/queries/usePages';
import { posts, replies } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { PagedList } from '@/ui/components/lists/PagedList';
import type { Id } from '@/utils/ids';
import { useOnReturn } from '@/state/queries/useOnReturn';

import { CommunityListEmptyResult } from '../List/CommunityListEmptyResult';
import { useNvigateCommunityDetail } from '../shared/useNvigateCommunityDetail';
import { CommunityMyActivityReplyItem, CommunityMyActivityWriteItem } from './ActivityRow';

interface Kind<Row> {
  /**
   * The first part of the query key, with the user's id after it. It must differ between the tabs,
   * or they would share cached pages.
   */
  key: string;
  load: (userId: Id, page: number, signal: AbortSignal) => Promise<ServiceResult<{ list: Row[] }>>;
  records: typeof posts | typeof replies;
  /**
   * What the member has given up leaves at once, as what was deleted does, not with the next load.
   */
  isListed?: (row: Row) => boolean;
  emptyCase: 'my_write' | 'my_reply' | 'my_scrap';
  renderRow: (row: Row) => ReactNode;
}

/**
 * Call this at module level only. Each call makes a new component type, so calling it during a
 * render would make React unmount the list and lose its state.
 */
const tabOf = <Row extends CommunityItem | CommunityReply>({
  isListed = () => true,
  ...kind
}: Kind<Row>) =>
  function ActivityTab() {
    const { user } = useLoginUser();
    // Undefined while no user is known. The query is then disabled, which is why load may assert
    // that userId is there.
    const userId = user?.id;
    const openPost = useNvigateCommunityDetail();
    const pages = usePages<Row>(
      [kind.key, userId],
      (page, signal) => kind.load(userId!, page, signal),
      { records: kind.records, enabled: userId !== undefined },
    );
    // Others have read and answered meanwhile.
    useOnReturn(pages.reload);
    // Rows not loaded yet stay undefined and do not become an empty list. isListed is missing from
    // the dependencies because it is fixed when the tab is built.
    const rows = useMemo(
      () => pages.rows?.filter((row) => !row.isGone && isListed(row)),
      [pages.rows],
    );
    return (
      <PagedList
        pages={{ ...pages, rows }}
        shape="text"
        renderRow={kind.renderRow}
        onRowPress={openPost}
        empty={<CommunityListEmptyResult emptyCase={kind.emptyCase} />}
      />
    );
  };

/**
 * Shared by the post and scrap tabs. The post is spread because the row component takes the post's
 * own fields as its props.
 */
const renderPost = (post: CommunityItem) => <CommunityMyActivityWriteItem {...post} />;

export const MyWriteListTab = tabOf<CommunityItem>({
  key: 'CommunityMyPostList',
  load: CommnunityMyActivityApiService.GetMyWrite,
  records: posts,
  emptyCase: 'my_write',
  renderRow: renderPost,
});

export const MyReplyListTab = tabOf<CommunityReply>({
  key: 'CommunityMyReplyList',
  load: CommnunityMyActivityApiService.GetMyReply,
  records: replies,
  emptyCase: 'my_reply',
  renderRow: (reply) => <CommunityMyActivityReplyItem {...reply} />,
});

export const MyScrapListTab = tabOf<CommunityItem>({
  key: 'CommunityMyScrapList',
  load: CommnunityMyActivityApiService.GetMyScrap,
  records: posts,
  // Only an explicit false removes the row. A post with no marks, or with isScrap undefined,
  // stays, since the server listed it as a scrap.
  isListed: ({ my }) => my?.isScrap !== false,
  emptyCase: 'my_scrap',
  renderRow: renderPost,
});
