/*
 * Lists the departments that the member has bookmarked, with the write button over them. The pages
 * come from useDepartments, and a filter on top drops rows whose bookmark has been taken off in
 * the meantime.
 */
import { useMemo } from 'react';

import { Layout } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { Column } from '@/ui/components/layout/Column';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { PassCaseWriteBtn } from '../PassCaseWriteBtn';
import { DepartmentList } from './DepartmentList';
import { useDepartments } from './useDepartments';

export function PassCaseByBookmarkTab({ showToast }: { showToast: ShowToast }) {
  // No id is given, as the bookmarks depend on the member alone.
  const pages = useDepartments('BOOKMARK');
  // What the member no longer follows leaves at once, not with the next load.
  const rows = useMemo(
    () => pages.rows?.filter(({ isBookmark }) => isBookmark !== false),
    [pages.rows],
  );
  // Only the rows are replaced; the rest of the paging state goes through as it came. Rows that
  // are still undefined stay so, and do not turn into an empty list.
  return (
    <Column style={tab}>
      <DepartmentList
        pages={{ ...pages, rows }}
        empty={
          <EmptyView
            picture={AppAssets.images.illustration.noHeart}
            title="아직 찜한 학과가 없어요."
          />
        }
      />
      <PassCaseWriteBtn showToast={showToast} />
    </Column>
  );
}

const tab = [Layout.fit, Layout.bgWhite];
