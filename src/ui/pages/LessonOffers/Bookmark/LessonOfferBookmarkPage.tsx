import { useMemo } from 'react';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import type { SavedOfferTexts } from '@/records/offer';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { offerTexts } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import TabView, { ChipTabBar } from '@/ui/layouts/TabView';

import { OfferGuideTab } from './OfferGuideTab';
import { BookmarkedOfferListTab, RecentOfferListTab } from './OfferTextList';

/** Proposals that the tutor has written before, and samples of others. */
export default function LessonOfferBookmarkPage() {
  const { onComplete } = useCheckedParams<'LessonOfferBookmarkPage'>();
  const { closeAndAnswer } = useAnswer();
  const { user } = useLoginUser();
  const { toast, showToast } = usePageToast();
  const userId = user?.id;

  const { missing } = useSyncQuery<SavedOfferTexts>(
    ['bookmarked-offers', userId],
    async ({ signal }) => {
      if (userId === undefined) return;
      const { isSuccess, recentOffers, bookmarkedOffers } =
        await LessonOfferApiService.GetBookmarks(userId, signal);
      if (!isSuccess || !recentOffers || !bookmarkedOffers) return;
      return { id: userId, recentOffers, bookmarkedOffers };
    },
    { records: offerTexts },
  );

  const tabs = useMemo(() => {
    const tabProps = {
      onComplete: (text: string) => closeAndAnswer(() => onComplete?.(text)),
      missing,
    };
    return [
      { name: '최근', contentTab: RecentOfferListTab, tabProps },
      { name: '즐겨찾기', contentTab: BookmarkedOfferListTab, tabProps },
      { name: '가이드', contentTab: OfferGuideTab },
    ];
  }, [closeAndAnswer, onComplete, missing]);

  return (
    <PageView title="불러오기" style={styles.page} toast={toast}>
      <TabView tabItems={tabs} tabBar={ChipTabBar} showToast={showToast} style={styles.tabs} />
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  tabs: Style({ bgColor: Color.Grayscale_1 }),
};
