import { type ReactNode, useCallback, useMemo } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { CommunityItem, CommunityType } from '@/records/community';
import { Layout } from '@/theme';
import { PagedList } from '@/ui/components/lists/PagedList';
import { useToast } from '@/ui/components/toast/useToast';
import { useLatest } from '@/ui/hooks/useLatest';

import { CommunityGalleryItem } from '../Card/CommunityGalleryItem';
import { BoardProfile } from '../Header/BoardProfile';
import { boardOf } from '../shared/boards';
import { useAuthorPage } from '../shared/useAuthorPage';
import { CommunityListEmptyResult } from './CommunityListEmptyResult';
import { type PostQuery, useGetCommmunityGalleryListData } from './useGetCommmunityGalleryListData';
import { useLandingPost } from './useLandingPost';

interface Props {
  type: CommunityType;
  /** Every new one begins at the top, also one that asks for the same. */
  query?: PostQuery;
  /** The board's own bar, which stays at the top. */
  renderHeader?: ReactNode;
  /** Shows the posts as the best of the board. */
  isBest?: boolean;
  /** A post to open at once. */
  communityId?: number;
  themeId?: number;
  /** Offers to write where there is nothing yet. */
  onWrite?: () => void;
}

/** A board: who looks, with the notices, and all its posts. */
export function CommunityListView({
  type,
  query,
  renderHeader,
  isBest,
  communityId,
  themeId,
  onWrite,
}: Props) {
  const navigation = useAppNavigation();
  const { Toast, showToast } = useToast();
  const openAuthor = useLatest(useAuthorPage({ showToast }));
  const pages = useGetCommmunityGalleryListData(query);

  const openPost = useCallback(
    (id: number) =>
      navigation.navigate('CommunityGalleryPageDetail', { id, communityType: type, themeId }),
    [navigation, type, themeId],
  );
  useLandingPost(communityId, openPost);

  const renderRow = useCallback(
    (post: CommunityItem) => (
      <CommunityGalleryItem
        communityGalleryItem={post}
        isBest={isBest}
        onPressItem={({ communityId: id = 0 }) => openPost(id)}
        onPressProfile={openAuthor}
      />
    ),
    [isBest, openPost, openAuthor],
  );
  const header = useMemo(
    () => (boardOf(type).isForWishes ? undefined : <BoardProfile type={type} />),
    [type],
  );
  const empty = query?.isBest ? (
    <CommunityListEmptyResult emptyCase="best" />
  ) : (
    <CommunityListEmptyResult emptyCase="gallery" onPressButton={onWrite} />
  );
  return (
    <View style={Layout.fit}>
      <PagedList
        pages={pages}
        header={header}
        bar={renderHeader ?? null}
        shape="text"
        renderRow={renderRow}
        empty={renderHeader ? empty : null}
        // The last post must not end under the button.
        end={onWrite && <View style={roomForButton} />}
      />
      <Toast />
    </View>
  );
}

const roomForButton = { height: 72 };
