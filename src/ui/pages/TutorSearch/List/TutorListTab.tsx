import { useSetAtom } from 'jotai';
import { useCallback, useEffect, useMemo, useState } from 'react';

import type { Member } from '@/records/member';
import type { LessonTutor } from '@/records/tutor';
import { AcademyAdState } from '@/state/atoms';
import { useAdList } from '@/state/hooks/useAdList';
import { useLoginUser } from '@/state/session/useLoginUser';
import { AcademyAdItem } from '@/ui/components/ads/AcademyAdItem';
import { EmptyReslutView } from '@/ui/components/search/EmptyReslutView';
import { LessonListFooterView } from '@/ui/components/search/LessonListFooterView';
import { LessonListHeaderView } from '@/ui/components/search/LessonListHeaderView';
import { PagedList } from '@/ui/components/search/PagedList';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useNvigateTutorProfileDetail } from '@/ui/hooks/useNvigateTutorProfileDetail';
import type { Id } from '@/utils/ids';
import { regionIds } from '@/utils/regionIds';

import { LessonTutorSearchFilterBar } from '../Filter/LessonTutorSearchFilterBar';
import { LessonTutorListItem } from './LessonTutorListItem';
import { useTutorSearch } from './useTutorSearch';

const renderTutor = (tutor: LessonTutor) => <LessonTutorListItem {...tutor} />;

/** Advertisements for the regions of the filter. The next list goes on after the last one shown. */
function useAds(filter: ReturnType<typeof useTutorSearch>['filter'], isShown: boolean) {
  const { setLastShownAd, setAdListAddress } = useAdList();
  const setAds = useSetAtom(AcademyAdState);
  useEffect(() => {
    const { stateIds, cityIds } = regionIds(filter.addresses);
    setAdListAddress({ stateIds, cityIds });
  }, [filter, setAdListAddress]);
  useEffect(() => {
    if (isShown) return () => setAds((ads) => ({ ...ads, needUpdateList: true }));
  }, [isShown, setAds]);

  const renderAd = useCallback(
    (place: number) => <AcademyAdItem index={place} setLastShownAdId={setLastShownAd} />,
    [setLastShownAd],
  );
  return isShown ? renderAd : undefined;
}

/** A tutor whom the member blocks from this list leaves it, and its later pages, until unblocked. */
function useWithoutBlocked(rows: LessonTutor[] | undefined, showToast: ShowToast) {
  const [blockedIds, setBlockedIds] = useState<Id[]>([]);
  return {
    rows: useMemo(
      () => rows?.filter(({ user }) => !(user?.isBlock && blockedIds.includes(user.id))),
      [rows, blockedIds],
    ),
    removeUser(user?: Member) {
      if (!user) return;
      setBlockedIds((ids) => [...ids, user.id]);
      showToast(`${user.nickname}님이 차단되었습니다.`);
    },
  };
}

export function TutorListTab({ showToast }: { showToast: ShowToast }) {
  const { isTuteeParent } = useLoginUser();
  const { filter, pages } = useTutorSearch();
  const renderAd = useAds(filter, isTuteeParent);
  const { rows, removeUser } = useWithoutBlocked(pages.rows, showToast);
  const { goTutorDetailPage } = useNvigateTutorProfileDetail({ showToast });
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
      onRowPress={(tutor) => goTutorDetailPage(tutor, removeUser)}
      renderAd={renderAd}
      empty={<EmptyReslutView fromRequestList={false} />}
      end={!filter.keyword && <LessonListFooterView fromRequestList={false} />}
    />
  );
}
