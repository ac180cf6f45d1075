/*
 * Shows the member's bookmarked and bought files in two tabs that work alike. Each tab calls its
 * hook twice: without categories for the files that the subject chips are drawn from, and with the
 * chosen subject for the files that are listed.
 */
import {
  useBookmarkLearningContent,
  usePurchaseLearningContent,
} from '@/state/hooks/useMyLearningContents';
import { AppAssets } from '@/theme/assets';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import TabView, { tabsInOrder } from '@/ui/layouts/TabView';
import { ownFilesTab } from '@/utils/tabs';

import { FileList } from '../shared/FileList';
import { MySearchFilter } from './MySearchFilter';
import { useSubjectChoice } from './useSubjectChoice';

const NoOwnFiles = ({ title }: { title: string }) => (
  <EmptyView
    picture={AppAssets.images.illustration._80.empty_folder}
    title={title}
    text={'필요한 자료의 키워드를 검색하여\n원하는 자료를 찾아보세요.'}
  />
);

function BookmarkContentListTab() {
  // The chips need the rows without a filter. Taken from the narrowed rows, they could lose the
  // other subjects as soon as one is pressed.
  const choice = useSubjectChoice(useBookmarkLearningContent().rows);
  return (
    <FileList
      pages={useBookmarkLearningContent(choice.categories)}
      header={<MySearchFilter {...choice} />}
      empty={<NoOwnFiles title="찜한 자료가 없어요!" />}
    />
  );
}

function PurchaseContentListTab() {
  const choice = useSubjectChoice(usePurchaseLearningContent().rows);
  return (
    <FileList
      pages={usePurchaseLearningContent(choice.categories)}
      header={<MySearchFilter {...choice} />}
      empty={<NoOwnFiles title="구매한 자료가 없어요!" />}
    />
  );
}

const tabs = tabsInOrder(ownFilesTab, {
  bookmarked: { name: '찜한 자료', contentTab: BookmarkContentListTab },
  bought: { name: '구매 자료', contentTab: PurchaseContentListTab },
});

export const MyListView = ({ initialTabIndex }: { initialTabIndex?: number }) => (
  <TabView tabItems={tabs} initialTabIndex={initialTabIndex} />
);
