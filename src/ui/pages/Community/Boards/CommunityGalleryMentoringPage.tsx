import { startTransition, useMemo } from 'react';

import { useScreenParams } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';

import { useTopics } from '../shared/useTopics';
import { BoardPage } from './BoardPage';
import { CommnunityGalleryCategory } from './CommnunityGalleryCategory';
import { useBoard } from './useBoard';

const all = { id: 0, name: '전체' };

/** Where students ask and tutors answer. */
export default function CommunityGalleryMentoringPage() {
  const { communityId } = useScreenParams<'CommunityGalleryMentoringPage'>();
  const { user, isTutor } = useLoginUser();
  const { topics } = useTopics('mentoring');
  const choices = useMemo(() => [all, ...(topics ?? [])], [topics]);
  const board = useBoard('mentoring');
  return (
    <BoardPage
      board={board}
      mayWrite={!!user && !isTutor}
      communityId={communityId}
      renderHeader={
        <CommnunityGalleryCategory
          commnunityCategory={choices}
          selectedCategoryId={board.query.categories?.[0] ?? all.id}
          onPressCategory={(id) => startTransition(() => board.ask({ categories: [id] }))}
        />
      }
    />
  );
}
