/*
 * Shows the searchable list of tutors with a filter bar, ads and a footer. useTutorSearch supplies
 * both the filter and the pages; the rows go through useWithoutBlocked before PagedList draws
 * them, while the ads follow the same filter. A press opens the tutor's detail page and hands it a
 * callback that can take a user out of these rows.
 */
import { useMemo } from 'react';

import type { Member } from '@/records/member';
import type { LessonTutor } from '@/records/tutor';
import { useLoginUser } from '@/state/session/useLoginUser';
import { EmptyReslutView } from '@/ui/components/search/EmptyReslutView';
import { LessonListFooterView } from '@/ui/components/search/LessonListFooterView';
import { LessonListHeaderView } from '@/ui/components/search/LessonListHeaderView';
import { PagedList } from '@/ui/components/lists/PagedList';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useListAds } from '@/ui/components/ads/useListAds';
import { useNvigateTutorProfileDetail } from '@/ui/hooks/useNvigateTutorProfileDetail';
import { useWithoutBlocked } from '@/ui/hooks/useWithoutBlocked';

import { LessonTutorSearchFilterBar } from '../Filter/LessonTutorSearchFilterBar';
import { LessonTutorListItem } from './LessonTutorListItem';
import { useTutorSearch } from './useTutorSearch';

const renderTutor = (tutor: LessonTutor) => <LessonTutorListItem {...tutor} />;

export function TutorListTab({ showToast }: { showToast: ShowToast }) {
  const { isTuteeParent } = useLoginUser();
  // The filter serves twice below: it steers the ads, and a keyword in it leaves out the footer.
  const { filter, pages, isReady } = useTutorSearch();
  // Ads need both isTuteeParent and a search that is ready.
  const renderAd = useListAds(filter, { isShown: isTuteeParent && isReady });
  const { rows, removeUser } = useWithoutBlocked(pages.rows, showToast);
  const { goTutorDetailPage } = useNvigateTutorProfileDetail({ showToast });
  // The header and the bar are memoized, so a render caused by new rows hands the list the same
  // elements. As these hooks sit inside the JSX, no early return may be put before it: the order
  // of hooks has to stay the same.
  return (
    <PagedList
      pages={{ ...pages, rows }}
      header={useMemo(
        () => isTuteeParent && <LessonListHeaderView fromRequestList={false} />,
        [isTuteeParent],
      )}
      bar={useMemo(
        () => (
          <LessonTutorSearchFilterBar showToast={showToast} />
        ),
        [showToast],
      )}
      renderRow={renderTutor}
      onRowPress={(tutor) =>
        goTutorDetailPage(tutor, (user?: Member) => user && removeUser(user.id, user.nickname))
      }
      renderAd={renderAd}
      empty={<EmptyReslutView fromRequestList={false} />}
      end={!filter.keyword && <LessonListFooterView fromRequestList={false} />}
    />
  );
}
