/*
 * Shows the students' board under two tabs, all posts or the best. The board's query holds which
 * tab is open, and writing is offered only outside the best posts.
 */
import { startTransition } from 'react';

import { useScreenParams } from '@/platform/navigation';

import { CommunityListTab } from '../List/CommunityListTab';
import { BoardPage } from './BoardPage';
import { useBoard } from './useBoard';

/**
 * The order counts: index 1 asks for the best posts and index 0 for all.
 */
const tabs = [{ name: '전체' }, { name: '베스트' }];

/** Where students talk among themselves. */
export default function CommunityGalleryTuteePage() {
  const { communityId } = useScreenParams<'CommunityGalleryTuteePage'>();
  const board = useBoard('tutee', { home: { isBest: false } });
  const { isBest } = board.query;
  return (
    <BoardPage
      board={board}
      isBest
      mayWrite={!isBest}
      communityId={communityId}
      renderHeader={
        <CommunityListTab
          tabItems={tabs}
          selectedTabIndex={isBest ? 1 : 0}
          onTabPress={(index) => startTransition(() => board.ask({ isBest: index === 1 }))}
        />
      }
    />
  );
}
