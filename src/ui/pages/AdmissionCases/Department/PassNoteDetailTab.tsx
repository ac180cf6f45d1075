/*
 * Lists the admission stories of one department, page by page, below the tab chips that the parent
 * page hands in. usePages fetches the pages and is told that each note's user belongs to the
 * member records, and PagedList draws the rows, the header and the empty view.
 */
import type { ReactNode } from 'react';

import type { PassNote } from '@/records/passCase';
import { PassCaseApiService } from '@/services/PassCaseApiService';
import { usePages } from '@/state/queries/usePages';
import { members } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { AppAssets } from '@/theme/assets';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { PagedList } from '@/ui/components/lists/PagedList';

import { PassNoteItem } from './PassNoteItem';

interface Props {
  deptId: number;
  tabHeader: ReactNode;
}

// Rows are used again for other stories, which begin folded.
const renderNote = (note: PassNote) => <PassNoteItem key={note.user?.id} item={note} />;

/** The stories of those who study at the department. */
export function PassNoteDetailTab({ deptId, tabHeader }: Props) {
  const { user } = useLoginUser();
  // The query is held back until the user's id is known, so the empty userId is there for the type
  // and not for a request. The key holds deptId, which keeps the stories of departments apart.
  const pages = usePages(
    ['PassNoteList', deptId],
    (page, signal) =>
      PassCaseApiService.GetPassNoteByDept(
        { userId: user?.id ?? '', departmentId: deptId, page },
        signal,
      ),
    { records: { user: members }, enabled: user?.id !== undefined },
  );
  return (
    <PagedList
      pages={pages}
      header={tabHeader}
      shape="text"
      renderRow={renderNote}
      empty={
        <EmptyView
          picture={AppAssets.images.illustration.noWrite}
          title="아직 등록된 합격수기가 없어요."
        />
      }
    />
  );
}
