/*
 * Shows the popular files in two tabs, paid and free, served by one component that differs only in
 * its searchTab. Each tab loads its list in one request, and the tab is part of the query key, so
 * the two are cached apart.
 */
import { LearningContentApiService } from '@/services/LearningContentApiService';
import { refused } from '@/state/queries/refused';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { files } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import TabView from '@/ui/layouts/TabView';
import { wholeList } from '@/state/queries/wholeList';

import { FileList } from '../shared/FileList';
import { NoFiles } from './NoFiles';

function PopularListTab({ searchTab }: { searchTab: 'pay' | 'free' }) {
  const userId = useLoginUser().user?.id;
  const query = useSyncQuery(
    ['popular_contents', userId, searchTab],
    async ({ signal }) => {
      const search = { searchTab, userId };
      const answer = await LearningContentApiService.GetPopularContents(search, signal);
      // A success without a list is refused as well, so that it is not taken for an empty ranking.
      return answer.isSuccess && answer.list ? answer.list : refused(answer);
    },
    { records: files, enabled: userId !== undefined },
  );
  return <FileList pages={wholeList(query)} empty={<NoFiles />} />;
}

const tabs = [
  { name: '유료', contentTab: PopularListTab, tabProps: { searchTab: 'pay' } },
  { name: '무료', contentTab: PopularListTab, tabProps: { searchTab: 'free' } },
];

export const PopularListView = () => <TabView scrollable tabItems={tabs} />;
