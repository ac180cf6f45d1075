import type { ComponentProps, ReactNode } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { Layout } from '@/theme';
import { HeaderButton } from '@/ui/components/header/HeaderButton';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { PageView } from '@/ui/components/layout/PageView';
import type { PageToast } from '@/ui/components/toast/usePageToast';
import type { Id } from '@/utils/ids';

import { CommunityListView } from '../List/CommunityListView';
import { CommunityGalleryWriteFloatingButton } from './CommunityGalleryWriteFloatingButton';
import type { useBoard } from './useBoard';

type List = Omit<
  ComponentProps<typeof CommunityListView>,
  'type' | 'query' | 'onWrite' | 'communityId'
>;

interface Props extends List {
  board: ReturnType<typeof useBoard>;
  title?: string;
  toast?: PageToast;
  /** A post to open at once. Links bring texts. */
  communityId?: Id;
  /** The viewer may write here. */
  mayWrite: boolean;
  /** Stands behind the search button. */
  menu?: ReactNode;
}

/** The page of a board: its posts, the search among them, and the way to write one. */
export function BoardPage({ board, title, toast, communityId, mayWrite, menu, ...list }: Props) {
  const { type, query, write } = board;
  const navigation = useAppNavigation();
  return (
    <PageView title={title} toast={toast} style={Layout.noPadding}>
      <HeaderRight dependency={[type, menu]}>
        <HeaderButton
          iconName="search-outline"
          label="검색"
          onPress={() => navigation.navigate('CommunityGallerySearch', { communityType: type })}
        />
        {menu}
      </HeaderRight>
      <CommunityListView
        {...list}
        type={type}
        query={query}
        communityId={Number(communityId) || undefined}
        onWrite={mayWrite ? write : undefined}
      />
      {mayWrite && <CommunityGalleryWriteFloatingButton onPress={write} />}
    </PageView>
  );
}
