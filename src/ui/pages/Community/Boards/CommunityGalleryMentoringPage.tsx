/*
 * Shows the mentoring board with a line of topic chips above the posts. A pressed chip changes the
 * board's query, the query decides which chip is marked, and an effect notes that topic as the
 * last choice.
 */
import { startTransition, useEffect, useMemo } from 'react';

import { useLastChoice, useScreenParams } from '@/platform/navigation';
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
  const [last, noteTopic] = useLastChoice<number>('topic', all.id);
  // A last choice of 0 is falsy and starts the board without `categories`, while 7 starts it with
  // `[7]`. Pressing the chip for all asks for `[0]`; the next line reads both forms as topic 0.
  const board = useBoard('mentoring', { last: last ? { categories: [last] } : undefined });
  const topic = board.query.categories?.[0] ?? all.id;
  useEffect(() => noteTopic(topic), [noteTopic, topic]);
  return (
    <BoardPage
      board={board}
      mayWrite={!!user && !isTutor}
      communityId={communityId}
      renderHeader={
        <CommnunityGalleryCategory
          commnunityCategory={choices}
          selectedCategoryId={topic}
          onPressCategory={(id) => startTransition(() => board.ask({ categories: [id] }))}
        />
      }
    />
  );
}
