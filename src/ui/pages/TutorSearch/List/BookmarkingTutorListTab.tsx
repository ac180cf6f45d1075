/*
 * Shows the tutors a logged-in member has bookmarked, page by page. Loaded rows pass through two
 * filters before they are drawn: first those whose bookmark flag has been turned off leave, then
 * useWithoutBlocked has its turn. A press on a row opens the detail page with two callbacks, by
 * which that page can remove a user from this list or reload it.
 */
import { useMemo } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonTutor } from '@/records/tutor';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { usePages } from '@/state/queries/usePages';
import { tutors } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { AppAssets } from '@/theme/assets';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { LessonListHeaderView } from '@/ui/components/search/LessonListHeaderView';
import { PagedList } from '@/ui/components/lists/PagedList';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useWithoutBlocked } from '@/ui/hooks/useWithoutBlocked';

import { LessonTutorListItem } from './LessonTutorListItem';

/**
 * Kept outside the component, so the list gets the same function at each render.
 */
const renderTutor = (tutor: LessonTutor) => <LessonTutorListItem {...tutor} />;

export function BookmarkingTutorListTab({ showToast }: { showToast: ShowToast }) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  const userId = user?.id;
  // The member's id is part of the key, so another login gets its own pages, and nothing loads
  // until the id is known.
  const pages = usePages(
    ['BookmarkedTutorListTab', userId],
    async (page, signal) => {
      const query = { page, userId, isBookmarking: true };
      // A missing list stays undefined instead of turning into an empty one.
      const { list, ...answer } = await LessonTutorApiService.GetList(query, signal);
      // Rows may leave out what is true of all of them.
      return { ...answer, list: list?.map((tutor) => ({ ...tutor, isBookmark: true })) };
    },
    { records: tutors, enabled: userId !== undefined },
  );
  // Whom the member no longer likes leaves at once, not with the next load.
  const liked = useMemo(
    () => pages.rows?.filter(({ isBookmark }) => isBookmark !== false),
    [pages.rows],
  );
  // Gets rows whose flag is true or undefined; an exact false has already dropped out.
  const { rows, removeUser } = useWithoutBlocked(liked, showToast);
  return (
    <PagedList
      pages={{ ...pages, rows }}
      header={<LessonListHeaderView fromRequestList={false} />}
      renderRow={renderTutor}
      onRowPress={(lessonTutor) =>
        navigation.navigate('LessonTutorDetailPage', {
          lessonTutor,
          removeUser: (user) => user && removeUser(user.id, user.nickname),
          onNeedRefreshList: pages.reload,
        })
      }
      empty={
        <EmptyView
          picture={AppAssets.images.illustration._80.no_pass}
          title="아직 찜한 선생님이 없어요."
        />
      }
    />
  );
}
