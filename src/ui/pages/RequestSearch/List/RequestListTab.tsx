/*
 * Shows the request search as a paged list under its filter bar. The filter atom drives the
 * loading; the loaded rows then pass through the removal of blocked members before they are drawn.
 * Tutors get more than others: a header, ads, a notice and the choice between a grid and a list.
 * Pressing a row marks the request as seen in the shared records and opens its detail page.
 */
import { useMemo } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonRequest } from '@/records/request';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import {
  LessonRequestSearchFilterData,
  LessonRequestSearchFilterState,
} from '@/state/atoms/searchFilters';
import { useSearchPages } from '@/state/queries/useSearchPages';
import { requests } from '@/state/records';
import { toRequestListQuery } from '@/state/searchFilters/requests';
import { SearchFilterService } from '@/state/searchFilters/SearchFilterService';
import { useLoginUser } from '@/state/session/useLoginUser';
import { PagedList } from '@/ui/components/lists/PagedList';
import { EmptyReslutView } from '@/ui/components/search/EmptyReslutView';
import { LessonListFooterView } from '@/ui/components/search/LessonListFooterView';
import { LessonListHeaderView } from '@/ui/components/search/LessonListHeaderView';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useListAds } from '@/ui/components/ads/useListAds';
import { useWithoutBlocked } from '@/ui/hooks/useWithoutBlocked';

import { LessonRequestSearchFilterBar } from '../Filter/LessonRequestSearchFilterBar';
import { LessonRequestGridListItem } from '../Rows/LessonRequestGridListItem';
import { LessonRequestListItem } from '../Rows/LessonRequestListItem';
import { useSafePaymentNotice } from './useSafePaymentNotice';

/**
 * Defined outside the component, so both renderers keep their identity and a new render of the tab
 * does not look like a new way to draw rows.
 */
const renderRow = (request: LessonRequest) => <LessonRequestListItem {...request} />;
const renderCard = (request: LessonRequest) => <LessonRequestGridListItem {...request} />;

export function RequestListTab({ showToast }: { showToast?: ShowToast }) {
  const navigation = useAppNavigation();
  const { isTutor } = useLoginUser();
  // isReady gates what depends on the restored filter: until then the bar is not told of the grid,
  // whose default would otherwise be written over an unset view, and no ads are shown.
  const { filter, pages, isReady } = useSearchPages({
    name: 'RequestListTab',
    filterAtom: LessonRequestSearchFilterData,
    barAtom: LessonRequestSearchFilterState,
    toQuery: toRequestListQuery,
    load: LessonRequestApiService.GetList,
    save: SearchFilterService.saveRequestSearchFilter,
    records: requests,
  });
  // These rows, not those of pages, go to the list; pages is spread first below so that they
  // replace its own.
  const { rows, removeUser } = useWithoutBlocked(pages.rows, showToast);
  const renderAd = useListAds(filter, { isShown: isTutor && isReady, toTowns: true });
  // Waits until there are rows, and an empty array counts as well.
  useSafePaymentNotice(isTutor && !!rows);

  // Other members get one column whatever view is stored; for tutors an unset view means the grid.
  // The column count and the renderer both follow this one value, so cards are not laid out as
  // rows.
  const isGrid = isTutor && (filter.gridView ?? true);
  return (
    <PagedList
      pages={{ ...pages, rows }}
      header={useMemo(() => isTutor && <LessonListHeaderView fromRequestList />, [isTutor])}
      bar={useMemo(
        () => (
          // Until the last filter is back, another view would be taken for a choice.
          <LessonRequestSearchFilterBar gridMode={isTutor && isReady} />
        ),
        [isTutor, isReady],
      )}
      columns={isGrid ? 2 : 1}
      renderRow={isGrid ? renderCard : renderRow}
      onRowPress={(lessonRequest) => {
        // Changes the shared record by its id instead of the row at hand, before leaving the list.
        requests.change(lessonRequest.id, { alreadySeen: true });
        // removeUser goes along so that the detail page can take a member's requests out of this
        // list.
        navigation.navigate('LessonRequestDetailPage', { lessonRequest, removeUser });
      }}
      renderAd={renderAd}
      shape="card"
      empty={<EmptyReslutView fromRequestList />}
      end={!filter.keyword && <LessonListFooterView fromRequestList />}
    />
  );
}
