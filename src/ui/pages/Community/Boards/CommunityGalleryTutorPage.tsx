/*
 * Shows the tutors' board under two tabs, with filters for topic, subject and grade beside the tab
 * for all posts. The chosen items are kept here with their names, while `useBoard` holds the query
 * made from their codes. A tab or a filter replaces that query as a whole, so `asked` names every
 * condition each time.
 */
import { startTransition, useState } from 'react';
import { View } from 'react-native';

import { useOpenings, useScreenParams } from '@/platform/navigation';
import { tabsInOrder } from '@/ui/layouts/TabView';
import { tutorSquareTab } from '@/utils/tabs';

import { CommunityListTab } from '../List/CommunityListTab';
import { useTopics } from '../shared/useTopics';
import { BoardPage } from './BoardPage';
import { CommunityGallerySearchFilter } from './CommunityGallerySearchFilter';
import { codesOf, type PostFilter } from './postFilter';
import { useBoard } from './useBoard';

const tabs = tabsInOrder(tutorSquareTab, { all: { name: '전체' }, best: { name: '베스트' } });
const best = { isBest: true };

/**
 * An empty filter gives three empty arrays, and `lessonGrades` goes out as `grades`.
 */
const asked = ({ categories, subjects, lessonGrades }: PostFilter) => ({
  isBest: false,
  categories: codesOf(categories),
  subjects: codesOf(subjects),
  grades: codesOf(lessonGrades),
});

/** Where tutors talk among themselves. */
export default function CommunityGalleryTutorPage() {
  // Whoever asks for the best posts gets them, also where all were open.
  return <TutorBoard key={useOpenings()} />;
}

/**
 * A new key from `useOpenings` mounts this afresh, which also empties the filter.
 */
function TutorBoard() {
  const { communityId, initialTabIndex } = useScreenParams<'CommunityGalleryTutorPage'>();
  const { topics, missing } = useTopics('tutor');
  // The choices stay while the best posts show, to which they don't apply.
  const [filter, setFilter] = useState<PostFilter>({});
  // `Number` lets the tab index arrive as text. Without an index it gives NaN, which equals no
  // tab, so the board doesn't start with its best posts on that account.
  const board = useBoard('tutor', {
    home: asked(filter),
    startsBest: Number(initialTabIndex) === tutorSquareTab.best,
  });
  const { isBest } = board.query;

  // `filter` still holds the old choices after `setFilter` in the same call, so the query is made
  // from `next`. Changing only `subjects` keeps topics and grades.
  const change = (changes: PostFilter) => {
    const next = { ...filter, ...changes };
    setFilter(next);
    board.ask(asked(next));
  };
  return (
    <BoardPage
      board={board}
      isBest={isBest}
      mayWrite={!isBest}
      communityId={communityId}
      renderHeader={
        <View>
          <CommunityListTab
            communityType="tutor"
            tabItems={tabs}
            selectedTabIndex={isBest ? tutorSquareTab.best : tutorSquareTab.all}
            onTabPress={(index) =>
              startTransition(() => board.ask(index === tutorSquareTab.best ? best : asked(filter)))
            }
          />
          {!isBest && (
            <CommunityGallerySearchFilter
              communityCategoryList={topics}
              missing={missing}
              isAllSelectable
              filter={filter}
              change={change}
            />
          )}
        </View>
      }
    />
  );
}
