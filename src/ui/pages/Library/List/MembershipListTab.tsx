/*
 * Lists the membership files of one tab. They come in a single request, and wholeList gives the
 * query the form that FileList takes for its pages. The bar above supplies the category ids, which
 * are part of the query key, so another chip or filter asks anew.
 */
import { LearningContentApiService } from '@/services/LearningContentApiService';
import { refused } from '@/state/queries/refused';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { files } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { wholeList } from '@/state/queries/wholeList';

import type { LibraryEntry } from '../params';
import { FileList } from '../shared/FileList';
import { CategoryBar } from './CategoryBar';
import { useCategoryChoice } from './categoryChoice';
import { NoFiles } from './NoFiles';

interface Props {
  searchTab: 'lab';
  category: LibraryEntry;
}

export function MembershipListTab({ searchTab, category }: Props) {
  const userId = useLoginUser().user?.id;
  const choice = useCategoryChoice(category);
  const { ids: categories } = choice;
  const query = useSyncQuery(
    ['membership_contents', searchTab, userId, categories],
    async ({ signal }) => {
      const search = { searchTab, categories, userId };
      const answer = await LearningContentApiService.GetMembershipContents(search, signal);
      // An empty array is still a list and is returned; a success without a list goes to refused,
      // just as a failure does.
      return answer.isSuccess && answer.list ? answer.list : refused(answer);
    },
    { records: files, enabled: userId !== undefined },
  );
  return (
    <FileList
      isTab
      pages={wholeList(query)}
      header={<CategoryBar {...choice} />}
      empty={<NoFiles />}
    />
  );
}
